namespace Nivra.Game;

/// <summary>A padlock on the way into a mode that the player's level opens.</summary>
public sealed class RankModeLock : Component
{
    public enum OpenType { rank, daily, pvp, dungeon }

    readonly OpenType openType;
    readonly RankModeType modeType;
    readonly Node Image;

    /// <param name="modeType">Which of the ranked modes.</param>
    public RankModeLock(OpenType openType, RankModeType modeType = default)
    {
        (this.openType, this.modeType) = (openType, modeType);
        Node.Place = Place.Fill();
        Node.Add(Image = Picture("marks/lock", Place.TopRight(10, 10, 52, 52), Fit.Contain));
    }

    protected override void Activated() => Image.On = openType switch
    {
        OpenType.rank => !RankModeTBL.IsOpen(modeType, out _),
        OpenType.daily => Image.On,
        OpenType.pvp => PlayerData.I.UserLevel < DefaultDataTBL.GetData(DefaultData.pvp_open_lv),
        // The dungeons open one level above their number.
        _ => PlayerData.I.UserLevel <= DefaultDataTBL.GetData(DefaultData.dungeon_open_lv),
    };
}
