namespace Corvane;

/// <summary>Takes its object away after a short time.</summary>
public sealed class AutoDestroy : Component
{
    [Stored] public float mDelayDestroyTime = 0.5f;

    protected override void OnStart() => AsyncManager.Invoke(mDelayDestroyTime, () => Object.OrNull()?.Destroy());
}
