/*
 * Draws one row of the opponents' list and hands its opponent to the arena screen when the duel
 * button is pressed. The constructor builds the row empty; Show fills it and can be called again
 * with somebody else, so the screen reuses its rows when the list changes.
 */
namespace Nivra.Game;

/// <summary>Somebody to challenge: who it is, how strong, and what the duel costs.</summary>
sealed class ArenaUserInfo : Component
{
    public const float Height = 92;

    readonly ContentsUserInfo userInfo = new();
    readonly Label userName, battlePower, standing;
    readonly UI_PriceButton duel;
    /// <summary>
    /// Null until the first Show. The button passes it on as not null, so a row must be filled
    /// before it can be pressed; SetOpponentList hides those without an opponent.
    /// </summary>
    ArenaOpponentInfo? opponent;

    public ArenaUserInfo(Action<ArenaOpponentInfo> challenge)
    {
        Node.Place = Place.At(0, 0, 688, Height);
        Node.Add(Picture("panels/list_row", Place.Fill()),
            userInfo.At(Place.MiddleLeft(14, 0, 80, 80)),
            userName = Strong("", Place.TopLeft(112, 10, 360, 36), align: Align.Left),
            Picture("menu/battle", Place.BottomLeft(110, 12, 30, 30), Fit.Contain),
            battlePower = Text("", Place.BottomLeft(146, 10, 132, 34), align: Align.Left, color: Style.Faint),
            Picture("menu/ranking", Place.BottomLeft(286, 12, 30, 30), Fit.Contain),
            standing = Text("", Place.BottomLeft(322, 10, 132, 34), align: Align.Left, color: Style.Gold),
            duel = new UI_PriceButton(Texts.Duel, Look.Primary, () => challenge(opponent!)).At(Place.MiddleRight(6, 0, 200, 88)));
    }

    /// <param name="free">Duels left today that cost nothing.</param>
    public void Show(ArenaOpponentInfo who, eArenaType arena, int free, int freeADay, long tickets)
    {
        opponent = who;
        userInfo.SetUser(who.userIdx, who.profileID, who.frameID, who.userLevel, type: 2);
        userName.Text = who.userName;
        battlePower.Text = UIUtil.GetValueToString(who.power);
        // Points decide in the single arena, ranks in the team arena.
        standing.Text = arena == eArenaType.single ? $"{who.point}" : Say(Texts.Rank, who.rankNo);
        duel.SetButtonNotifyCation(free > 0);
        // With 2 of 5 duels free, the button names both numbers. With none free it shows the
        // tickets held against the one needed, and marks the price as too much at 0 tickets.
        if (free > 0) duel.SetPrice("", Say(Texts.FreePlays, free, freeADay));
        else
            duel.SetPrice(Icons.Item(DefaultDataTBL.GetData(DefaultData.arena_ticket_id)),
                $"{UIUtil.GetValueToString(tickets)}/1", tooMuch: tickets == 0);
    }
}
