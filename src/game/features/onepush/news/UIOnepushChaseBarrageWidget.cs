/*
 * Runs the barrage lines in a loop: ShowBrocastMessage queues the lines that State holds, and a
 * callback set in OnInitialed queues each line again once it has finished. A change message starts
 * the loop over with the new lines.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>What others buy and win runs over the product's pictures, round and round.</summary>
public class UIOnepushChaseBarrageWidget : UIBaseWidget
{
    [Element] private SceneObject m_VipBarrageContent = null!;

    private UILanternController mUBrocastController = null!;

    public static UIOnepushChaseBarrageWidget? GetBarrageWidget(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnepushChaseBarrageWidget>(page, parent);

    public void ShowBarrageView()
    {
        ShowPage();
        ShowBrocastMessage();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mUBrocastController = m_VipBarrageContent.Get<UILanternController>()!;
        // This keeps the barrage going without reading State again.
        mUBrocastController.OnCompleteTweenCallback += line => mUBrocastController.ShowMessage(line.mInforData, false);
    }

    protected override void RegistEventMessage() => Listen(UIEventUsage.NotifyGetTreasureBarrage_Change, _ => ShowBrocastMessage());

    /// <summary>Queues all lines anew, beginning with any of them.</summary>
    private void ShowBrocastMessage()
    {
        // Without clearing first, the earlier lines would keep coming back through the callback
        // and run beside the new ones.
        mUBrocastController.ClearAllContentItem(true);
        foreach (var line in State.AllProductBarrageItemResponse.BeginningAnywhere())
            mUBrocastController.ShowMessage(line, false);
    }
}
