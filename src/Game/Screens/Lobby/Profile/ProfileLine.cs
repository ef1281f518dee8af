namespace Nivra.Game;

/// <summary>One fact in a profile, the player's own or another's.</summary>
static class ProfileLine
{
    public static Node Of(float down, string icon, Words name, out Label value) => Group(Place.Top(48, down: down, side: 16),
        Picture(icon, Place.MiddleLeft(0, 0, 44, 44), Fit.Contain),
        Text(name, Place.Fill(left: 60), align: Align.Left, color: Style.Faint),
        value = Strong("", Place.Fill(left: 300), align: Align.Right));

    /// <summary>Nobody is in one.</summary>
    public static Node Clan(float down)
    {
        var line = Of(down, "menu/team", Texts.Clan, out var clanText);
        clanText.Text = Say(Texts.None);
        return line;
    }
}
