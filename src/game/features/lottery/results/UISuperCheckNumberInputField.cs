namespace Qel.Brenlo;

/// <summary>A field of a few digits in a list. Drags always scroll the list, even while it is typed in.</summary>
public class UISuperCheckNumberInputField : InputField
{
    public override PointerAction Handles => base.Handles & ~(PointerAction.BeginDrag | PointerAction.Drag | PointerAction.EndDrag);
}
