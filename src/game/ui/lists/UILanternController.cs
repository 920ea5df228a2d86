using System.Collections;
using System.Numerics;
using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Runs short messages through a strip from right to left, one behind the other and all at one speed.</summary>
public class UILanternController : Component
{
    private readonly List<LoopContentItemInfor> mAllContentInfors = [];
    private readonly List<UILanternMessageItem> mAllShowingContentMessageItem = [];
    private Canvas? mCanvas;
    private UILanternMessageItem? mLastShowContenItem;
    private int MessageID = 1;

    /// <summary>The template of a message; it names their pool too.</summary>
    [Stored] public SceneObject? mContentPrefab;

    /// <summary>The strip. It holds nothing but messages, and is no row.</summary>
    [Stored] public LayoutRect mViewMaskRectTrans = null!;

    /// <summary>Seconds between two attempts to start a message.</summary>
    [Stored] public float mLoopSpaceTime = 1.5f;

    /// <summary>The way that a message makes in the base time.</summary>
    [Stored] public float mBaseTweenDistance = 100;

    [Stored] public float mBaseTweenTime = 1;
    [Stored] public float mContentItemSpace = 20;
    [Stored] public UILanternType _uiLanternType;

    /// <summary>The most messages that are on the strip at once.</summary>
    [Stored] public int mMaxShowingItemCount = 3;

    /// <summary>A message has run through, or was taken off the strip. Who wants it to come again queues it again.</summary>
    public event Action<UILanternMessageItem>? OnCompleteTweenCallback;

    private Area mViewMaskRect => mViewMaskRectTrans.GetCanvasRect(mCanvas);

    /// <summary>Queues anything whose text is shown, or a record that the items of this line know how to show.</summary>
    public virtual void ShowMessage(object? msg, bool isEnableAfterShow = true)
    {
        if (msg is not null)
            mAllContentInfors.Add(new LoopContentItemInfor(msg, ++MessageID, isEnableAfterShow));
    }

    /// <summary>Queues what a message has shown once more, as a new one.</summary>
    public virtual void ShowMessage(LoopContentItemInfor? itemInfor, bool isEnableAfterShow = true) =>
        ShowMessage(itemInfor?.messageContent, isEnableAfterShow);

    /// <summary>Forgets all messages, also those that run.</summary>
    public virtual void ClearAllContentItem(bool isDeleteShowingItems)
    {
        RececlyMessageItems();
        ForgetMessages();
    }

    protected override void OnCreated()
    {
        mCanvas = Object.Above<Canvas>();
        UIObjectPoolManager.Instance.InitPool(mContentPrefab, mMaxShowingItemCount + 1);
    }

    protected override void OnActivated() => StartRoutine(LoopShowContent());

    protected void ForgetMessages()
    {
        mAllContentInfors.Clear();
        mAllShowingContentMessageItem.Clear();
        mLastShowContenItem = null;
    }

    /// <summary>Takes all messages off the strip. Those that had not fully come in will be the next.</summary>
    protected virtual void RececlyMessageItems()
    {
        var cutOff = new List<LoopContentItemInfor>();
        foreach (var item in mAllShowingContentMessageItem.ToArray())
        {
            if (!item.Alive())
                continue;
            if (RightEdge(item.rectTransform) > mViewMaskRect.Right && item.mInforData is { } message)
                cutOff.Add(message);
            DeleteMeessageItem(item, false);
            OnCompleteTweenCallback?.Invoke(item);
        }
        mAllContentInfors.InsertRange(0, cutOff);
        foreach (var child in mViewMaskRectTrans.Object.Children.ToArray())
            if (child.Get<UILanternMessageItem>() is { } item)
                DeleteMeessageItem(item, false);
        mLastShowContenItem = null;
        mAllShowingContentMessageItem.Clear();
    }

    protected virtual IEnumerator LoopShowContent()
    {
        while (true)
        {
            DoLoopShowContent();
            yield return LoopWait();
        }
    }

    protected virtual Wait LoopWait() => Wait.Seconds(mLoopSpaceTime);

    /// <summary>Starts the next message if there is one and room for it.</summary>
    protected virtual bool DoLoopShowContent()
    {
        var strip = mViewMaskRectTrans;
        if (strip.Object.Children.Count >= mMaxShowingItemCount || GetNextShowContentItem() is not { } message)
            return false;
        var previous = mLastShowContenItem.OrNull() ?? strip.Object.Children.LastOrDefault()?.Get<UILanternMessageItem>();
        if (GetMeessageItem() is not { } item)
            return false;
        item.ShowContent(message);

        var start = strip.Size.X;
        var speed = mBaseTweenDistance / mBaseTweenTime;
        if (previous is not null && RightEdge(previous.rectTransform) >= mViewMaskRect.Right - mContentItemSpace)
            // The one before it still moves in this frame, the new one only from the next on.
            start = previous.rectTransform.Position.X - speed * Clock.Delta + previous.rectTransform.Size.X + mContentItemSpace;
        item.rectTransform.Position = new Vector2(start, 0);
        var end = -item.mWidth - mContentItemSpace;
        mLastShowContenItem = item;
        item.SetTweener(item.rectTransform.MoveXTo(end, Math.Abs(end - start) / speed).By(Ease.Linear).OnDone(() => Finish(item)));
        mAllShowingContentMessageItem.Add(item);
        return true;
    }

    /// <summary>Gives a message's object back. Its tween jumps to the end or stops.</summary>
    protected virtual void DeleteMeessageItem(UILanternMessageItem item, bool isAutoCompleteOrKill)
    {
        if (isAutoCompleteOrKill)
            item.mContentShowTweener?.Complete();
        else
            item.mContentShowTweener?.Kill();
        item.SetTweener(null);
        if (mLastShowContenItem == item)
            mLastShowContenItem = null;
        UIObjectPoolManager.Instance.ReturnTransformToPool(item.Object);
    }

    /// <summary>An object for a message, on the strip.</summary>
    protected virtual UILanternMessageItem? GetMeessageItem()
    {
        if (mContentPrefab is null || UIObjectPoolManager.Instance.GetObjectFromPool(mContentPrefab.Name, true, 0) is not { } thing)
            return null;
        thing.SetParent(mViewMaskRectTrans.Object);
        thing.Rect.AnchorMin = new(0, 0.5f);
        thing.Rect.AnchorMax = new(0, 0.5f);
        thing.Rect.Pivot = new(0, 0.5f);
        var type = _uiLanternType switch
        {
            UILanternType.TaskModel => typeof(UITaskBrocastLayoutItem),
            UILanternType.OnePushChase => typeof(UIOnePushChaseBarrageItem2),
            UILanternType.TreasureSuperPrize => typeof(UIOnePushchaseCongratulationsItem),
            _ => typeof(UILanternMessageItem),
        };
        return (UILanternMessageItem)(thing.GetExactly(type) ?? thing.Add(type));
    }

    /// <summary>Takes the first message out of the queue.</summary>
    protected virtual LoopContentItemInfor? GetNextShowContentItem()
    {
        var next = mAllContentInfors.FirstOrDefault();
        if (next is not null)
            mAllContentInfors.RemoveAt(0);
        return next;
    }

    private void Finish(UILanternMessageItem item)
    {
        if (mViewMaskRect.X >= RightEdge(item.rectTransform))
        {
            mAllShowingContentMessageItem.Remove(item);
            DeleteMeessageItem(item, true);
        }
        OnCompleteTweenCallback?.Invoke(item);
    }

    private float RightEdge(LayoutRect rect) => rect.GetCanvasRect(mCanvas).Right;

    /// <summary>A message in the queue.</summary>
    public class LoopContentItemInfor(object messageContent, int id, bool isEnableAfterShow = true)
    {
        public int mMessageID = id;
        public object messageContent = messageContent;

        /// <summary>Kept for whoever queued it.</summary>
        public bool mIsEnableAfterShow = isEnableAfterShow;

        public LoopContentItemInfor(LoopContentItemInfor other, int id, bool isEnableAfterShow = true)
            : this(other.messageContent, id, isEnableAfterShow) { }
    }
}
