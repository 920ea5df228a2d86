/// <summary>A field for passwords, which can be shown.</summary>
public class CanHideInputField : InputField
{
    /// <summary>Draws the text again after its kind changed.</summary>
    public void MyUpdateLabel() => RedrawLabel();
}
