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

    sealed record Figure(int Id, int Skin, int Element, int Class, string Pose, Dictionary<string, string> Parts,
        Dictionary<string, float[]> Pivots, Dictionary<string, string> Palette);

    /// <param name="Lines">Her pose with her own turn of the head.</param>
    /// <param name="Behind">Seen from behind.</param>
    /// <param name="Margin">Room beside the canvas for what she thrusts out of it.</param>
    sealed record Role(int Id, Dictionary<string, string> Parts, Dictionary<string, float[]> Pivots,
        Dictionary<string, string> Palette, Dictionary<string, Joint[]> Lines, bool Behind, int Margin);

    public static void Write(Folder folder, Folder content)
    {
        var who = content.Rows("cast.csv").ToDictionary(row => row[0]);
        var looks = folder.Rows("looks.csv").ToArray();
        var cast = looks.Select(look => Dress(look, who)).ToArray();
        var (sheet, great) = (folder.Rows("roles.csv").ToDictionary(role => role[0]), looks.Select(Great).ToDictionary(role => role[0]));
        var roles = sheet.Keys.Union(great.Keys).ToDictionary(name => name, name =>
            Play(sheet.GetValueOrDefault(name) ?? great[name], looks, who, wind: great.ContainsKey(name) ? 56 : 0));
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
            throw new FormatException($"looks.csv: nobody has the number {look[0]}");
        if (!Poses.All.TryGetValue(look[10], out var pose))
            throw new FormatException($"looks.csv: {row[1]} stands {look[10]}, which is no pose");

        var parts = Parts(look[11]);
        parts["legs"] = $"{look[10]}-{parts["legs"]}";
        parts["eyes"] += "." + pose.Glance;
        if (parts.TryGetValue("aura", out var aura)) parts["glow"] = aura;
        if (parts.TryGetValue("keepsake", out var own))
        {
            string[] drawn = [.. new[] { "keepsake", "burden", "wings" }.Where(layer => Kit.Layers[layer].ContainsKey(own))];
            if (drawn.Length > 0) parts.Remove("keepsake");
            foreach (var layer in drawn) parts[layer] = own;
        }
        if (!Build.All.ContainsKey(parts["body"]))
            throw new FormatException($"looks.csv: {row[1]} has the body {parts["body"]}, which is no build");
        var stance = Stance(look[10], parts["body"]);
        parts["body"] = "slender";
        var pivots = Carry(parts);
        foreach (var (layer, part) in parts)
            if (!Kit.Layers.TryGetValue(layer, out var drawn) || !drawn.Keys.Any(name => WithoutState(layer, name) == part))
                throw new FormatException($"looks.csv: {row[1]} wears {layer}={part}, which nobody has drawn");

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
        .Select(part => part.Split('=')).ToDictionary(part => part[0], part => part[1]);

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
    static Role Play(string[] role, string[][] looks, Dictionary<string, string[]> who, float wind = 0)
    {
        var (look, behind) = (looks.First(look => look[1] == role[1]), role[3] == "behind");
        var parts = Parts(look[11]);
        foreach (var (layer, part) in Parts(role[6]))
            if (part == "") parts.Remove(layer);
            else parts[layer] = layer.StartsWith("arm") ? part + parts[layer][parts[layer].IndexOf('-')..] : part;

        var figure = Dress([.. look[..10], role[2], string.Join(' ', parts.Select(part => $"{part.Key}={part.Value}"))], who);
        if (role[4] != "") figure.Parts["eyes"] = figure.Parts["eyes"].Split('.')[0] + "." + role[4];
        foreach (var (layer, state) in Face.Zip(role[5].Split('/', StringSplitOptions.RemoveEmptyEntries))) figure.Parts[layer] += "-" + state;
        if (behind)
        {
            figure.Parts["face"] = "nape";
            foreach (var layer in Face.Concat(["hair-front", "nimbus"])) figure.Parts.Remove(layer);
        }
        var pose = Poses.All[role[2]];
        if (int.TryParse(role[3], out var turn)) pose = pose.Facing(turn);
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
