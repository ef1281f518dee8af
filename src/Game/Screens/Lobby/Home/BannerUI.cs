namespace Nivra.Game;

/// <summary>What the game always advertises: the summons, the community, the chest, its news.</summary>
sealed class BannerUI : Carousel
{
    const int Pages = 4;

    public BannerUI() => Show(Enumerable.Range(1, Pages).Select(Card));

    static Node Card(int page)
    {
        var name = Count(Place.Fill(16, 8, 96, 8), Style.Small, Align.Left);
        (name.Text, name.Wrap, name.Leading) = (Say(Texts.BannerBefore + page), true, .85f);
        return Pressable(Place.Fill(), () => MainScene.OnBanner(page),
            Ground($"img_banner_{page}"), Picture("panels/picture_rim", Place.Fill()), name);
    }
}
