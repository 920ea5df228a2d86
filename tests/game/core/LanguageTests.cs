/*
 * Checks how the app reads translations, picks its language and applies it to texts on show. The
 * constructor subscribes OnSwitch to the language message, so mSwitches counts each switch that is
 * announced during a test. Dispose takes the handler away again and sets the host's language to
 * en-US before the base class cleans up, because the device test changes that shared setting.
 */
using Corvane.Localization;

namespace Game.Tests.Core;

public class LanguageTests : AppWorld
{
    private int mSwitches;

    public LanguageTests() => EventTrigger.RegisterMessageHandler((int)UIEventUsage.NotifySwitchLanguage, OnSwitch);

    public override void Dispose()
    {
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.NotifySwitchLanguage, OnSwitch);
        Host.Language = "en-US";
        base.Dispose();
    }

    [Fact]
    public void Records_end_where_the_next_key_begins()
    {
        var table = LocalizationManager.GetLocalizationConfigByCsv(
            "@a,Hello, world\r\n@b,Line1\\nLine2  \r\n@c ,blank\n@none\n@a2,two\nlines\n@a2,later");

        Assert.Equal(
            [("@a", "Hello, world"), ("@b", @"Line1\nLine2"), ("@c ", "blank"), ("@a2", "later")],
            table.Select(static entry => (entry.Key, entry.Value)));
    }

    /// <summary>
    /// A region without its own language falls back, as en-GB does to en_US. In zh-Hans-HK the
    /// script outweighs the region, which gives zh_CN.
    /// </summary>
    [Theory]
    [InlineData("en-GB", LanguageType.en_US, "en-US", "Completed", "China")]
    [InlineData("zh-CN", LanguageType.zh_CN, "zh-CN", "已完成", "中国")]
    [InlineData("zh-Hans-HK", LanguageType.zh_CN, "zh-CN", "已完成", "中国")]
    [InlineData("zh-TW", LanguageType.zh_HK, "en-HK", "已完成", "中國")]
    public void The_app_starts_in_the_language_of_the_device(string device, LanguageType language, string tag, string completed,
        string country)
    {
        Host.Language = device;
        LanguageController.Initaield();

        Assert.Equal((language, tag),
            (LanguageController.CurrentLanguage, LanguageController.GetLanguageString(LanguageController.CurrentLanguage)));
        // The spaces around the key are deliberate, since the lookup has to ignore them.
        Assert.Equal(completed, LocalizationManager.GetLocalizationByKey(" @completed "));
        Assert.Equal(country, LanguageController.GetCountryName("CN"));
        Assert.NotEmpty(LanguageController.GetCountries(country)!);
        Assert.Equal("86", LanguageController.GetCountryCode("CN").TrimStart('+'));
        // An unknown country code comes back unchanged, and no error is logged for it.
        Assert.Equal("nowhere", LanguageController.GetCountryName("nowhere"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_chosen_language_is_kept_and_translates_what_is_shown()
    {
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        var text = new SceneObject("Text").Add<Text>();
        var expand = text.Object.Add<LocalizationKeyExpand>();
        expand.mTargetText = text;
        expand.mLocalizationKey = "@completed";
        LocalizationManager.LoadDefaultLocalizationConfig();
        // The first choice of en_US above may already have raised the message, so counting starts
        // here.
        mSwitches = 0;

        LanguageController.UpdateCurrentLanguage(LanguageType.zh_CN);
        // Choosing the current language again must announce nothing, hence one switch for two
        // calls.
        LanguageController.UpdateCurrentLanguage(LanguageType.zh_CN);
        Assert.Equal(1, mSwitches);
        text.Object.Active = false;
        text.Object.Active = true;
        Assert.Equal("已完成", text.Value);

        // After the restart the language has to come from what was stored, as nothing chooses it
        // again.
        Restart();
        LanguageController.Initaield();
        Assert.Equal(LanguageType.zh_CN, LanguageController.CurrentLanguage);
    }

    [Fact]
    public void Texts_without_a_key_stay_and_missing_keys_are_empty()
    {
        Assert.Equal(("plain", "", ""),
            (LocalizationManager.LocalizationStringCheck("plain"), LocalizationManager.LocalizationStringCheck(null),
            LocalizationManager.LocalizationStringCheck("@no_such_key")));
        // Single also proves that neither the plain text nor null logged an error.
        Assert.StartsWith("GetLocalizationByKey Fail,No Key=@no_such_key", Assert.Single(Errors));
        Assert.Equal("2 of 3", "{0} of {1}".Format_Localization("2", "3"));
    }

    private void OnSwitch(int enumValue) => mSwitches++;
}
