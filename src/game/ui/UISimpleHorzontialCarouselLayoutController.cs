using Engine;

namespace Corvane.UI;

/// <summary>An endless row of banners that slides, snaps and goes on by itself.</summary>
public class UISimpleHorzontialCarouselLayoutController : Component
{
    [Stored] public LayoutRect? mViewportParent;
    [Stored] public LayoutRect? mContentParent;
    [Stored] public float mItemSpaceX = 10;
    [Stored] public bool mIsSmothDemp = true;
    [Stored] public bool mIsCanAttachToIndex = true;
    [Stored] public bool mIsAutoPlay;
    [Stored] public float mAutoPlayDelay = 5;
    [Stored] public float mAutoPlayDuration = 0.3f;
    [Stored] public float mAutoPlayTimeSpace = 3;
    [Stored] public ScrollView? mParent;
}
