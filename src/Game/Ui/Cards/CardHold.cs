namespace Nivra.Game;

public static class CardHold
{
    const float Seconds = 1;

    /// <summary>Holding one of the team's cards opens her information, from which Back leads to her team again.</summary>
    public static Button HoldForInfo(this Button button, Func<CardData?> card)
    {
        var held = 0f;
        button.OnPressed = button.OnReleased = () => held = 0;
        button.WhilePressed = () =>
        {
            if ((held += Time.Delta) <= Seconds || card() is not { } shown) return;
            held = 0;
            if (GlobalUI.Get<TopbarUI>().CurrentScene is { } screen) GlobalUI.AddSubSceneBack(screen);
            GlobalUI.Get<PlayerInfoUI>().Apply(shown);
        };
        return button;
    }
}
