namespace Corvane.UI;

/// <summary>The text that drives a page, with a table of its own. It defines a function for each hook that it cares for.</summary>
internal sealed class LuaPageScript
{
    /// <summary>The script's function for each hook of a page.</summary>
    private static readonly Dictionary<string, string> S_Functions = new()
    {
        ["OnInitialed"] = "luaOnInitialed",
        ["GetUIComponentReference"] = "luaGetUIComponentReference",
        ["RegisterButtonEvent"] = "luaRegisterButtonEvent",
        ["RegistEventMessage"] = "luaRegistEventMessage",
        ["UnRegistEventMessage"] = "luaUnRegistEventMessage",
        ["OnBeforeVisible"] = "luaOnBeforeVisible",
        ["OnAfterVisible"] = "luaOnAfterVisible",
        ["OnBeforeInVisible"] = "luaOnBeforeInVisible",
        ["OnAfterInVisible"] = "luaOnAfterInVisible",
        ["OnBeforeDestroyed"] = "luaOnBeforeDestroyed",
        ["OnAfterDestroyed"] = "luaOnAfterDestroyed",
        ["UpdateCall"] = "luaOnRegisterUpdateCallback",
        ["LateUpdateCall"] = "luaOnRegisterLateUpdateCallback",
        ["FixedUpdateCall"] = "luaOnRegisterFixedCallback",
    };

    private readonly string mKind;
    private readonly Dictionary<string, LuaFunction?> mFunctions = [];

    /// <summary>
    /// Runs the text and binds its functions, once; their names end with the suffix. A text that fails leaves a bare page.
    /// </summary>
    public LuaPageScript(UIBasePage page, string luaContent, string suffix)
    {
        mKind = page.GetType().Name;
        try
        {
            var find = XluaManager.S_Instance.LuaEngine.DoString(luaContent, $"[{mKind}]", page);
            mFunctions = S_Functions.ToDictionary(static hook => hook.Key, hook => find(hook.Value + suffix));
        }
        catch (LuaException error)
        {
            Debug.LogError($"A script has failed: {error.Message}");
        }
    }

    /// <summary>
    /// Does what the page's base does in a hook, then calls the script's function. A failure ends only that, never the change of pages
    /// around it.
    /// </summary>
    public void Run(Action built, string hook, object? argument)
    {
        var function = mFunctions.GetValueOrDefault(hook);
        built();
        if (!S_Functions.ContainsKey(hook))
            return;
        ApplicationManager.LogDebug("{0} {1} {2}", mKind, hook, function is null);
        function?.CallSafely(argument is null ? [] : [argument]);

        // The functions hold the page and the page holds them, across two collectors that can't see each other.
        if (hook == "OnAfterDestroyed")
            mFunctions.Clear();
    }
}
