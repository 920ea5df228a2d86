/*
 * Holds constant paths under Prefabs/Effect, without an extension; the last part is the constant
 * less Path, except that the screen click effect's constant also has S_ in front.
 */
namespace Corvane;

/// <summary>The paths of the effect templates.</summary>
public static class EffectDefine
{
    public const string S_ScreenClickEffectPath = "Prefabs/Effect/ScreenClickEffect";
    public const string Effect_SlotWinBallAnimPath = "Prefabs/Effect/Effect_SlotWinBallAnim";
    public const string Effect_SlotCircleShadowPath = "Prefabs/Effect/Effect_SlotCircleShadow";
    public const string Effect_UIMatchHomeGoalPath = "Prefabs/Effect/Effect_UIMatchHomeGoal";
    public const string Effect_UIMatchAwayGoalPath = "Prefabs/Effect/Effect_UIMatchAwayGoal";
}
