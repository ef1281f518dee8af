namespace Nivra.Game;

/// <summary>The one large button that leads to a battle: what it leads to, and what that costs.</summary>
sealed class InstantBattleUI : Component
{
    public const float Height = 96;

    /// <summary>It lies in the same place on every screen: alone in the middle, or as one of a pair.</summary>
    public static readonly Place Alone = Place.BottomMiddle(0, Style.Gap, 368, Height),
        Left = Place.BottomLeft(Style.Gap, Style.Gap, 336, Height), Right = Place.BottomRight(Style.Gap, Style.Gap, 336, Height);

    readonly Label stageTitle, word;
    readonly Image face;
    readonly Node advert, ruby, dot, refusal;
    int whyNot;

    public InstantBattleUI(Action start, int text = Texts.SetOut, string icon = "menu/battle")
    {
        Node.Add(
            battleButton = Pressable(Place.Fill(), start,
                face = Picture("stage_btn_start", Place.Fill()),
                Picture(icon, Place.MiddleLeft(20, 4, 76, 76), Fit.Contain),
                stageTitle = new Label("", 20) { Shrink = true }.At(Place.Fill(96, 10, 28, 60)),
                word = new Label(StringTBL.GetData(text), 36) { Shrink = true }.At(Place.Fill()),
                ruby = Picture(Icons.Ruby, Place.TopMiddle(4, 10, 32, 32), Fit.Contain),
                dot = Badge(Place.TopRight(-4, -4, 32, 32)),
                advert = Group(default, new Box { Color = Style.Contour, Radius = 16 }.At(Place.Fill()),
                    Picture(Icons.Advert, Place.MiddleLeft(-8, 0, 40, 40), Fit.Contain),
                    Strong(Texts.WatchAd, Place.Fill(38, 0, 12, 0), Style.Small))),
            refusal = Pressable(Place.Fill(), Explain));
        SetInstantBattle("");
        refusal.Hide();
    }

    public Button battleButton { get; }

    /// <summary>An advert pays for it. That stands in the place of the stage's name, or above a name that is there.</summary>
    public bool Advert
    {
        set
        {
            var hasRoom = stageTitle.Text == "";
            advert.On = value;
            advert.Place = hasRoom ? Place.TopMiddle(34, 4, 156, 28) : Place.TopRight(-8, -24, 156, 28);
            if (hasRoom) SetWord(isAlone: !value);
        }
    }

    /// <summary>The next battle costs nothing.</summary>
    public bool Waits { set => dot.On = value; }

    /// <param name="stage">The name of the stage; none hides the panel, an empty one leaves the word alone.</param>
    public void SetInstantBattle(string? stage, bool hard = false)
    {
        Node.On = stage != null;
        advert.On = ruby.On = dot.On = false;
        stageTitle.Text = stage ?? "";
        SetWord(isAlone: stage == "");
        face.Sprite = hard ? "stage_btn_start_hard" : "stage_btn_start";
        stageTitle.On(hard ? Look.Danger : Look.Gold);
        word.On(hard ? Look.Danger : Look.Gold);
    }

    void SetWord(bool isAlone) => word.Node.Place = Place.Fill(96, isAlone ? 12 : 34, 28, isAlone ? 18 : 14);

    /// <summary>A price in place of the stage's name.</summary>
    public void SetRubies(int price)
    {
        SetInstantBattle($"{price:N0}");
        ruby.Show();
    }

    /// <param name="whyNot">What a touch says while it is grey.</param>
    public void SetButtonActive(bool active, int whyNot)
    {
        battleButton.Enabled = active;
        battleButton.Node.Grey = refusal.On = !active;
        this.whyNot = whyNot;
    }

    public void Explain() => GlobalUI.ShowShortMessage(Say(whyNot));
}
