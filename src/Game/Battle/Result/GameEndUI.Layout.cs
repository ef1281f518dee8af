/*
 * Builds the screen at the end of a battle and brings it to life. Layout creates the fixed parts
 * once; Show then sets texts, colours and figures from result, lets ShowPanel and ShowWays rebuild
 * what varies, and starts coArrive last, since it animates the stars and the reward cells made
 * before. So result must be set before Show is called. ButtonOf and TutoStoryRect hand out the
 * buttons of the latest ShowWays.
 */
namespace Nivra.Game;

public sealed partial class GameEndUI
{
    const float Star = 104, Cell = 112;

    /// <summary>Below the ways on there is room for the finger that has skipped the battle and goes on tapping.</summary>
    const float Foot = 76;

    /// <summary>Heights of what the panel can hold.</summary>
    const float NoticeLine = 36, AdviceLines = 80, ResultLine = 56, RateLine = 48;

    /// <summary>
    /// Confetti and rain keep coming at their Rate, while glitter leaves in one Burst when its node
    /// is turned on.
    /// </summary>
    static readonly ParticleStyle
        confetti = new()
        {
            Sprite = "effects/petal", Rate = 9, Head = 5, Shape = SpawnShape.Box, Life = (3, 5),
            Speed = (60, 150), Angle = (245, 285), Size = (18, 36), Growth = [0, 1, 1, 1, 0],
            Colors = [Color.White, Color.White], Turn = (0, 360), Spin = (-160, 160), Glow = false,
        },
        glitter = new()
        {
            Sprite = "effects/star", Burst = 36, Life = (.8f, 1.5f), Speed = (300, 1100), Drag = .92f, Gravity = new(0, -500),
            Size = (20, 52), Growth = [1, 1, 0], Colors = [Color.White, Color.White], Spin = (-300, 300), Glow = false,
        },
        rain = new()
        {
            Sprite = "effects/streak", Rate = 50, Head = 1, Shape = SpawnShape.Box,
            Life = (.4f, .7f), Speed = (700, 1000), Angle = 260, Size = (14, 30), Growth = [1, 1],
            Colors = [Color.Transparent, Style.Faint.Fade(.4f), Color.Transparent], Stretch = .07f,
        };

    /// <summary>
    /// Only the gold stars are kept here; the empty ones beneath them never change.
    /// </summary>
    readonly Image[] stars = new Image[3];
    readonly List<RewardCell> cells = [];
    /// <summary>
    /// Refilled by each ShowWays, so a way that this result does not offer has no entry.
    /// </summary>
    readonly Dictionary<ResultWay, Node> wayButtons = [];
    Node joy = null!, hero = null!, sorrow = null!, burst = null!, banner = null!, starRow = null!,
        ways = null!, panel = null!, contents = null!, record = null!;
    Box shade = null!;
    Image ribbon = null!, champion = null!;
    Puppet mourner = null!;
    Label stage = null!, outcome = null!;
    UI_Button statistics = null!;
    UI_Button? story;

    protected override void Layout(Node root)
    {
        // The parts stand from back to front: backdrop, figures and rain, darkened edges, then
        // banner, panel and buttons. The panel has no place yet, because ShowPanel works out its
        // height.
        root.Add(
            shade = new Box().At(Place.Fill()),
            joy = Group(Place.Fill(),
                Shine(Place.At(0, 110, 1500, 1500), Style.Gold.Fade(.75f)),
                new Particles(confetti).At(Place.Fill())),
            hero = Group(Place.Fill(),
                champion = Picture("", Place.TopMiddle(0, 0, 832, 1010)),
                mourner = new Puppet { Bow = Live2DModel.Bow }.At(Place.TopMiddle(0, 208, 828, 1472))),
            sorrow = new Particles(rain).At(Place.Fill()),
            new Box { Color = Style.Night.Fade(0), Lower = Style.Night }.At(Place.Bottom(320, up: Foot + 156)),
            new Box { Color = Style.Night }.At(Place.Bottom(Foot + 156)),
            new Box { Color = Style.Shade.Fade(.7f), Lower = Color.Transparent }.At(Place.Top(140)),
            stage = Heading("", Place.TopMiddle(0, 20, 384, 44)),
            burst = new Particles(glitter).At(Place.At(0, 440, 0, 0)),
            banner = Group(Place.At(0, 466, 680, 212),
                ribbon = Picture("", Place.Fill()),
                outcome = Heading("", Place.At(0, 8, 440, 110))),
            panel = Group(default,
                Picture("panels/window", Place.Fill()),
                contents = Column(Place.Fill(28, 28, 28, 24), gap: 8),
                starRow = Group(Place.TopMiddle(0, -Star + 28, 3 * Star, Star)),
                record = Group(Place.TopMiddle(0, -40, 280, 64),
                    Picture("panels/title_plate", Place.Fill()),
                    Text(Texts.NewRecord, Place.Fill(64, 4, 64, 8)))),
            ways = Group(Place.BottomMiddle(0, Foot, 672, 172)).Decides(),
            statistics = Button(Texts.BattleRecord, Look.Plain, Place.TopRight(16, 16, 144, 56), OnClickBattleResultStatUI));
        // The stars stand at -108, 0 and 108, the middle one 14 lower. Each gold star lies exactly
        // over an empty one, which shows through while the gold one is scaled to nothing.
        for (var i = 0; i < stars.Length; i++)
        {
            var place = Place.At((i - 1) * (Star + 4), i == 1 ? 14 : 0, Star, Star);
            starRow.Add(Picture("cards/star_off", place), stars[i] = Picture("cards/star_gold", place));
        }
        shade.Node.Attach(new Blocker());
        (outcome.Size, outcome.Weight, outcome.OutlineWidth, stage.Weight) = (80, 2.5f, 5, .5f);
        (mourner.Face, mourner.Color) = (Faces.Of(Mood.Sad), new(190, 195, 235));
        // The figures fill much of the screen and must not catch touches.
        hero.Touchable = false;
    }

    /// <summary>
    /// Takes the card whose heroine is pictured, happy after a victory and sad after a defeat; with
    /// null, neither figure appears.
    /// </summary>
    void Show(CardData? best)
    {
        var won = result.Won;
        (stage.Text, stage.Color) = result.Title;
        (outcome.Text, ribbon.Sprite) = (Say(won ? Texts.Victory : Texts.Defeat), won ? "battle/won" : "battle/lost");
        (outcome.Color, outcome.Lower, outcome.Outline) = won
            ? (Colors.Read("fffbe0"), Colors.Read("ffc93c"), Colors.Read("6a1040"))
            : (Color.White, Style.Faint, Style.Night);
        // The place of a battle stays in sight; a screen of the lobby must not shine through.
        (shade.Color, shade.Lower) =
            (Style.Dusk.Fade(!OnField ? 1 : won ? .35f : .6f), Style.Night.Fade(!OnField ? 1 : won ? .4f : .7f));
        (joy.On, sorrow.On) = (won, !won);
        // At most one of champion and mourner gets a figure. The other is set to an empty name,
        // which also clears what an earlier result left there.
        champion.Sprite = won && best != null ? Icons.Great(best.SkinID) : "";
        mourner.Figure = won || best == null ? "" : Icons.Model(best.SkinID);
        (record.On, starRow.On) = (result.IsRecord, result.Stars != null);
        // An arena battle keeps its statistics button even when it was not shown on the field.
        statistics.Node.On = OnField || result.Mode == eGameMode.Pvp;
        ShowPanel();
        ShowWays();
        this.Run(coArrive());
    }

    /// <summary>As tall as what there is to say.</summary>
    void ShowPanel()
    {
        // The panel is built anew for each result, and the cells must go with it, or coArrive
        // would animate those of the last one.
        contents.Clear();
        cells.Clear();
        // A notice with a way is advice and gets the large form; any other gets a single line, and
        // an empty one gets none.
        if (result.Notice.Way != null) contents.Add(Advice(result.Notice));
        else if (result.Notice.Words != "") contents.Add(Line(result.Notice, Style.Faint));
        // Explains the stars only when some are missing: 2 is below 3, 3 is not, and null compares
        // as false, so modes without stars skip it.
        if (result.Stars < stars.Length)
            contents.Add(Text(Texts.AboutStars, Place.Top(NoticeLine), Style.Small, color: Style.Faint));
        foreach (var line in result.Lines) contents.Add(ResultText(line));
        if (result.Rewards.Count > 0) contents.Add(Rewards());
        if (result.Rates is { } row) contents.Add(Rates(row));
        if (result.Mission != "") contents.Add(Line(new(result.Mission, "marks/done"), Style.Gold));
        panel.On = contents.Children.Count > 0;
        // Each part adds its height and a gap of 8 to a base of 48: a notice of 36 and rewards of
        // 120 give 48 + 44 + 128 = 220. This needs every part to have a fixed height in its Place.
        panel.Place = Place.BottomMiddle(0, Foot + 188, 672, 48 + contents.Children.Sum(part => part.Place.Size.Y + 8));
        // The stars on a taller panel would hide her face and hands.
        champion.Node.Position = new(-48, .4f * panel.Place.Size.Y - 144);
    }

    static Node ResultText(string line)
    {
        var label = Heading(line, Place.Top(ResultLine));
        (label.Size, label.Weight) = (40, .8f);
        return label;
    }

    static Node Line(Notice notice, Color color)
    {
        var words = new Label(notice.Words) { Color = color, Shrink = true };
        var line = Row(Place.Top(NoticeLine), gap: 8);
        if (notice.Sign != "") line.Add(Picture(notice.Sign, Place.At(0, 0, NoticeLine, NoticeLine), Fit.Contain));
        // A sign of 36, a gap of 8 and at most 572 for the words make 616, the room inside the
        // panel. Longer words shrink to fit, shorter ones keep their own width so that the row
        // stays tight.
        line.Add(words.At(Place.At(0, 0, Math.Min(572, words.PreferredWidth), NoticeLine)));
        return line;
    }

    /// <summary>Large enough to be read first, and to know her whom it is about by her face: cards bear no names.</summary>
    static Node Advice(Notice notice) => Group(Place.Top(AdviceLines),
        Picture(notice.Sign, Place.MiddleLeft(0, 0, AdviceLines, AdviceLines), Fit.Contain),
        Text(notice.Words, Place.Fill(left: AdviceLines + 16), align: Align.Left, wrap: true));

    /// <summary>
    /// Idle rewards per minute, one pill for each amount above 0. Four pills of 146 with gaps of 8
    /// take 608 and just fit into the panel.
    /// </summary>
    static Node Rates(StageReferenceData row)
    {
        var rates = Row(Place.Top(RateLine), gap: 8);
        foreach (var (kind, id, amount) in ((REWARD_ITEM_TYPE, int, int)[])
                 [
                     (REWARD_ITEM_TYPE.GOLD, 0, row.Accumulate_Gold), (REWARD_ITEM_TYPE.USER_EXP, 0, row.Accumulate_UserExp),
                     (row.Accumulate_RewardType, row.Accumulate_RewardID, row.Accumulate_RewardCount),
                     (row.Accumulate_RewardType_2, row.Accumulate_RewardID_2, row.Accumulate_RewardCount_2),
                 ])
            if (amount > 0)
                rates.Add(Group(Place.At(0, 0, 146, 40), new Box { Color = Style.Night, Radius = 20 }.At(Place.Fill()),
                    new ThingPicture { Thing = new(kind, id) }.At(Place.MiddleLeft(0, 0, 40, 40)),
                    Text($"+{UIUtil.GetValueToString(amount)}/m", Place.Fill(42, 0, 10, 0), Style.Small, color: Style.Good)));
        return rates;
    }

    /// <summary>More than fit in are pushed aside to see the rest.</summary>
    Node Rewards()
    {
        // Five rewards take 5 * 124 - 12 = 608 and fit into 616; a sixth makes it 732, and the
        // list scrolls.
        const float Room = 616, Pitch = Cell + 12;
        var list = new ScrollView(Axes.Horizontal).At(Place.Top(Cell + 8));
        var width = result.Rewards.Count * Pitch - 12;
        list.Content.Resize(Math.Max(width, Room), 0);
        for (var i = 0; i < result.Rewards.Count; i++)
        {
            // Few rewards stand in the middle: two are 236 wide and begin at 190. When they
            // overflow, Math.Max starts them at 0 and not left of the edge.
            var cell = new RewardCell().At(Place.MiddleLeft(Math.Max(0, (Room - width) / 2) + i * Pitch, 0, Cell, Cell));
            cell.Show(result.Rewards[i]);
            // Stays hidden until coArrive shows it, after the stars.
            cell.Node.Hide();
            list.Content.Add(cell);
            cells.Add(cell);
        }
        return list;
    }

    /// <summary>The way that most players take is a wide button, the others stand below it.</summary>
    void ShowWays()
    {
        ways.Clear();
        wayButtons.Clear();
        var others = Row(Place.Bottom(Style.ButtonHeight), gap: 12);
        ways.Add(others);
        // Three small buttons with two gaps of 12 take 660 of the 672 there are, so a fourth would
        // not fit beside them.
        var small = Place.At(0, 0, 212, Style.ButtonHeight);
        story = result.Story > 0 ? Button(Texts.WatchStory, Look.Primary, small, OnClickStory) : null;
        if (story != null) others.Add(story);
        // False sorts before true, so the way that the notice means comes first, and the stable
        // sort leaves the others in order. Advice to GrowStronger turns TryAgain, GrowStronger,
        // Map into GrowStronger, TryAgain, Map. If the notice has no way, or one that is not
        // offered, the order stays as it was.
        foreach (var (i, way) in result.Ways.OrderBy(way => way != result.Notice.Way).Index())
        {
            var button = Button(Name(way), i == 0 ? Look.Gold : Look.Secondary,
                i == 0 ? Place.TopMiddle(0, 0, 440, 84) : small, () => Go(way));
            wayButtons[way] = button;
            if (i == 0) ways.Add(button);
            else others.Add(button);
            // Only Next carries a price, and the advert hides the tickets when both would apply.
            if (way == ResultWay.Next && result.NeedsAdvert)
                button.Node.Add(Picture(Icons.Advert, Place.MiddleRight(16, 4, 56, 56), Fit.Contain));
            else if (way == ResultWay.Next && result.Tickets > 0) button.Node.Add(Tickets());
        }
    }

    Node Tickets()
    {
        var count = Count(Place.Fill(52, 0, 0, 0), Style.Body, Align.Left);
        count.Text = $"x{UIUtil.GetValueToString(result.Tickets)}";
        return Group(Place.MiddleRight(16, 4, 128, 52),
            Picture(Icons.Item(StageManager.HardTicketItemInfo.nID), Place.MiddleLeft(0, 0, 52, 52), Fit.Contain), count);
    }

    /// <summary>
    /// Lobby is the fallback, so a new ResultWay would be labelled as the lobby until it gets a
    /// line here.
    /// </summary>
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
        // Everything that arrives is first put back to its start, as the nodes still hold the end
        // state of an earlier result.
        foreach (var star in stars) star.Node.Scale = default;
        (burst.On, banner.Opacity, banner.Scale, Node.Opacity) = (false, 0, new(result.Won ? 2.2f : 1.2f), 0);
        hero.Position = new(-160, 0);
        Node.FadeTo(1, .2);
        // These movements run side by side; only the waits hold up the steps below. The wait of
        // .35 matches the banner's fall, so the glitter bursts as it lands.
        hero.MoveTo(default(Vector2), .5).Ease(Ease.OutCubic);
        banner.FadeTo(1, .25);
        banner.ScaleTo(1, .35).Ease(Ease.InCubic);
        yield return Wait.For(.35);
        burst.On = result.Won;
        // Null counts as 0 and skips the loop, and the count must not exceed the three pictures.
        // Each star starts after .22 while the one before still needs .03 to settle, so they
        // overlap slightly.
        for (var i = 0; i < result.Stars.GetValueOrDefault(); i++)
        {
            stars[i].Node.Scale = new(2);
            stars[i].Node.ScaleTo(1, .25).Ease(Ease.OutBack);
            Sounds.Play("snd_ui_stage_area_star");
            yield return Wait.For(.22);
        }
        // All cells are started in the same step, and each gets its index, the only thing here
        // that tells their arrivals apart.
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Node.Show();
            cells[i].Arrive(i);
        }
    }

    /// <summary>Where a new player is led.</summary>
    public Node? ButtonOf(ResultWay way) => wayButtons.GetValueOrDefault(way);

    /// <summary>
    /// Null when this result has no story to watch, so callers must check it.
    /// </summary>
    public Node? TutoStoryRect => story?.Node;
}
