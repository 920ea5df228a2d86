using System.Numerics;

namespace Corvane.UI;

/// <summary>
/// Hands the touches of any node to whoever asks for them: <c>EventTriggerListener.Get(node).onClick = (node, e) => …</c>
/// What nobody asks for goes on to the nodes above.
/// </summary>
public sealed class EventTriggerListener : Component, IPointerTarget
{
    private static readonly PointerAction[] S_Actions = Enum.GetValues<PointerAction>();
    private static readonly (Key, Vector2)[] S_Arrows =
        [(Key.Left, new(-1, 0)), (Key.Right, new(1, 0)), (Key.Up, new(0, 1)), (Key.Down, new(0, -1))];

    private PointerEvent? mSelectedBy;

    public Action<SceneObject, PointerEvent>? onBeginDrag, onEndDrag, onClick, onDown, onEnter, onExit, onUp, onDrag, onScroll, onDrop;

    /// <summary>A press selects the node until the next press elsewhere; the second one comes in every frame of that time.</summary>
    public Action<SceneObject, PointerEvent>? onSelect, onUpdateSelect;

    /// <summary>An arrow key while the node is selected, as a direction.</summary>
    public Action<SceneObject, Vector2>? onMove;

    public PointerAction Handles
    {
        get
        {
            var handled = IsSelectable ? PointerAction.Down : PointerAction.None;
            foreach (var action in S_Actions)
                if (CallbackOf(action) is not null)
                    handled |= action;
            return handled;
        }
    }

    private bool IsSelectable => onSelect is not null || onUpdateSelect is not null || onMove is not null;

    /// <summary>The node's listener, added when it has none.</summary>
    public static EventTriggerListener Get(SceneObject go) => go.GetOrAdd<EventTriggerListener>();

    public void OnPointer(PointerAction action, PointerEvent e)
    {
        CallbackOf(action)?.Invoke(Object, e);
        if (action != PointerAction.Down || !IsSelectable)
            return;
        if (mSelectedBy is null)
            onSelect?.Invoke(Object, e);
        mSelectedBy = e;
    }

    protected override void OnFrame()
    {
        if (Input.PressBegan && mSelectedBy is { IsDown: false })
            mSelectedBy = null;
        if (mSelectedBy is null)
            return;
        onUpdateSelect?.Invoke(Object, mSelectedBy);
        foreach (var (key, direction) in S_Arrows)
            if (Input.KeyPressed(key))
                onMove?.Invoke(Object, direction);
    }

    protected override void OnDeactivated() => mSelectedBy = null;

    private Action<SceneObject, PointerEvent>? CallbackOf(PointerAction action) => action switch
    {
        PointerAction.BeginDrag => onBeginDrag,
        PointerAction.EndDrag => onEndDrag,
        PointerAction.Click => onClick,
        PointerAction.Down => onDown,
        PointerAction.Enter => onEnter,
        PointerAction.Exit => onExit,
        PointerAction.Up => onUp,
        PointerAction.Drag => onDrag,
        PointerAction.Scroll => onScroll,
        PointerAction.Drop => onDrop,
        _ => null,
    };
}
