/*
 * Tells the player that a heroine's affection has reached a new level. Apply opens the popup,
 * writes the level and the gain in stats, then searches the heroine's collection for an entry that
 * this level unlocks. Only when there is one does the lower panel appear, with the icon that suits
 * its type.
 */
namespace Nivra.Game;

/// <summary>A heroine and the player have grown closer, and perhaps she has a story to tell.</summary>
public sealed class CommunionLevelUpPopup : baseUI
{
    Label Level = null!, Desc = null!, Desc2 = null!, TextEffect = null!;
    Node StoryOpen = null!, StoryIcon = null!, Star = null!;
    Image CardIcon = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Affection, 560, 584, close: null,
        Picture("marks/favourite", Place.TopMiddle(0, 0, 112, 112), Fit.Contain),
        Level = Heading("", Place.Top(56, down: 112)),
        Desc = Text("", Place.Top(72, down: 176), wrap: true),
        Desc2 = Strong("", Place.Top(40, down: 252), color: Style.Good),
        StoryOpen = Group(Place.Top(72, down: 304), Picture("panels/dark_panel", Place.Fill()),
            StoryIcon = Picture("menu/story", Place.MiddleLeft(16, 0, 48, 48), Fit.Contain),
            CardIcon = Picture("menu/wardrobe", Place.MiddleLeft(16, 0, 48, 48), Fit.Contain),
            TextEffect = Text("", Place.Fill(left: 72, right: 72)),
            Star = Picture("star_small_on_1", Place.MiddleRight(16, 0, 40, 40), Fit.Contain)),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), OnClose)));

    public override void Sample() => Apply(3303, LoveCollectionTBL.GetMaxLv(3303), 0);

    public void Apply(int cardidx, int level, int exp)
    {
        Open();
        Level.Text = $"Lv.{level}";
        Desc.Text = Say(Texts.GrownCloser, PlayerData.I.UserID, Say(CharacterTBL.GetData(cardidx)?.NameIndex ?? 0));
        // The row is found by the experience, not by the level passed beside it; without a row the
        // gain reads 0.
        Desc2.Text = Say(Texts.StatsGain, ExpLoveTBL.GetLevelByExp(exp)?.lvup_stat_up ?? 0);

        var opens = LoveCollectionTBL.GetDataList(cardidx) ?? [];
        var entry = opens.FirstOrDefault(entry => entry.conditionValue1 == level);
        StoryOpen.On = entry != null;
        // Past this point the list holds at least one entry, which is what lets opens[^1] be read
        // below.
        if (entry == null) return;
        // Both icons share one place, so just one of them may be on. The star marks the last entry
        // of the list: with entries at levels 2, 5 and 9, it shows at 9 but not at 5.
        const int story = 1;
        (Star.On, StoryIcon.On, CardIcon.Node.On) = (entry == opens[^1], entry.type == story, entry.type != story);
        TextEffect.Text = entry.type == story ? Say(Texts.StoryOpens) : "";
    }

    void OnClose() => OnExit();
}
