namespace Nivra.Game;

/// <summary>
/// The buffs of a card in the order in which they came, with their turns and, where they pile up, how many there are.
/// </summary>
public sealed class BuffIcons : Component
{
    const int Most = 6;

    readonly (Node Node, Image Icon, Label Turns, Label Pile)[] icons = new (Node, Image, Label, Label)[Most];

    public BuffIcons(float size)
    {
        for (var i = 0; i < Most; i++)
        {
            ref var icon = ref icons[i];
            Node.Add(icon.Node = Group(Place.BottomLeft(i * (size + 2), 0, size, size),
                icon.Icon = Picture("", Place.Fill()),
                icon.Turns = Count(Place.Fill(right: -3, bottom: -5), size * .55f),
                icon.Pile = Count(Place.Fill(left: -2, top: -5), size * .55f, Align.TopLeft)));
            icon.Node.Hide();
        }
    }

    public void Show(ReadOnlySpan<BUFF_SKILL_DATA> buffs)
    {
        for (var i = 0; i < Most; i++)
        {
            var (node, icon, turns, pile) = icons[i];
            node.On = i < buffs.Length;
            if (!node.On) continue;
            var buff = buffs[i];
            icon.Sprite = Icons.Buff(buff.Row.m_IconID);
            (turns.Visible, pile.Visible) = (!buff.isPassive, buff.m_MaxAccumulate > 1);
            turns.Write($"{buff.m_Turn}");
            pile.Write($"{buff.m_CurAccumulate}");
        }
    }
}
