using System.Text.Json;

namespace Nivra.Content;

/// <summary>
/// Writes the kit of the heroines: every part, the poses, and from the table of their looks who wears what in which colours.
/// </summary>
static class Cast
{
    static readonly Ramp[] Markers = [Palette.Skin, Palette.Hair, Palette.Tips, Palette.Eyes, Palette.Main, Palette.Second,
        Palette.Accent, Palette.Metal];

    /// <summary>Each arm, the side of the picture that it is on, and the layers that it carries.</summary>
    static readonly (string Arm, int Side, string Item, string Guard)[] Carriers =
        [("arm-right", 1, "item", "guard-right"), ("arm-left", -1, "item-left", "guard")];

    /// <summary>As far as the longest weapon reaches.</summary>
    const int Margin = 240;

    static readonly string[] Face = ["eyes", "brows", "mouth"];
    static readonly string[] Needed = [.. Face, "body", "legs", "arm-left", "arm-right"];

    sealed record Figure(int Id, int Skin, int Element, int Class, string Pose, Dictionary<string, string> Parts,
        Dictionary<string, float[]> Pivots, Dictionary<string, string> Palette);

    /// <param name="Lines">Her pose with her own turn of the head.</param>
    /// <param name="Behind">Seen from behind.</param>
    /// <param name="Margin">Room beside the canvas for what she thrusts out of it.</param>
    sealed record Role(int Id, Dictionary<string, string> Parts, Dictionary<string, float[]> Pivots,
        Dictionary<string, string> Palette, Dictionary<string, Joint[]> Lines, bool Behind, int Margin);

    public static void Write(Folder folder, Folder content)
    {
        var faults = new Faults();
        var who = SheetRow.By("id", content.Rows("cast.csv", faults)).ToDictionary(row => row.Key, row => row.Value.Cells);
        var looks = SheetRow.By("skin", folder.Rows("looks.csv", faults));
        var sheet = SheetRow.By("role", folder.Rows("roles.csv", faults));
        faults.Throw();
        Figure[] cast = [.. looks.Values.Select(look => faults.Of(look.Line, () => Dress(look.Cells, who))!)];
        faults.Throw();
        var great = looks.ToDictionary(look => $"great-{look.Key}", look => look.Value);
        var roles = sheet.Keys.Union(great.Keys).ToDictionary(name => name, name =>
        {
            var (role, look) = (sheet.GetValueOrDefault(name), great.GetValueOrDefault(name));
            return faults.Of((role ?? look)!.Line, () =>
                Play(role?.Cells ?? Great(look!.Cells), looks, who, wind: look != null ? 56 : 0))!;
        });
        faults.Throw();
        folder.Write("cast.json", $"[\n{string.Join(",\n", cast.Select(Json))}\n]\n");
        var poses = from pose in Poses.All
                    from build in Build.All
                    where cast.Any(figure => figure.Pose == Stance(pose.Key, build.Key))
                    select $"\"{Stance(pose.Key, build.Key)}\": {Json(build.Value.Shape(pose.Value.Lines))}";
        folder.Write("poses.json", $"{{\n{string.Join(",\n", poses)}\n}}\n");
        folder.Write("roles.json",
            $"{{\n{string.Join(",\n", roles.Select(role => $"\"{role.Key}\": {Json(role.Value)}"))}\n}}\n");

        // Sleeves, actions and poses combine to more parts than anyone wears.
        var worn = cast.Select(figure => figure.Parts).Concat(roles.Values.Select(role => role.Parts))
            .SelectMany(parts => parts).ToLookup(part => part.Key, part => part.Value);
        foreach (var (layer, parts) in Kit.Layers)
        {
            var place = folder[layer].Emptied();
            foreach (var (name, draw) in parts.Where(part =>
                worn[layer].Contains(part.Key) || worn[layer].Contains(WithoutState(layer, part.Key))))
                place.Save(name, Kit.Draw(layer, draw));
        }
    }

    static Figure Dress(string[] look, Dictionary<string, string[]> who)
    {
        if (!who.TryGetValue(look[0], out var row))
            throw new FormatException($"nobody has the number {look[0]}");
        var pose = Poses.All.In(look[10]);
        var parts = Parts(look[11]);
        if (Needed.FirstOrDefault(layer => !parts.ContainsKey(layer)) is { } missing)
            throw new FormatException($"{missing}= is missing");
        parts["legs"] = $"{look[10]}-{parts["legs"]}";
        parts["eyes"] += "." + pose.Glance;
        if (parts.TryGetValue("aura", out var aura)) parts["glow"] = aura;
        if (parts.TryGetValue("keepsake", out var own))
        {
            string[] drawn = [.. new[] { "keepsake", "burden", "wings" }.Where(layer => Kit.Layers[layer].ContainsKey(own))];
            if (drawn.Length > 0) parts.Remove("keepsake");
            foreach (var layer in drawn) parts[layer] = own;
        }
        Build.All.In(parts["body"]);
        var stance = Stance(look[10], parts["body"]);
        parts["body"] = "slender";
        var pivots = Carry(parts);
        foreach (var (layer, part) in parts)
            if (Kit.Layers.In(layer).Keys.Select(name => WithoutState(layer, name)) is var drawn && !drawn.Contains(part))
                throw Word.Unknown(part, drawn);

        Ramp[] colours = [Palette.Complexion(look[2]), Palette.Dye(look[3]), Palette.Dye(look[4]), Palette.Iris(look[5]),
            .. look[6..10].Select(Palette.Dye)];
        var palette = Markers.Zip(colours).SelectMany(pair => pair.First.Colours.Zip(pair.Second.Colours))
            .Where(pair => pair.First != pair.Second).ToDictionary();
        return new(int.Parse(look[0]), int.Parse(look[1]), int.Parse(row[3]), int.Parse(row[4]), stance, parts, pivots,
            palette);
    }

    /// <summary>A pose as a body of this build takes it.</summary>
    static string Stance(string pose, string build) => build == "slender" ? pose : $"{pose}-{build}";

    static Dictionary<string, string> Parts(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(word => word.Split('=') is [var layer, var part] ? (layer, part)
            : throw new FormatException($"\"{word}\" is no part such as legs=laced"))
        .ToDictionary();

    /// <summary>
    /// The role in which somebody of looks.csv is seen in her great moments: facing right, what she holds raised before her.
    /// One of that name in roles.csv counts instead.
    /// </summary>
    static string[] Great(string[] look)
    {
        var parts = Parts(look[11]);
        string Of(string layer) => parts.GetValueOrDefault(layer, "");
        string Doing(string arm) => Of(arm).Split('-')[0];

        var floats = look[10].StartsWith("afloat");
        // What she has in her right hand changes sides, and all else that her arms carry with it.
        var swaps = Of("item-left") == "" && (Of("item") != "" || Doing("arm-right") == "letter"
            || Of("guard") == "" && Of("guard-right") != "");
        var (near, far) = swaps ? (Carriers[0], Carriers[1]) : (Carriers[1], Carriers[0]);
        var (act, guard) = (Of(near.Item), Doing(near.Arm), Of(near.Guard)) switch
        {
            (not "", _, var worn) => (floats ? "aloft" : "strike", worn),
            (_, "letter", _) => ("toss", ""),
            (_, _, "") => ("cast", ""),
            (_, "guard", var shield) => ("ward", "near-" + shield),
            (_, "offer", var thing) => ("cast", "near-" + thing),
            var (_, plays, afloat) => (plays, afloat),
        };
        return [$"great-{look[1]}", look[1], floats ? "afloat" : "lunge-mirrored", "14", "right", "open/angry/proud",
            $"arm-left={act} item-left={Of(near.Item)} guard={guard} " +
            $"arm-right={Doing(far.Arm)} item={Of(far.Item)} guard-right={Of(far.Guard)}"];
    }

    /// <summary>Somebody of looks.csv as she acts in a picture.</summary>
    /// <param name="wind">By how many degrees it blows back hair and cloak.</param>
    static Role Play(string[] role, Dictionary<string, SheetRow> looks, Dictionary<string, string[]> who, float wind = 0)
    {
        var (look, behind) = (looks.In(role[1]).Cells, role[3] == "behind");
        var parts = Parts(look[11]);
        foreach (var (layer, part) in Parts(role[6]))
            if (part == "") parts.Remove(layer);
            else parts[layer] = layer.StartsWith("arm") ? part + parts[layer][parts[layer].IndexOf('-')..] : part;

        var figure = Dress([.. look[..10], role[2], string.Join(' ', parts.Select(part => $"{part.Key}={part.Value}"))], who);
        if (role[4] != "") figure.Parts["eyes"] = figure.Parts["eyes"].Split('.')[0] + "." + role[4];
        foreach (var (layer, state) in Face.Zip(role[5].Split('/', StringSplitOptions.RemoveEmptyEntries)))
            Kit.Layers[layer].In(figure.Parts[layer] += "-" + state);
        if (behind)
        {
            figure.Parts["face"] = "nape";
            foreach (var layer in Face.Concat(["hair-front", "nimbus"])) figure.Parts.Remove(layer);
        }
        var pose = Poses.All[role[2]];
        if (role[3] != "" && !behind) pose = pose.Facing(Word.Whole(role[3], -90, 90));
        var lines = Build.All[parts["body"]].Shape(pose.Lines);
        if (wind != 0) (lines["hair-back"], lines["cloak"]) = (Blown(lines["head"], 3, wind), Blown(lines["cloth"], 2, wind));
        if (figure.Parts.TryGetValue("guard", out var guard) && guard.StartsWith("near-"))
            lines["guard"] = Thrust(figure, Parts(look[11]), new(lines["body"]));
        return new(figure.Id, figure.Parts, figure.Pivots, figure.Palette, lines, behind, wind != 0 ? Margin : 0);
    }

    /// <summary>
    /// Shields are drawn where she usually has them: this brings a near one from that hand, <paramref name="usual"/>, to where
    /// the hand is now.
    /// </summary>
    static Joint[] Thrust(Figure figure, Dictionary<string, string> usual, Bend body)
    {
        Limb Doing(string arm) => Arms.Actions[arm.Split('-')[0]];
        var own = Carriers.First(arm => "near-" + usual.GetValueOrDefault(arm.Guard) == figure.Parts["guard"]);
        var (from, to) = (Doing(usual[own.Arm]).Fist, Doing(figure.Parts["arm-left"]).Fist);
        var (grip, hand) = (Kit.OnCanvas(-from.X * Kit.Closer, from.Y * Kit.Closer), body.Move(Kit.OnCanvas(-to.X, to.Y)));
        figure.Pivots["guard"] = [grip.X, grip.Y];
        return [new(grip.Y, hand.X + Kit.OnCanvas(0, 0).X - grip.X, hand.Y, 6)];
    }

    /// <summary>A line of action that the wind lifts to the left, from one of its joints on.</summary>
    static Joint[] Blown(Joint[] line, int first, float wind)
    {
        Joint[] blown = [.. line];
        for (var i = first; i < line.Length; i++)
        {
            var (above, tilt) = (blown[i - 1], wind * (i - first + 1) / (line.Length - first));
            var (sin, cos) = float.SinCos(float.DegreesToRadians((above.Tilt + tilt) / 2));
            var length = line[i].Height - line[i - 1].Height;
            blown[i] = line[i] with { X = above.X - sin * length, Y = above.Y + cos * length, Tilt = tilt };
        }
        return blown;
    }

    /// <summary>
    /// Puts what she holds into the hand, whatever that arm does, and says around which points these things turn.
    /// </summary>
    static Dictionary<string, float[]> Carry(Dictionary<string, string> parts)
    {
        var pivots = new Dictionary<string, float[]>();
        foreach (var (arm, side, item, guard) in Carriers)
        {
            var action = parts[arm].Split('-')[0];
            if (!Arms.Actions.TryGetValue(action, out var limb)) continue;
            if (parts.TryGetValue(item, out var thing)) parts[item] = $"{action}-{thing}";
            var fist = Kit.OnCanvas(limb.Fist.X * side, limb.Fist.Y);
            foreach (var layer in new[] { item, guard }.Where(parts.ContainsKey)) pivots[layer] = [fist.X, fist.Y];
        }
        return pivots;
    }

    static string WithoutState(string layer, string name) =>
        Face.Contains(layer) ? name[..name.LastIndexOf('-')] : name;

    static string Json<T>(T value) => JsonSerializer.Serialize(value, JsonSerializerOptions.Web);
}
