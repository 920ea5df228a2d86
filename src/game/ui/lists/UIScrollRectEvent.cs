namespace Corvane.UI;

/// <summary>A scroll view that tells of its drags, so that a page can hand them on to another one.</summary>
public class UIScrollRectEvent : ScrollView
{
    public Action<PointerEvent>? mOnBeginDragAct { get; set; }
    public Action<PointerEvent>? mOnDragingAct { get; set; }
    public Action<PointerEvent>? mOnEndDragAct { get; set; }

    public override void OnPointer(PointerAction action, PointerEvent e)
    {
        base.OnPointer(action, e);
        var callback = action switch
        {
            PointerAction.BeginDrag => mOnBeginDragAct,
            PointerAction.Drag => mOnDragingAct,
            PointerAction.EndDrag => mOnEndDragAct,
            _ => null,
        };
        callback?.Invoke(e);
    }
}
