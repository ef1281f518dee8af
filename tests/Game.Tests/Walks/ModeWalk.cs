using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>A player whose heroines win every battle.</summary>
public abstract class ModeWalk : Walk
{
    protected ModeWalk() => SetLevels(200);

    protected void SetLevels(int level) => Change(account =>
    {
        foreach (var heroine in account.Get<Cards>().Heroines.Values.Where(card => card.Star > 0)) heroine.Level = level;
    });

    protected void Enter(Words mode)
    {
        Tap(Texts.Adventure);
        Tap(mode);
    }

    /// <summary>From the preparation through the battle, and away from its result.</summary>
    protected void Fight(Words wayOn)
    {
        Fight();
        Leave(wayOn);
    }

    protected void Fight()
    {
        See(UI_TYPE.BattleReadyUI);
        Tap(Texts.SetOut);
        SkipBattle();
        Linger(4);
        while (GlobalUI.BackList[^1] is not GameEndUI) Back();
    }

    protected void Leave(Words wayOn)
    {
        Tap(wayOn);
        Scene(nameof(MainScene));
    }

    /// <summary>For what has no words of its own.</summary>
    protected void Touch(Node node, double seconds = .1)
    {
        Linger(1);
        Pointer.Move(node.Center);
        Pointer.Press();
        Linger(seconds);
        Pointer.Release();
        Linger(.1);
    }

    /// <summary>Fills one team after the other.</summary>
    protected void FillTeams(int count)
    {
        for (var team = 1; team <= count; team++)
        {
            Tap(Texts.AutoTeam);
            if (team < count) NextTeam();
        }
    }

    /// <summary>The opponents above may have arrows too.</summary>
    protected void NextTeam() =>
        Touch(Tour.Shown<Button>().Last(button => button.Node.GetBelow<Image>()?.Sprite == "buttons/arrow_right"));

    protected static bool ShowsAdvert => Tour.Shown<Image>().Any(picture => picture.Sprite == Icons.Advert);
    protected static string Say(int text, params ReadOnlySpan<object?> values) => Kit.Say(text, values);
}
