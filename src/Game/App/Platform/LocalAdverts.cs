/*
 * Answers IAdverts without any advertising service: Load reports success for whatever unit it is
 * given, and Show covers the canvas with a picture of a random heroine from the album and counts
 * down from five. Both the reward button and the cross lead to End, which removes the film and
 * reports whether the countdown had run out. Answers go through LocalAccounts.Later, which keeps
 * the interface's promise of a later frame.
 */
namespace Nivra.Game;

/// <summary>The game advertises itself: a few seconds with somebody one could call next.</summary>
public sealed class LocalAdverts : IAdverts
{
    const int Seconds = 5;

    public void Load(string unit, Action<bool> done) => LocalAccounts.Later(() => done(true));

    public void Show(Action<bool> closed)
    {
        // The local functions share these two: End puts the back button as it was found, which
        // needn't be enabled.
        var (back, left) = (GlobalUI.CanBackButton, (double)Seconds);
        var heroes = CharacterTBL.All.FindAll(row => row.InAlbum);
        var hero = heroes[World.Random.Next(heroes.Count)];
        var film = Group(Place.Fill());
        Label name = Heading(hero.NameIndex, Place.Bottom(64, up: 176));
        Label count = Text("", Place.Fill(left: 24, right: 24));
        var reward = Pressable(Place.TopLeft(24, 28, 320, 56), End,
            new Box { Color = Style.Shade, Radius = 28 }.At(Place.Fill()), count);
        reward.Enabled = false;
        film.Add(
            new Box { Color = Tints.Element(hero.Property), Lower = Style.Night }.At(Place.Fill()),
            new Puppet(Icons.Model(hero.SkinID)) { Watches = true }.At(Place.BottomMiddle(0, -40, 720, 1160)),
            new Box { Color = Color.Transparent, Lower = Style.Night }.At(Place.Bottom(420)),
            name, Text(Texts.AdvertLine, Place.Bottom(72, up: 96, side: 48), wrap: true), reward,
            IconButton("buttons/close", Place.TopRight(24, 24, 64, 64), End));
        film.Attach(new Blocker());
        GlobalUI.CanBackButton = false;
        GlobalUI.Canvas.Add(film);
        film.Run(Run());

        IEnumerable<Wait> Run()
        {
            // Whoever closes after two full waits leaves 3 here, so closed hears false; only a
            // finished loop brings 0.
            for (; left > 0; left--)
            {
                count.Text = string.Format(StringTBL.GetData(Texts.AdvertLeft), left);
                yield return Wait.Real(1);
            }
            (count.Text, reward.Enabled) = (StringTBL.GetData(Texts.AdvertOver), true);
        }

        void End()
        {
            GlobalUI.CanBackButton = back;
            film.Destroy();
            LocalAccounts.Later(() => closed(left <= 0));
        }
    }
}
