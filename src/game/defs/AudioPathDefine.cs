/*
 * Holds compile-time strings only, so nothing runs here and no state is kept; whoever uses a
 * constant gets the text itself built into its code. Each path has three parts, Audio, a folder
 * and a sound, joined by forward slashes and without a file extension.
 */
namespace Corvane;

/// <summary>The paths of all sounds: music of the pages and effects of the games.</summary>
public static class AudioPathDefine
{
    public const string CommonCountDownPath = "Audio/Common/Countdown";
    public const string CommonGlobalBGPath = "Audio/Common/GlobalBG";
    public const string CommonPlaceOrderPath = "Audio/Common/PlaceOrder";
    /// <summary>
    /// The folder says VirtualCup but the sound begins with Cub_, here and in the next two paths,
    /// so the text can't be worked out from the constant.
    /// </summary>
    public const string VirtualCupBgPath = "Audio/VirtualCup/Cub_BGM";
    public const string VirtualCupBeginPath = "Audio/VirtualCup/Cub_Begin";
    public const string VirtualCupOverPath = "Audio/VirtualCup/Cub_Over";
    public const string MatchGoalPath = "Audio/Match/goal";
    public const string MatchStartOrEndPath = "Audio/Match/gameStartOrEnd";
    public const string MatchSobPath = "Audio/Match/sobSound";
    public const string MatchKickOffPath = "Audio/Match/gameKickOff";
    /// <summary>
    /// Roulete has one t in the folder as well as in the constants.
    /// </summary>
    public const string RouleteWheelEndPath = "Audio/Roulete/wheelEnd";
    public const string RouleteWheelHighspeedPath = "Audio/Roulete/wheelHighspeed";
    public const string RouleteWheelStartPath = "Audio/Roulete/wheelStart";
    public const string SlotPaylinePath = "Audio/SlotMachine/slotPayline";
    public const string SlotSpinPath = "Audio/SlotMachine/slotSpin";
    public const string SlotButtonPath = "Audio/SlotMachine/slotButton";
    public const string SlotBigWinPath = "Audio/SlotMachine/slotBigWin";
    public const string SlotWinPath = "Audio/SlotMachine/slotWin";
    public const string SlotMachineBGPath = "Audio/SlotMachine/slotMachineBG";
    public const string SicboShakePath = "Audio/Sicbo/shake";
    public const string SicbobgPath = "Audio/Sicbo/bg";
    public const string SicboPlaceorderPath = "Audio/Sicbo/placeorder";
    public const string SicboStartplaceorderPath = "Audio/Sicbo/startplaceorder";
    public const string SicboStopplaceorderPath = "Audio/Sicbo/stopplaceorder";
}
