/*
 * Lays out four columns, each a picture with an amount, in the constructor; Show only refills
 * them. Gold and user experience take the first two, and the two rewards that the stage's own row
 * names take the rest.
 */
namespace Nivra.Game;

/// <summary>What a minute of idling yields while a stage is the furthest: gold, experience, and what heroines grow by.</summary>
sealed class IdleRates : Component
{
    readonly (ThingPicture What, Label Amount)[] rates = new (ThingPicture, Label)[4];

    public IdleRates()
    {
        Node.Add(Picture("panels/inner_panel", Place.Fill()));
        for (var i = 0; i < rates.Length; i++)
        {
            // Column i spans i/4 to (i + 1)/4 of the width, so i = 1 runs from .25 to .5. The
            // divisor has to match the length of rates.
            var share = new Place(new(i / 4f, 0), new((i + 1) / 4f, 1), new(.5f, .5f), default, default);
            Node.Add(Group(share,
                rates[i].What = new ThingPicture().At(Place.MiddleLeft(8, 0, 48, 48)),
                rates[i].Amount = Text("", Place.Fill(58, 0, 8, 0), Style.Small, Align.Left)));
        }
    }

    public void Show(StageReferenceData stage)
    {
        Set(0, REWARD_ITEM_TYPE.GOLD, 0, stage.Accumulate_Gold);
        Set(1, REWARD_ITEM_TYPE.USER_EXP, 0, stage.Accumulate_UserExp);
        Set(2, stage.Accumulate_RewardType, stage.Accumulate_RewardID, stage.Accumulate_RewardCount);
        Set(3, stage.Accumulate_RewardType_2, stage.Accumulate_RewardID_2, stage.Accumulate_RewardCount_2);

        void Set(int place, REWARD_ITEM_TYPE kind, int id, int count) =>
            (rates[place].What.Thing, rates[place].Amount.Text) = (new(kind, id), $"+{UIUtil.GetValueToString(count)}/m");
    }
}
