using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The chips on the felt. They fly onto stacks, leave when the round is over, and are used again.</summary>
public class UISicboChips : Component
{
    private const int S_StackHeight = 4;

    private static readonly Vector2 S_Thickness = new(0, 4);

    /// <summary>The stacks of a field stand side by side, the player's own in the middle.</summary>
    private static readonly Vector2 S_Beside = new(22, 0);

    private readonly List<UISicboBetShowCoin> mAllShowingSicboCoins = [];
    private readonly Queue<UISicboBetShowCoin> mAllRecycleSicboCoins = [];

    /// <summary>Adds a chip of the stake with this index to a field; it flies there if it comes from somewhere.</summary>
    public void Put(UISicboBaseOptionContetnItem field, int stake, bool isSelf, LayoutRect? from)
    {
        var earlier = mAllShowingSicboCoins.Count(chip => chip.Field == field && chip.IsSelfBet == isSelf);
        var (side, height) = isSelf ? (0, earlier) : (earlier % 2 * 2 - 1, earlier / 2);
        var onStack = side * S_Beside + Math.Min(height, S_StackHeight) * S_Thickness;
        var place = PlaceOf(field) + onStack;

        if (!mAllRecycleSicboCoins.TryDequeue(out var chip))
            chip = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UISicboBetShowCoinPath, Object)!.Add<UISicboBetShowCoin>();
        chip.SetOption(isSelf, field, stake, onStack);
        mAllShowingSicboCoins.Add(chip);
        chip.Rect.LocalPosition = from is null ? place : Within(from.WorldPosition);
        if (from is not null)
            chip.Rect.MoveLocalTo(Within(field.Rect.WorldPosition), 0.3f).OnDone(() => chip.Rect.MoveLocalTo(place, 0.15f).After(0.2f));
    }

    /// <summary>The player's chips on winning fields go to his balance, all others to the bank. Both are places of the world.</summary>
    public void Collect(Vector2 bank, Vector2 balance)
    {
        foreach (var chip in mAllShowingSicboCoins)
        {
            var goal = CheckIsWin(chip) ? balance : bank;
            Tween.KillAll(chip.Object);
            var seconds = Math.Clamp(Vector2.DistanceSquared(chip.Rect.WorldPosition, goal) / 300, 0.3f, 0.6f);
            chip.Rect.MoveWorldTo(goal, seconds).OnDone(() => Recycle(chip));
        }
        mAllShowingSicboCoins.Clear();
    }

    /// <summary>Takes all chips away at once, also those that are on their way.</summary>
    public void Clear()
    {
        foreach (var chip in Object.Below<UISicboBetShowCoin>().Where(static chip => chip.Object.Active))
            Recycle(chip);
        mAllShowingSicboCoins.Clear();
    }

    protected override void OnActivated() => Screen.Changed += FollowFields;

    protected override void OnDeactivated() => Screen.Changed -= FollowFields;

    private static bool CheckIsWin(UISicboBetShowCoin chip) => chip is { IsSelfBet: true, Field.mIsResultSelect: true };

    /// <summary>On another screen the fields lie elsewhere.</summary>
    private void FollowFields()
    {
        foreach (var chip in mAllShowingSicboCoins)
        {
            Tween.KillAll(chip.Object);
            chip.Rect.LocalPosition = PlaceOf(chip.Field!) + chip.OnStack;
        }
    }

    private Vector2 PlaceOf(UISicboBaseOptionContetnItem field) => Within(field.GetSicboBetCoinPoint().WorldPosition);

    private Vector2 Within(Vector2 world) => Rect.FromWorld(world);

    private void Recycle(UISicboBetShowCoin chip)
    {
        Tween.KillAll(chip.Object);
        chip.Object.Active = false;
        mAllRecycleSicboCoins.Enqueue(chip);
    }
}
