namespace Nivra.Game;

public sealed partial class GameEndUI
{
    const float Star = 112, Cell = 112;

    readonly Image[] stars = new Image[3];
    readonly List<RewardCell> cells = [];
    readonly Dictionary<ResultWay, Node> wayButtons = [];
    Node light = null!, starRow = null!, ways = null!, lines = null!, rewards = null!, record = null!, rates = null!, panel = null!, mission = null!;
    Puppet hero = null!;
    Label stage = null!, outcome = null!, notice = null!, missionText = null!;
    UI_Button statistics = null!, story = null!;

    protected override void Layout(Node root)
    {
        root.Add(Over(
            light = Shine(Place.At(0, 200, 1300, 1300), Style.Gold),
            hero = new Puppet().At(Place.BottomMiddle(0, -60, 720, 1040)),
            new Box { Color = Color.Transparent, Lower = Style.Shade }.At(Place.Bottom(760)),
            stage = Heading("", Place.TopMiddle(0, 40, 560, 44)),
            outcome = Heading("", Place.TopMiddle(0, 84, 680, 130)),
            starRow = Group(Place.TopMiddle(0, 204, 3 * Star, Star)),
            mission = Group(Place.BottomMiddle(0, 548, 620, 56), Picture("panels/toast", Place.Fill()), missionText = Text("", Place.Fill(24, 4, 24, 4), color: Style.Good)),
            panel = Group(Place.BottomMiddle(0, 212, 672, 320), Picture("panels/dark_panel", Place.Fill()),
                notice = Text("", Place.Top(40, down: 16, side: 24), color: Style.Faint),
                lines = Column(Place.Fill(24, 56, 24, 16), gap: 4),
                rewards = Group(Place.Bottom(Cell, up: 96, side: 16)),
                rates = Row(Place.Bottom(56, up: 20, side: 16), gap: 16)),
            record = Group(Place.BottomRight(24, 508, 200, 56), Picture("panels/title_plate", Place.Fill()), Text(Texts.NewRecord, Place.Fill(16, 4, 16, 8), Style.Small)),
            ways = Group(Place.BottomMiddle(0, 24, 672, 172)),
            story = Button(Texts.WatchStory, Look.Primary, Place.BottomRight(24, 620, 240, Style.ButtonHeight), OnClickStory),
            statistics = Button(Texts.BattleRecord, Look.Plain, Place.TopRight(16, 16, 128, 56), OnClickBattleResultStatUI)));
        for (var i = 0; i < stars.Length; i++) starRow.Add(
            Picture("cards/star_off", Place.At((i - 1) * (Star + 4), i == 1 ? 12 : 0, Star, Star)),
            stars[i] = Picture("cards/star_gold", Place.At((i - 1) * (Star + 4), i == 1 ? 12 : 0, Star, Star)));
        hero.Node.Touchable = false;
    }

    void Show(CardData? best)
    {
        (stage.Text, stage.Color) = result.Title;
        outcome.Text = StringTBL.GetData(result.Won ? Texts.Victory : Texts.Defeat);
        (outcome.Size, outcome.OutlineWidth, outcome.Outline) = (104, 9, Style.Dark);
        (outcome.Color, outcome.Lower) = result.Won ? (Colors.Read("fffbe0"), Colors.Read("ffb52e")) : (Colors.Read("dfe4ff"), Colors.Read("7f8bd6"));
        light.On = result.Won;
        (hero.Figure, hero.Expression) = (best == null ? "" : $"model_{best.SkinID}", result.Won ? "happy" : "closed");
        hero.Color = result.Won ? Color.White : new(150, 155, 200);
        notice.Text = result.Notice;
        record.On = result.IsRecord;
        mission.On = result.Mission != "";
        missionText.Text = result.Mission;
        statistics.Node.On = OnField || result.Mode == eGameMode.Pvp;
        story.Node.On = result.Story > 0;
        panel.On = result.Won || result.Lines.Count > 0 || result.Rewards.Count > 0;
        lines.Clear();
        foreach (var line in result.Lines) lines.Add(Text(line, Place.Top(36), Style.Large));
        rewards.Place = Place.Bottom(Cell, up: result.Rates == null ? 32 : 96, side: 16);
        ShowRates();
        ShowWays();
        this.Run(coArrive());
    }

    void ShowRates()
    {
        rates.Clear();
        if (result.Rates is not { } row) return;
        foreach (var (icon, amount) in ((string, int)[])
                 [
                     (Icons.Gold, row.Accumulate_Gold), (Icons.Exp, row.Accumulate_UserExp),
                     (Icons.Of(row.Accumulate_RewardType, row.Accumulate_RewardID), row.Accumulate_RewardCount),
                     (Icons.Of(row.Accumulate_RewardType_2, row.Accumulate_RewardID_2), row.Accumulate_RewardCount_2),
                 ])
            if (amount > 0)
                rates.Add(Group(Place.At(0, 0, 140, 44), Picture(icon, Place.MiddleLeft(0, 0, 40, 40), Fit.Contain),
                    Text($"+{UIUtil.GetValueToString(amount)}/m", Place.Fill(left: 46), Style.Small, Align.Left, Style.Good)));
    }

    /// <summary>The way that most players take is a wide button, the others stand below it.</summary>
    void ShowWays()
    {
        ways.Clear();
        wayButtons.Clear();
        var others = Row(Place.Bottom(Style.ButtonHeight), gap: 12);
        ways.Add(others);
        for (var i = 0; i < result.Ways.Count; i++)
        {
            var way = result.Ways[i];
            var button = Button(Name(way), i == 0 ? Look.Gold : Look.Secondary,
                i == 0 ? Place.TopMiddle(0, 0, 440, 84) : Place.At(0, 0, 212, Style.ButtonHeight), () => Go(way));
            wayButtons[way] = button;
            if (i == 0) ways.Add(button);
            else others.Add(button);
            if (way == ResultWay.Next && result.NeedsAdvert) button.Node.Add(Picture(Icons.Advert, Place.MiddleRight(16, 4, 56, 56), Fit.Contain));
            else if (way == ResultWay.Next && result.Tickets > 0)
                button.Node.Add(Picture(Icons.Item(StageManager.HardTicketItemInfo.nID), Place.MiddleRight(56, 4, 56, 56), Fit.Contain), Text($"x{result.Tickets}", Place.MiddleRight(8, 4, 48, 32), Style.Small));
        }
    }

    static Words Name(ResultWay way) => way switch
    {
        ResultWay.Next => Texts.Next,
        ResultWay.NextPlace => Texts.NextPlace,
        ResultWay.Map => Texts.ToMap,
        ResultWay.GoBack => Texts.GoBack,
        ResultWay.TryAgain => Texts.TryAgain,
        ResultWay.GrowStronger => Texts.GrowStronger,
        _ => Texts.Lobby,
    };

    /// <summary>The outcome falls into place, the stars come one by one, then the rewards.</summary>
    IEnumerable<Wait> coArrive()
    {
        (starRow.On, outcome.Node.Opacity, outcome.Node.Scale) = (result.Stars != null, 0, new(2.2f));
        foreach (var star in stars) star.Node.Scale = default;
        ShowRewards();
        outcome.Node.FadeTo(1, .15);
        outcome.Node.ScaleTo(1, .35).Ease(Ease.InCubic);
        yield return Wait.For(.35);
        for (var i = 0; i < result.Stars.GetValueOrDefault(); i++)
        {
            stars[i].Node.Scale = new(2);
            stars[i].Node.ScaleTo(1, .25).Ease(Ease.OutBack);
            Sounds.Play("snd_ui_stage_area_star");
            yield return Wait.For(.22);
        }
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Node.Show();
            cells[i].Arrive(i);
        }
        if (!result.Won || !OnField) yield break;
        if (result.Mode == eGameMode.Tower) TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.CLEAR_TOWER, TowerManager.I.GetLastStageID(TOWER_TYPE.BASIC_TOWER));
        else TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.CLEAR_STAGE);
    }

    /// <summary>Where a new player is led.</summary>
    public Node? ButtonOf(ResultWay way) => wayButtons.GetValueOrDefault(way);

    public Node? TutoStoryRect => story.Node.On ? story.Node : null;

    /// <summary>More than fit in are pushed aside to see the rest.</summary>
    void ShowRewards()
    {
        rewards.Clear();
        cells.Clear();
        var list = new ScrollView(Axes.Horizontal).At(Place.Fill());
        rewards.Add(list);
        var width = result.Rewards.Count * (Cell + 12) - 12;
        var room = rewards.Size.X;
        list.Content.Resize(Math.Max(width, room), 0);
        for (var i = 0; i < result.Rewards.Count; i++)
        {
            var cell = new RewardCell();
            cell.Show(result.Rewards[i]);
            cell.Node.Place = Place.MiddleLeft(Math.Max(0, (room - width) / 2) + i * (Cell + 12), 0, Cell, Cell);
            cell.Node.Hide();
            list.Content.Add(cell);
            cells.Add(cell);
        }
    }
}
