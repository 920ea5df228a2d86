/*
 * Runs Lua by three ways: as the script of a widget, as a replacement that C# asks for through
 * LuaPatch.Try, and directly with DoString. Widget builds a page from script text, in which a
 * function named after a hook, such as luaOnAfterVisible_Widget, runs at that hook. Results come
 * back through the name of the page's transform, the logged Errors or a LuaException. The engine
 * hangs on a singleton that the tests share, so Dispose ends that instance after each case, before
 * the world below it goes.
 */
namespace Game.Tests.Resources;

/// <summary>What Lua scripts can do, and what they can't.</summary>
public class ScriptingTests : AppWorld
{
    private const string Template = "Prefabs/UI/Common/UINoDataTipWidget";

    public ScriptingTests() => TemplateFinisher.Register();

    private static LuaEnv Lua => XluaManager.S_Instance.LuaEngine;

    public override void Dispose()
    {
        XluaManager.S_Instance.DisposeInstance();
        base.Dispose();
    }

    /// <summary>
    /// Every script becomes the body of a hook. The cases reach for system libraries, for classes,
    /// members and replacements that aren't offered, and for metatables; others loop without end,
    /// even inside pcall or in the handler of xpcall, or recurse without end. "this is no Lua"
    /// already fails when the text is parsed, so its hook never comes to exist, and 0 / 0 is
    /// refused as an angle because it is not a number.
    /// </summary>
    [Theory]
    [InlineData("io.open('/etc/passwd')")]
    [InlineData("os.execute('true')")]
    [InlineData("package.loadlib('libc.so.6', 'system')")]
    [InlineData("require('os').execute('true')")]
    [InlineData("debug.getregistry()")]
    [InlineData("dofile('/dev/null')")]
    [InlineData("load(string.dump(print))")]
    [InlineData("\u001bLua")]
    [InlineData("CS.System.IO.File.Exists('/')")]
    [InlineData("CS.Corvane.ResourcesManagerUtility.GetAppPersistentDataContentSync('device')")]
    [InlineData("CS.Qel.Brenlo.OauthDataMgr.UserOauthInfor.token = 1")]
    [InlineData("local _ = self:GetType()")]
    [InlineData("local _ = self.transform:GetType()")]
    [InlineData("local _ = CS.Corvane.UI.UIPageManager.Type")]
    [InlineData("local _ = self.mAudioController.Name")]
    [InlineData("local _ = self.transform.Components.Count")]
    [InlineData("self.transform:Add(CS.Engine.Text)")]
    [InlineData("getmetatable(self).__gc = print")]
    [InlineData("hotfix('System.IO.File, System.Runtime', 'Exists', print)")]
    [InlineData("hotfix('Qel.Brenlo.UISettingPopWindow', 'OnLogOutClick', print)")]
    [InlineData("hotfix('Corvane.UI.UIBasePopWindow', 'OnAfterVisible', print)")]
    [InlineData("while true do end")]
    [InlineData("while true do pcall(function() while true do end end) end")]
    [InlineData("local function spin() while true do end end xpcall(spin, spin)")]
    [InlineData("setmetatable({}, { __gc = function() while true do end end })")]
    [InlineData("local function down() return 1 + down() end down()")]
    [InlineData("this is no Lua")]
    [InlineData("CS.Corvane.UI.UIPageManagr.BackPage(1)")]
    [InlineData("self.transform.Rect.Angle = 0 / 0")]
    public void A_script_gets_no_further_than_the_named_classes_and_its_failure_is_a_line(string script)
    {
        var page = Widget($"function luaOnAfterVisible_Widget() {script} end");

        Assert.Contains(Errors, static line => line.StartsWith("A script has failed", StringComparison.Ordinal));
        Assert.Equal(UIBasePage.UIPageStateEnum.Showing, page.mUIPageState);
        // The engine must still work after the failure: pcall(error) gives false, and xpcall
        // passes 'no' to string.upper, which makes it 'NO'.
        Lua.DoString("assert(not pcall(error) and select(2, xpcall(error, string.upper, 'no')) == 'NO')", "afterwards");
    }

    [Fact]
    public void Each_page_has_its_own_table_and_its_hooks_run_in_the_order_of_all_pages()
    {
        // The variable said has no local, so it lands in the table of the page that runs the
        // script, and each hook shows its content as the transform's name. A hook without an
        // argument adds its name and a space; one with an argument adds that too. The function for
        // _Page raises an error, so the empty Errors at the end prove that a widget doesn't call
        // it.
        const string Script = """
            said = ''
            hooks = { 'OnInitialed', 'GetUIComponentReference', 'RegisterButtonEvent', 'OnAfterVisible', 'OnAfterInVisible' }
            for _, hook in ipairs(hooks) do
              _ENV['lua' .. hook .. '_Widget'] = function(flag)
                said = said .. hook .. (flag == nil and ' ' or ' ' .. tostring(flag))
                self.transform.Name = said
              end
            end
            function luaOnBeforeVisible_Page() error('This is no change page.') end
            """;
        var (first, second) = (Widget(Script), Widget(Script));

        // Only the second page hides. If both shared one table, the first name would not stay as
        // it was.
        second.HidePage();

        // OnInitialed stands first in the script's list but comes third here, so the order is that
        // of the page and not that of the definitions.
        Assert.Equal("GetUIComponentReference RegisterButtonEvent OnInitialed OnAfterVisible ", first.transform!.Name);
        Assert.Equal(first.transform.Name + "OnAfterInVisible false", second.transform!.Name);
        Lua.DoString("assert(said == nil)", "globals");
        Assert.Empty(Errors);
    }

    /// <summary>
    /// LuaPatch.Try tells whether the script took the method over: a bare return counts as yes,
    /// while false or an error means that the built method should go on. Only the error leaves a
    /// line.
    /// </summary>
    [Theory]
    [InlineData("return", true)]
    [InlineData("return false", false)]
    [InlineData("error('no')", false)]
    public void A_replaced_method_goes_on_as_built_when_the_script_declines_or_fails(string body, bool isReplaced)
    {
        Lua.DoString("hotfix('Corvane.UI.UIPageManager', 'BackPage', function() error('the earlier one') end)", "first");
        // This takes the place of the first replacement, which would raise an error if it still
        // ran. The assert checks that the argument 2 arrives.
        Lua.DoString($"hotfix('Corvane.UI.UIPageManager', 'BackPage', function(times) assert(times == 2) {body} end)", "second");

        Assert.Equal(isReplaced, LuaPatch.Try(typeof(UIPageManager), "BackPage", 2));
        Assert.Equal(body.StartsWith("error", StringComparison.Ordinal) ? 1 : 0, Errors.Count);
    }

    [Theory]
    [InlineData("CS.Corvane.UI.UIPageManagr.BackPage(1)", "There is no class Corvane.UI.UIPageManagr")]
    [InlineData("CS.Corvane.UI.UIPageManager.BackPag(1)", "There is no BackPag")]
    [InlineData("local a = CS.Debug.Colour", "There is no Colour")]
    [InlineData("CS.Debug.Colour = 1", "There is no Colour")]
    [InlineData("hotfix('Nobody', 'Nothing', print)", "There is no class Nobody")]
    [InlineData("local a = nil + 1", "attempt to perform arithmetic")]
    public void A_mistake_names_its_line(string line, string fault)
    {
        var error = Assert.Throws<LuaException>(() => Lua.DoString($"local a = 1\n{line}", "fix"));

        Assert.StartsWith($"[string \"fix\"]:2: {fault}", error.Message);
    }

    [Fact]
    public void A_function_that_does_not_end_is_called_only_once()
    {
        Lua.DoString("hotfix('Corvane.UI.UIPageManager', 'BackPage', function() print('again') while true do end end)", "fix");

        Assert.False(LuaPatch.Try(typeof(UIPageManager), "BackPage"));
        // Were the function run again, it would have to be broken off again and leave a second
        // line, which Assert.Single would catch.
        Assert.False(LuaPatch.Try(typeof(UIPageManager), "BackPage"));

        Assert.Single(Errors);
    }

    [Fact]
    public void A_script_hears_messages_and_gives_a_built_button_another_task()
    {
        var button = new SceneObject("Buy").Add<Button>();
        // This handler logs an error, so the empty Errors at the end show that ClearClicks has
        // removed it.
        button.Clicked += () => Debug.LogError("bought");
        var page = Widget("""
            local bridge = CS.Corvane.Lua.XluaCshrpBridge
            bridge.Listen(CS.Corvane.UIEventUsage.ResponseSetAvatar, function(name, number) self.transform.Name = name .. number end)
            """);

        // The script joins both arguments, "avatar" and 7, into the name. No frame passes in
        // between, so the message is delivered within the call.
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSetAvatar, "avatar", 7);
        Assert.Equal("avatar7", page.transform!.Name);

        button.ClearClicks();
        button.OnPointer(PointerAction.Click, null!);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_hook_of_a_page_can_be_replaced_whether_its_class_overrides_it_or_not()
    {
        foreach (var hook in new[] { "OnReShowPage", "GetUIComponentReference" })
            Lua.DoString($"hotfix('Corvane.UI.UIXluaWidget', '{hook}', function(page) page.transform.Name = '{hook}' end)", hook);
        // Nothing calls this one. It only has to be accepted, since DoString throws when a
        // replacement is refused.
        Lua.DoString("hotfix('Qel.Brenlo.UIHomePage', 'OnAfterVisible', print)", "overridden");

        var page = Widget("");
        Assert.Equal("GetUIComponentReference", page.transform!.Name);
        // The page is already showing, so this runs OnReShowPage instead of building it again.
        page.ShowPage();
        Assert.Equal("OnReShowPage", page.transform.Name);
    }

    /// <summary>
    /// Two calls give two separate pages although the name is the same, which the test of the
    /// tables needs.
    /// </summary>
    private static UIXluaWidget Widget(string script) =>
        UIPageManager.GetOrCreateXluaWidgetInstance(script, "Scripted", Template, null, new SceneObject("place"))!;
}
