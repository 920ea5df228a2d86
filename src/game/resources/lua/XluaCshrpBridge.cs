using Qel.Brenlo;

namespace Corvane.Lua;

/// <summary>Small helpers for scripts, which can't call generic methods.</summary>
public static class XluaCshrpBridge
{
    /// <summary>Whether a thing is missing or destroyed.</summary>
    public static bool IsNull(EngineObject? target) => !target.Alive();

    public static Text? GetTextComponent(SceneObject? target) => target.OrNull()?.Get<Text>();

    public static Button? GetButtonComponent(SceneObject? target) => target.OrNull()?.Get<Button>();

    public static Image? GetImageComponent(SceneObject? target) => target.OrNull()?.Get<Image>();

    public static void SetTextContent(Component? component, string content)
    {
        if (component.OrNull() is Text text)
            text.Value = content;
        else
            Debug.LogError("参数类型不匹配{0}", !component.Alive());
    }

    /// <summary>Opens a page of the app, or does whatever else the type says; most types take no value.</summary>
    public static void Jump(ClickType clickType, string value = "") =>
        APPFunctionJumpManager.JumpTo(clickType, value);

    /// <summary>Calls the function with each message of this number, and with the values that it carries.</summary>
    public static void Listen(UIEventUsage message, LuaFunction listener) => LuaMessages.Listen((int)message, listener);

    /// <summary>Takes off a button whatever a press of it does.</summary>
    public static void ClearClicks(Button? button) => button.OrNull()?.ClearClicks();

    /// <summary>From the first up to, but without, the second.</summary>
    public static int GetRandomInt(int min, int max) => Chance.Between(min, max);

    public static float GetRandomFloat(float min, float max) => Chance.Between(min, max);
}
