namespace Corvane.UI;

/// <summary>
/// A part of a page that is driven by a Lua text: each hook calls the function that is named like it and ends in "_Widget".
/// </summary>
public sealed class UIXluaWidget : UIBaseWidget
{
    private readonly LuaPageScript scriptEnv;

    public UIXluaWidget(string luaContent) => scriptEnv = new(this, luaContent, "_Widget");

    internal override void RunHook(Action hook, object? argument, string name) => scriptEnv.Run(hook, name, argument);
}
