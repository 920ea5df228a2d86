using Corvane;

namespace Qel.Brenlo;

/// <summary>Walks a new player once through a bet, on sample matches.</summary>
public sealed class UIMatchModule_Guide
{
    public const string UIMatchModuleGuideKey = "UIMatchModeule_Guide";

    public static bool CheckIfNeedShowGuide() => OauthDataMgr.CheckIfNewUser() && PlayerPrefsManager.Getbool(UIMatchModuleGuideKey, true);

    public static bool IsCompleteGuide() => !CheckIfNeedShowGuide();
}
