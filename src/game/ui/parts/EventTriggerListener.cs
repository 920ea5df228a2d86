using Engine;

namespace Corvane.UI;

/// <summary>
/// Hands the touches of any node to whoever asks for them: <c>EventTriggerListener.Get(node).onClick = (node, e) => …</c>
/// What nobody asks for goes on to the nodes above.
/// </summary>
public sealed class EventTriggerListener : Component, IPointerTarget
{
    private static readonly PointerAction[] S_Actions = Enum.GetValues<PointerAction>();

    public Action<SceneObject, PointerEvent>? onBeginDrag, onEndDrag, onClick, onDown, onEnter, onExit, onUp, onDrag, onScroll, onDrop;

    public PointerAction Handles
    {
        get
        {
            var handled = PointerAction.None;
            foreach (var action in S_Actions)
                if (CallbackOf(action) is not null)
                    handled |= action;
            return handled;
        }
    }

    /// <summary>The node's listener, added when it has none.</summary>
    public static EventTriggerListener Get(SceneObject go) => go.GetOrAdd<EventTriggerListener>();

    public void OnPointer(PointerAction action, PointerEvent e) => CallbackOf(action)?.Invoke(Object, e);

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
