using static Nivra.Game.Kit;

namespace Nivra.Game;

/// <summary>A picture on a comic's page: where it lies, which place it shows and who is in it, and from where it comes.</summary>
/// <param name="Who">A costume's figure, standing at <paramref name="Stands"/>.</param>
sealed record ComicPanel(Place At, string Ground, Vector2 From, string Who = "", Place Stands = default, Mood Mood = Mood.None);

/// <summary>The panels of a comic. Each falls into its place when the story has come to it, and lives on there.</summary>
sealed class ComicPage : Component
{
    /// <summary>The comics by the name that the table gives them.</summary>
    static readonly Dictionary<string, ComicPanel[]> pages = new()
    {
        ["comic/morning_letter"] =
        [
            new(Place.TopLeft(16, 96, 688, 264), "comic_daybreak", new(0, 120)),
            new(Place.TopLeft(16, 372, 380, 580), "places/reading_room_day", new(-200, 0), "model_33031",
                Place.BottomMiddle(10, -620, 690, 1226), Mood.Surprised),
            new(Place.TopLeft(408, 372, 296, 284), "places/kitchen_day", new(200, 0), "model_34011",
                Place.BottomMiddle(0, -690, 590, 1048), Mood.Sly),
            new(Place.TopLeft(408, 668, 296, 284), "places/balcony_day", new(200, 0), "model_33031",
                Place.BottomMiddle(0, -690, 590, 1048), Mood.Happy),
        ],
    };

    readonly List<Animator> panels = [];
    int shown;

    public bool Playing => shown > 0 && panels[shown - 1].Playing;

    public static bool Exists(string name) => pages.ContainsKey(name);

    /// <summary>Lays out a comic, all of it still hidden.</summary>
    public void Show(string name)
    {
        shown = 0;
        panels.Clear();
        Node.Clear();
        foreach (var panel in pages[name])
        {
            var picture = Picture(panel.Ground, Place.Fill(), Fit.Cover);
            var inside = Group(Place.Fill(7, 7, 7, 7), picture);
            (picture.Node.Name, inside.Name, inside.Clips) = ("ground", "inside", true);
            if (panel.Who != "") inside.Add(new Puppet(panel.Who) { Face = Faces.Of(panel.Mood) }.At(panel.Stands));
            var frame = Group(panel.At, inside, Picture("panels/picture_rim", Place.Fill()));
            var motion = new Animator(new Clip("play", .9)
                .Fade("", (0, 0), (.2, 1)).Scale("inside/ground", (0, 1.2f), (.9, 1.04f))
                .Ease(Ease.OutCubic).Move("", (0, panel.From), (.4, default)));
            frame.Attach(motion);
            frame.Hide();
            panels.Add(motion);
            Node.Add(frame);
        }
    }

    /// <summary>After the last panel nothing comes.</summary>
    public void DoNext()
    {
        if (shown == panels.Count) return;
        panels[shown].Node.Show();
        panels[shown++].Play("play");
    }
}
