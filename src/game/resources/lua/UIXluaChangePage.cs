namespace Corvane.UI;

/// <summary>A page that fills the screen and is driven by a Lua text: each hook calls the function that is named like it and ends in "_Page".</summary>
public sealed class UIXluaChangePage : UIBaseChangePage
{
    private readonly LuaPageScript scriptEnv;

    public UIXluaChangePage(string luaContent) => scriptEnv = new(this, luaContent, "_Page");

    protected override void OnInitialed() => scriptEnv.Call(base.OnInitialed, "luaOnInitialed");

    protected override void GetUIComponentReference() => scriptEnv.Call(null, "luaGetUIComponentReference");

    protected override void RegisterButtonEvent() => scriptEnv.Call(null, "luaRegisterButtonEvent");

    protected override void RegistEventMessage() => scriptEnv.Call(base.RegistEventMessage, "luaRegistEventMessage");

    protected override void UnRegistEventMessage() => scriptEnv.Call(base.UnRegistEventMessage, "luaUnRegistEventMessage");

    protected override void OnBeforeVisible() => scriptEnv.Call(base.OnBeforeVisible, "luaOnBeforeVisible");

    protected override void OnAfterVisible() => scriptEnv.Call(base.OnAfterVisible, "luaOnAfterVisible");

    protected override void OnBeforeInVisible() => scriptEnv.Call(base.OnBeforeInVisible, "luaOnBeforeInVisible");

    protected override void OnAfterInVisible(bool isForceDestroyed) => scriptEnv.Call(() => base.OnAfterInVisible(isForceDestroyed), "luaOnAfterInVisible", isForceDestroyed);

    protected override void OnBeforeDestroyed() => scriptEnv.Call(base.OnBeforeDestroyed, "luaOnBeforeDestroyed");

    protected override void OnAfterDestroyed() => scriptEnv.Call(base.OnAfterDestroyed, "luaOnAfterDestroyed");

    protected override void UpdateCall() => scriptEnv.Call(null, "luaOnRegisterUpdateCallback");

    protected override void LateUpdateCall() => scriptEnv.Call(null, "luaOnRegisterLateUpdateCallback");

    protected override void FixedUpdateCall() => scriptEnv.Call(null, "luaOnRegisterFixedCallback");
}
