/*
 * Shows a grade with a backdrop and six overlapping pictures that the constructor builds once;
 * SetStar only switches them and swaps sprites, so it may be called again for another grade.
 */
namespace Nivra.Game;

/// <summary>
/// A card's grade: up to six stars, then a diamond with one to five stars of the second kind, then a diamond alone.
/// </summary>
public sealed class UI_StarInfo : Component
{
    const int Most = 6;

    readonly Image back;
    readonly Image[] stars = new Image[Most];
    readonly bool big;

    public UI_StarInfo(float size, bool big = false)
    {
        this.big = big;
        Node.Place = Place.At(0, 0, size * Most, size);
        Node.Add(back = Picture("", Place.Fill(), Fit.Contain));
        var row = Row(Place.Fill(), gap: -size * .15f);
        for (var i = 0; i < Most; i++) row.Add(stars[i] = Picture("", Place.At(0, 0, size, size), Fit.Contain));
        Node.Add(row);
        SetStar(0, 0);
    }

    public void SetStar(int star, int most)
    {
        back.Node.On = star > 6;
        if (star > 6)
            back.Sprite = big
                ? star == 12 ? "enhance_deco_bg_stats_STARS_Diamond_fill_MAX" : "enhance_deco_bg_stats_STARS_Diamond_fill"
                : star == 12 ? "star_small_on_3_max" : "star_small_on_2_bg";

        // Star 3 with most 5 shows five pictures, three lit and two off. Above 6, most no longer
        // counts: star 8 shows two over the diamond, and 12 shows none, so the diamond stands
        // alone.
        var shown = star switch { 12 => 0, > 6 => star - 6, _ => Math.Min(most, Most) };
        for (var i = 0; i < Most; i++)
        {
            stars[i].Node.On = i < shown;
            stars[i].Sprite = star > 6 ? big ? "star_big_on_2" : "star_small_on_2"
                : i >= star ? "star_big_off" : big ? "star_big_on_1" : "star_small_on_1";
        }
    }
}
