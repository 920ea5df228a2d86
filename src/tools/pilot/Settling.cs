using Corvane;
using Qel.Brenlo;

namespace Tools;

/// <summary>Begins a script as an old hand: signed in and at home, with nothing that asks for his attention.</summary>
internal static class Settling
{
    /// <summary>The preferences that say whether a game's tutorial is still to come.</summary>
    private static readonly string[] GameTutorials =
    [
        "UIMatchModeule_Guide", "UISicboModeule_Guide",
        "UIVirtualCupModeule_Guide", "UINFLModeule_Guide", "UINBAModeule_Guide12", "UIMLBModeule_Guide",
        "UISuperLottoModeule_Guide", "UISuperPickModeule_Guide", "UISuper5BallModeule_Guide",
        PlayerPrefsKeyDefine.OnePushchaseFirstTimeEntryKey, PlayerPrefsKeyDefine.OnePushchaseFirstTime_VoucherEntryKey,
        PlayerPrefsKeyDefine.OnePushchaseShowBetTipKey,
    ];

    /// <summary>
    /// Understands "member", for an account in place of a guest, "tutorials", for a new player who has those of the games before him, and
    /// "outside", for a script that signs in by itself.
    /// </summary>
    public static void Settle(Stage stage, Hands hands, string[] words)
    {
        if (words.Except(["member", "tutorials", "outside"]).Any())
            throw new Fault("Say: settled [member] [tutorials] [outside]");
        stage.Control(["settled", "on"]);
        PlayerPrefsManager.SetBool(UIHomeModule_Guide.UIHomeModuleGuideKey, false);
        PlayerPrefsManager.SetBool(PlayerPrefsKeyDefine.StoreFirstTimeEntryKey, words.Contains("tutorials"));
        foreach (var tutorial in GameTutorials)
            PlayerPrefsManager.SetBool(tutorial, words.Contains("tutorials"));
        if (words.Contains("outside"))
            return;

        hands.Hold("onConfirm", 0);
        if (words.Contains("member"))
            stage.ControlPhone(["yes"]);
        hands.Hold(words.Contains("member") ? "GoogleLogin" : "onVisitor", 0);
        stage.Get("UIHomePage");
        SetOwn(PlayerPrefsKeyDefine.TaskNoviceGuideKey, words.Contains("tutorials"));
        PlayerPrefsManager.SetInt(PlayerPrefsKeyDefine.SubscribeDay, DateTime_Ex.Now.Day);
        SetOwn(PlayerPrefsKeyDefine.IsNewUserState, words.Contains("tutorials"));
        stage.Frames(1);
    }

    private static void SetOwn(string key, bool value) => PlayerPrefsManager.SetBool(string.Format(null, key, OauthDataMgr.Uid), value);
}
