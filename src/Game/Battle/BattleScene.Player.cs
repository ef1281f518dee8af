/*
 * Keeps HP between 0 and MaxHp for amounts that aren't negative: at 30 of 100, damage of 50 leaves
 * 0. ApplyData sets both, so it comes first.
 */
namespace Nivra.Game;

public sealed partial class BattleScene
{
    /// <summary>A whole side as one pool of HP.</summary>
    public sealed class Player
    {
        public long Hp { get; private set; }
        public long MaxHp { get; private set; }

        public void ApplyData(long hp) => Hp = MaxHp = hp;
        public void GameStart() => Hp = MaxHp;
        public void SetDamage(long damage) => Hp = Math.Max(0, Hp - damage);
        public void SetHeal(long value) => Hp = Math.Min(MaxHp, Hp + value);
    }
}
