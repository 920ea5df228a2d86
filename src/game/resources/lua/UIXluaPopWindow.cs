namespace Corvane.UI;

/// <summary>A window that is driven by a Lua text: each hook calls the function that is named like it and ends in "_PopWindow".</summary>
public sealed class UIXluaPopWindow : UIBasePopWindow
{
    private readonly LuaPageScript scriptEnv;

    public UIXluaPopWindow(string luaContent) => scriptEnv = new(this, luaContent, "_PopWindow");

    internal override void RunHook(Action hook, object? argument, string name) => scriptEnv.Run(hook, name, argument);
}
