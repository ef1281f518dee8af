/*
 * Explains the parts of the game as a list of buttons and one page for each topic. Layout builds
 * the list and the pages from the same table, and after that only their visibility changes. Apply
 * starts at the list, OnGuide swaps the list for one page, and Stays brings the player from a page
 * back to the list before the screen may close.
 */
namespace Nivra.Game;

/// <summary>How the parts of the game work, one page each.</summary>
public sealed class GuideUI : baseUI
{
    public override Above Above => Above.Nothing;

    /// <param name="Height">Where its button looks at the place: 0 at its foot, 1 at its top.</param>
    sealed record Topic(int Name, int Text, string Icon, string Scene, float Height);

    /// <summary>
    /// The order here is the order of the buttons and of the pages; a new row gets both without
    /// further code.
    /// </summary>
    static readonly Topic[] all =
    [
        new(Texts.LevelSync, Texts.AboutSeats, "menu/cards", "places/altar", .7f),
        new(Texts.Lab, Texts.AboutLab, "menu/lab", "places/lab", .6f),
        new(Texts.Dungeons, Texts.AboutDungeons, "menu/dungeon", "places/dungeon_fire", .77f),
        new(Texts.Training, Texts.AboutTraining, "menu/training", "places/training", .55f),
        new(Texts.Strategy, Texts.AboutStrategy, "menu/stages", "places/strategy", .74f),
        new(Texts.Arena, Texts.AboutArena, "menu/arena", "places/arena", .85f),
        new(Texts.TeamArena, Texts.AboutTeamArena, "menu/team", "places/arena", .6f),
    ];

    /// <summary>
    /// Built from the same table as the buttons, so a button's index is also the index of its page.
    /// </summary>
    Node[] Page = [];
    Node list = null!;

    protected override void Layout(Node root)
    {
        list = Column(Place.Fill(24, 16, 24, 16), parts: [.. all.Select(Way)]);
        Page = [.. all.Select(About)];
        root.Add(Kit.Page(Texts.Guide, this, parts: [list, .. Page]));
    }

    Node Way(Topic topic, int index)
    {
        // The share of the scene's height that a button shows.
        const float Seen = .13f;
        var name = Heading(topic.Name, Place.Fill(left: 144, right: 24));
        name.Align = Align.Left;
        // Height is scaled by 1 - Seen so that the strip stays within the picture: 0 gives 0 to
        // .13, 1 gives .87 to 1, and the altar's .7 gives .609 to .739.
        var view = Glimpse(Place.Fill(), "masks/journey", out var place, Picture("masks/dusk", Place.Fill()));
        (place.Sprite, place.Part) = (topic.Scene, new(0, topic.Height * (1 - Seen), 1, Seen));
        return Pressable(Place.Top(152), () => OnGuide(index),
            view, Picture(topic.Icon, Place.MiddleLeft(28, 0, 96, 96), Fit.Contain), name);
    }

    static Node About(Topic topic) => Group(Place.Fill(24, 16, 24, 24),
        Picture(topic.Scene, Place.Fill(8, 8, 8, 8), Fit.Cover),
        Group(Place.Fill(8, 8, 8, 8), Dusk(400)),
        Picture("panels/picture_rim", Place.Fill()),
        Picture(topic.Icon, Place.BottomMiddle(0, 240, 128, 128), Fit.Contain),
        Heading(topic.Name, Place.Bottom(48, up: 176, side: 32)),
        Text(topic.Text, Place.Bottom(128, up: 40, side: 32), wrap: true));

    public override void Sample() => Apply();

    public void Apply()
    {
        // A page may still be on from the last visit, and it shares its space with the list.
        foreach (var page in Page) page.Hide();
        list.Show();
        Open();
    }

    void OnGuide(int index)
    {
        for (var i = 0; i < Page.Length; i++) Page[i].On = i == index;
        list.Hide();
    }

    /// <summary>From a page back to the list first.</summary>
    protected override bool Stays()
    {
        // Has to be asked before Apply, which turns the list on. With the list in view there is
        // nothing to go back to, so false is returned.
        if (list.On) return false;
        Apply();
        return true;
    }
}
