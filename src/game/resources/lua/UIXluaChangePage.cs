namespace Corvane.UI;

/// <summary>
/// A page that fills the screen and is driven by a Lua text: each hook calls the function that is named like it and ends in "_Page".
/// </summary>
public sealed class UIXluaChangePage : UIBaseChangePage
{
    private readonly LuaPageScript scriptEnv;

    public UIXluaChangePage(string luaContent) => scriptEnv = new(this, luaContent, "_Page");

    internal override void RunHook(Action hook, object? argument, string name) => scriptEnv.Run(hook, name, argument);
}
