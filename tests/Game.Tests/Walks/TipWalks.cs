/*
 * Opens screens with sample content, taps a reward's picture on each and expects the tooltip. A
 * row names the screen, the picture and which of several equal pictures to tap, counted from 0.
 */
namespace Nivra.Game.Tests;

/// <summary>What a reward is can be asked wherever its picture stands.</summary>
public sealed class TipWalks : Walk
{
    [Fact]
    public void PicturesOfThingsExplainThemselves()
    {
        foreach (var (screen, picture, place) in ((UI_TYPE, string, int)[])
                 [
                     (UI_TYPE.StageInfoPopup, Icons.Exp, 1), (UI_TYPE.ThemaRewardPopup, Icons.Exp, 0),
                     (UI_TYPE.AccumulatedPopup, Icons.Exp, 0), (UI_TYPE.SummonRatePopup, Icons.Bust(1103), 0),
                     (UI_TYPE.SummonRatePopup, Icons.Heroine(1103), 0), (UI_TYPE.MissionUI, Icons.Item(100052), 0),
                     (UI_TYPE.ArenaUI_3vs3, Icons.Item(100006), 0), (UI_TYPE.PieceExchangePopup, Icons.Item(100009), 1),
                     (UI_TYPE.EventGachaUI, Icons.Gold, 0),
                 ])
        {
            GlobalUI.Get(screen)!.Sample();
            Tap(picture, place);
            See(UI_TYPE.ToolTipUI);
            // Tooltip and screen are put away before the next row, or an old tooltip could answer
            // for a new picture.
            GlobalUI.CloseUI(UI_TYPE.ToolTipUI);
            GoHome();
        }
    }
}
