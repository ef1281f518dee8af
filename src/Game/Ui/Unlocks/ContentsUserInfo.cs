namespace Nivra.Game;

/// <summary>Another player in a ranking; a touch opens who it is.</summary>
public sealed class ContentsUserInfo : Component
{
    /// <summary>A server makes up those with lower numbers, the player himself aside: the local one counts from 1.</summary>
    const int FirstPlayer = 10000;

    readonly Image portrait, frame;
    readonly Label level;
    int user;

    public byte otherUserType { get; private set; } = 1;

    public ContentsUserInfo()
    {
        Node.Place = Place.At(0, 0, 96, 96);
        Node.Add(Pressable(Place.Fill(), OnClickUserInfo,
            portrait = Picture("", Place.Fill(12, 12, 12, 12), Fit.Cover),
            frame = Picture("panels/gauge_frame_round", Place.Fill()),
            level = Count(Place.Bottom(28), align: Align.Bottom)));
        portrait.Node.Attach(new Mask("buttons/round"));
    }

    /// <param name="frameId">0 is the plain frame that everybody has.</param>
    public void SetUser(int index, int card, int frameId, int userLevel, bool showLevel = true, byte type = 1)
    {
        (user, otherUserType) = (index, type);
        level.Text = $"Lv.{userLevel}";
        level.Node.On = showLevel;
        portrait.Sprite = Icons.Portrait(card);
        frame.Sprite = frameId > 0 ? Icons.Item(frameId) : "panels/gauge_frame_round";
    }

    void OnClickUserInfo()
    {
        if (user >= FirstPlayer || user == PlayerData.I.UserIndex) NetManager.OtherUserInfo(user, otherUserType);
        else GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.SparringPartner));
    }
}
