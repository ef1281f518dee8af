/*
 * Shows the records of the last battle round by round. Apply sets the title and opens the first
 * page; Turn moves between pages and rebuilds the list from Lines, once for each side. Rounds,
 * result and opponent are read from the managers at each turn and not copied, so they must still
 * belong to this battle while the page is open.
 */
namespace Nivra.Game;

/// <summary>What every card has done in the last battle, a page for each round.</summary>
public sealed class BattleStatUI : baseUI
{
    Label title = null!, number = null!;
    Button back = null!, next = null!;
    Grid<BattleStat, BattleStatCell> list = null!;
    Box titleLine = null!;
    int page;

    static IReadOnlyList<BattleRoundRecord> Rounds => BattleSimulator.I.RoundRecordList;

    protected override void Layout(Node root) => root.Add(Popup(out title, 680, 1104, Leave,
        titleLine = new Box { Radius = 2 }.At(Place.Top(4, down: -8)),
        list = new Grid<BattleStat, BattleStatCell> { LengthOf = line => line.Height }.At(Place.Fill(bottom: 72)),
        number = Text("", Place.Bottom(56)),
        back = IconButton("buttons/arrow_left", Place.BottomMiddle(-120, 0, 56, 56), () => Turn(-1)),
        next = IconButton("buttons/arrow_right", Place.BottomMiddle(120, 0, 56, 56), () => Turn(1))));

    public override void Sample()
    {
        (SceneManager.m_GameMode, DeckManager.I.CURRENT_DECK_INDEX) = (eGameMode.Stage, DECK_INDEX.E_NORMAL_1);
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, Server.MidGame.Stage);
        BattleSimulator.I.Start(eGameMode.Stage);
        Apply(BattleTitle.Of(eGameMode.Stage).Text);
    }

    /// <summary>
    /// The title must be set before Turn, because Lines also uses its text as the enemy's name
    /// outside the arena.
    /// </summary>
    public void Apply(string name)
    {
        title.Text = name;
        var mode = SceneManager.m_GameMode;
        // Orange on the pink band needs a dark rim.
        (title.Color, title.Outline) = (BattleTitle.Of(mode).Color, Style.Night);
        titleLine.Color = Tints.Difficulty(
            mode == eGameMode.Stage ? StageManager.I.m_DiffcultyType : STAGE_DIFFICULTY_TYPE.NORMAL);
        page = 0;
        Open();
        // Turning by 0 draws the first page without moving.
        Turn(0);
    }

    void Turn(int by)
    {
        // Without rounds the upper bound would be -1, and Math.Clamp throws when it lies below the
        // lower one, so Math.Max keeps it at 0.
        page = Math.Clamp(page + by, 0, Math.Max(0, Rounds.Count - 1));
        number.Text = $"- {page + 1} -";
        (back.Node.On, next.Node.On) = (page > 0, page + 1 < Rounds.Count);
        list.Offset = default;
        // Lines reads Rounds[page], so it must not run when there are no rounds.
        list.Show(Rounds.Count == 0 ? [] : [.. Lines(true), .. Lines(false)]);
    }

    IEnumerable<BattleStat> Lines(bool mine)
    {
        var cards = Rounds[page].battleStatsRecordList.FindAll(card => card.m_bMyPlayer == mine);
        var power = DeckManager.I.GetDeckPower([.. cards.Select(card => card.CardData)]).totalOverall;
        // Reads as (result == Win) == mine: after a defeat it is false for the player and true for
        // the enemy. It is the outcome of the whole battle, not of this round.
        var won = BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win == mine;
        var (me, foe) = (PlayerData.I, SceneManager.m_GameMode == eGameMode.Pvp ? ArenaManager.I.m_CurrArenaOpponentInfo : null);
        yield return new()
        {
            Name = mine ? me.UserID : foe?.userName ?? title.Text, IsMine = mine, Won = won, Power = power,
            Level = mine ? me.UserLevel : foe?.userLevel ?? 0, Portrait = mine ? me.ProfileCardID : foe?.profileID ?? 0,
            FrameID = mine ? me.ProfileFrameID : foe?.frameID ?? 0,
        };
        // With neither Name nor Card, this is the line of column headings.
        yield return new();
        // One sum for each kind of record, indexed by its enum value; the side's cards all share
        // this array.
        var totals = Enumerable.Range(0, (int)eBattleStatsRecordType.Max)
            .Select(kind => cards.Sum(card => card.GetValue((eBattleStatsRecordType)kind)))
            .ToArray();
        foreach (var card in cards) yield return new() { Card = card, Totals = totals };
    }
}
