namespace Corvane.UI;

/// <summary>The text that drives a page, with a table of its own. It defines a function for each hook that it cares for.</summary>
internal sealed class LuaPageScript
{
    private static readonly string[] Hooks =
    [
        "luaOnInitialed", "luaGetUIComponentReference", "luaRegisterButtonEvent", "luaRegistEventMessage", "luaUnRegistEventMessage",
        "luaOnBeforeVisible", "luaOnAfterVisible", "luaOnBeforeInVisible", "luaOnAfterInVisible", "luaOnBeforeDestroyed", "luaOnAfterDestroyed",
        "luaOnRegisterUpdateCallback", "luaOnRegisterLateUpdateCallback", "luaOnRegisterFixedCallback",
    ];

    private readonly string mKind;
    private readonly Dictionary<string, LuaFunction?> mFunctions = [];

    /// <summary>Runs the text and binds its functions, once; their names end with the suffix. A text that fails leaves a bare page.</summary>
    public LuaPageScript(UIBasePage page, string luaContent, string suffix)
    {
        mKind = page.GetType().Name;
        try
        {
            var find = XluaManager.S_Instance.LuaEngine.DoString(luaContent, $"[{mKind}]", page);
            mFunctions = Hooks.ToDictionary(static hook => hook, hook => find(hook + suffix));
        }
        catch (LuaException error)
        {
            Debug.LogError($"A script has failed: {error.Message}");
        }
    }

    /// <summary>Does what the page's base does in a hook, then calls the script's function. A failure ends only that, never the change of pages around it.</summary>
    public void Call(Action? first, string hook, params object?[] arguments)
    {
        var function = mFunctions.GetValueOrDefault(hook);
        first?.Invoke();
        ApplicationManager.LogDebug("{0} {1} {2}", mKind, hook, function is null);
        function?.CallSafely(arguments);

        // The functions hold the page and the page holds them, across two collectors that can't see each other.
        if (hook == "luaOnAfterDestroyed")
            mFunctions.Clear();
    }
}
