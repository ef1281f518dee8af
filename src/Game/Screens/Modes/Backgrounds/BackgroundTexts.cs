/*
 * Numbers of the texts for the background settings: captions, and the messages that answer a
 * choice or a full set.
 */
namespace Nivra.Game;

public static partial class Texts
{
    public const int PictureSet = 191780, BackgroundPictures = 192151, HangInLobby = 192152, ShowWhileLoading = 192153;
    public const int Kinds = 192154, OneAgain = 192155;
    public const int AboutWhoWaits = 192156, TenAtMost = 113133, NowInLobby = 113135,
        NowWhileLoading = 113307, NowOnlyMine = 113320, HowToCollect = 113308;
}
