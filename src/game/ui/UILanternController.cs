/*
 * Holds the stored settings of a message strip: its references, timing, distances and limit on
 * items shown. UIHeadBrocastController inherits them and adds none.
 */
using Engine;

namespace Corvane.UI;

/// <summary>Runs short messages through a strip, one after another.</summary>
public class UILanternController : Component
{
    [Stored] public SceneObject? mContentPrefab;
    [Stored] public LayoutRect? mViewMaskRectTrans;
    [Stored] public float mLoopSpaceTime = 1.5f;
    [Stored] public float mBaseTweenDistance = 100;
    [Stored] public float mBaseTweenTime = 1;
    [Stored] public float mContentItemSpace = 20;
    [Stored] public UILanternType _uiLanternType;
    [Stored] public int mMaxShowingItemCount = 3;
}
