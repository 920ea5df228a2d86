using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A chip on the felt. The player's own have a golden ring.</summary>
public class UISicboBetShowCoin : Component
{
    [Element] private SceneObject m_OwnRing = null!;

    /// <summary>Where it lies.</summary>
    public UISicboBaseOptionContetnItem? Field { get; private set; }

    public bool IsSelfBet => m_OwnRing.Active;

    /// <summary>Its place among the chips of the field.</summary>
    public Vector2 OnStack { get; private set; }

    /// <summary>Shows it on top of the others, in the colour of the stake with this index.</summary>
    public void SetOption(bool isSelf, UISicboBaseOptionContetnItem field, int stake, Vector2 onStack)
    {
        Field = field;
        OnStack = onStack;
        m_OwnRing.Active = isSelf;
        Object.Active = true;
        Object.SiblingIndex = int.MaxValue;
        UISicboBetAmoutItem.ShowChip(Object.Get<Image>()!, stake);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
