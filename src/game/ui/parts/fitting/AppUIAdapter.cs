namespace Corvane.UI;

/// <summary>Marks what might be moved on other screens; none needs it.</summary>
public sealed class AppUIAdapter : Component
{
    public bool mIsNeedAdjust { get; private set; }

    public bool CheckIfNeedAdjust(out float offsetSize)
    {
        offsetSize = 0;
        return mIsNeedAdjust;
    }
}
