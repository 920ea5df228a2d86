/*
 * Takes over the list's drag callbacks and forwards events to Page, or nowhere while Page is null.
 * The beginning of a drag is forwarded even if the list can still scroll.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A list inside a scrolling page hands its drag on to the page once it has come to either end.</summary>
internal sealed class NestedDrag
{
    private readonly UIScrollRectEvent mList;
    private Vector2 mLastDragPos;
    private bool mIsDraging;

    public NestedDrag(RecyclingList list)
    {
        mList = list.Object.Get<UIScrollRectEvent>()!;
        mList.mOnBeginDragAct = e => Page?.OnPointer(PointerAction.BeginDrag, e);
        mList.mOnDragingAct = OnDrag;
        mList.mOnEndDragAct = OnEndDrag;
    }

    public ScrollView? Page { get; set; }

    private void OnDrag(PointerEvent e)
    {
        if (mLastDragPos == Vector2.Zero)
            mLastDragPos = e.Position;
        // Measured from the last position handed on, as the return below leaves that unchanged. A
        // distance of 0 passes at either end.
        var way = e.Position.Y - mLastDragPos.Y;
        if (!(way >= 0 && mList.AtEnd || way <= 0 && mList.AtStart))
            return;
        mLastDragPos = e.Position;
        mIsDraging = true;
        Page?.OnPointer(PointerAction.Drag, e);
    }

    private void OnEndDrag(PointerEvent e)
    {
        if (!mIsDraging)
            return;
        // The page's drag ends where its last forwarded step was.
        e.Position = mLastDragPos;
        Page?.OnPointer(PointerAction.EndDrag, e);
    }
}
