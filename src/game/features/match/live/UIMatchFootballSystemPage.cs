using System.Numerics;
using static Qel.Protocol.FootballBallPositionZoneType;
using static Qel.Protocol.MatchCase;

namespace Qel.Brenlo;

/// <summary>
/// The live pitch. It shows one event at a time, as a tip, a marker where it happens, or a ball that wanders with the attack; each event
/// replaces the last. The home team plays from left to right. Most elements are there twice, named after their side.
/// </summary>
public partial class UIMatchFootballSystemPage : UIBaseWidget
{
    /// <summary>What the away team's codes lie above those of the home team.</summary>
    private const int S_AwayCodes = AT2 - AT1;

    /// <summary>Between a marker's label and the edge of the screen.</summary>
    private const float S_LabelMargin = 8;

    private static readonly Color homeTipsColor = ColorExpand.HtmToColor("#00A3FF");
    private static readonly Color awayTipsColor = ColorExpand.HtmToColor("#FF8100");
    private static readonly Vector2 S_GoalEffectPosition = new(0, -212);

    /// <summary>The periods, in the order of the codes of their kick-offs.</summary>
    private static readonly string[] S_KickOffs = ["@Start_RT1", "@Start_RT2", "@Start_OT1", "@Start_OT2", "@Start_PEN"];

    [Element] private SceneObject m_Markers = null!;
    [Element] private SceneObject m_Tips = null!;
    [Element] private UIPitchPlayers m_Players = null!;

    private MatchPrimaryCase caseData = new();
    private SceneObject? mGoalAnimationObj;

    /// <summary>The side of the current event, as it stands in the names of elements.</summary>
    private string Side => IsHome ? "Home" : "Away";

    private bool IsHome => caseData.caseType < AT2;

    private string currentTime => $"{caseData.caseMinutes}'";

    private FootballBallPositionZoneType? Zone => caseData.detail?.ballPosition?.zoneType;

    /// <summary>Shows an event; one that it has no picture for changes nothing.</summary>
    public void UpdateMatchStatusByCase(MatchPrimaryCase curCaseData)
    {
        caseData = curCaseData;
        if (curCaseData.caseType < AT1)
            ShowStageCase(curCaseData.caseType);
        else
            ShowTeamCase(IsHome ? curCaseData.caseType : curCaseData.caseType - S_AwayCodes);
    }

    /// <summary>Names the period that is being played.</summary>
    public void ShowNoneMatchEventStatus()
    {
        var key = MatchTradeDataMgr.mCurMatchStage switch
        {
            MatchStage.RegularTimeFirstHalf => "@firstHalf",
            MatchStage.RegularTimeSecondHalf => "@secondHalf",
            MatchStage.OverTimeFirstHalf => "@extraTimefirstHalf",
            MatchStage.OverTimeSecondHalf => "@extraTimesecondHalf",
            MatchStage.PenaltyShootout => "@penaltyShootout",
            _ => null,
        };
        if (key is not null)
            ShowSingleTips(Say(key));
    }

    /// <summary>Clears the pitch of every tip, marker, bar, ball and effect.</summary>
    public void ResetDisplayInfo()
    {
        ResetAnimations();
        ResetShowingTips();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        ResetData();
        m_Players.LineUp(seconds: 0);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        ResetData();
        ResetDisplayInfo();
    }

    private static void PlayWhistleAudio() => AudioManager.S_Instance.PlayNormalAudioSync(AudioPathDefine.MatchStartOrEndPath, 0.5f);

    private static void PlayGameKickOffAudio() => AudioManager.S_Instance.PlayNormalAudioSync(AudioPathDefine.MatchKickOffPath, 0.5f);

    private static void PlaySobAudio() => AudioManager.S_Instance.PlayNormalAudioSync(AudioPathDefine.MatchSobPath, 0.5f);

    private static string SideText(bool isHome) => Say(isHome ? "@home" : "@away");

    /// <summary>Whistles, kick-offs and the clock. Their texts have the names of their codes.</summary>
    private void ShowStageCase(MatchCase code)
    {
        switch (code)
        {
            case Start_RT1 or Start_RT2 or Start_OT1 or Start_OT2 or Start_PEN or StartOT:
                ShowSingleTips(Say($"@{code}"));
                PlayWhistleAudio();
                break;
            case Stop_RT1 or Stop_RT2 or Stop_OT1 or Stop_OT2 or Stop_PEN or StopGame or StopOvertime or GameSuspended:
                HandleStopGame(Say($"@{code}"));
                break;
            case >= Start_RT1_Team_1 and <= Start_PEN_Team_2:
                var (period, team) = Math.DivRem(code - Start_RT1_Team_1, 2);
                ShowSingleTips($"{Say(S_KickOffs[period])} {SideText(team == 0)} {Say("@kickOf")}");
                PlayGameKickOffAudio();
                break;
            case ExtraTime or StartGameClock or StopGameClock:
                ShowSingleTips(Say($"@{code}"));
                break;
        }
    }

    /// <summary>An event of a team, by the home team's code for it.</summary>
    private void ShowTeamCase(MatchCase kind)
    {
        switch (kind)
        {
            case AT1: SetMatchState(IsHome ? MatchStatusType.HomeAT : MatchStatusType.AwayAT); break;
            case DAT1 or DANGER1: SetMatchState(IsHome ? MatchStatusType.HomeDAT : MatchStatusType.AwayDAT); break;
            case SAFE1: SetMatchState(IsHome ? MatchStatusType.HomeSAFE : MatchStatusType.AwaySAFE); break;
            case GOAL1: HandleGoal(); break;
            case CR1: HandleCornerKick(); break;
            case FK1: HandleFreeKick(); break;
            case PEN1: HandlePenalty(); break;
            case DFK1: HandleDangerousFreeKick(); break;
            case RC1: HandleRedCard(); break;
            case YC1: HandleYellowCard(); break;
            case YRC1: HandleYCRC(); break;
            case O1: HandleOffside(); break;
            case GK1: HandleGoalKick(); break;
            case TI1: HandleThrowIn(); break;
            case SUB1: HandleSubstitution(); break;
            case SHG1: HandleShot("@SHG"); break;
            case SHW1: HandleShot("@SHW"); break;
            case SHB1: HandleSHB(); break;
            case F1: ShowTipsInCenter(SayOfSide("@foul")); break;
            case KO1: HandleKickOff(); break;
            case CGOAL1: HandleCancelGoal(); break;
            case CYC_RC1: ShowTipsInCenter(SayOfSide("@cancel2Y1R"), cancelTips: true); break;
            case CRC1: ShowTipsInCenter(SayOfSide("@cancelRC"), cancelTips: true); break;
            case CYC1: ShowTipsInCenter(SayOfSide("@cancelYC"), cancelTips: true); break;
            case CPEN1: ShowTipsInCenter(SayOfSide("@cancelPEN"), cancelTips: true); break;
            case CCR1: ShowTipsInCenter(SayOfSide("@cancelCR"), cancelTips: true); break;
        }
    }

    private string SayOfSide(string key, string between = "\n") => SideText(IsHome) + between + Say(key);

    private void HandleDangerousFreeKick() => ShowMarker("DangerFreeKick", "DFK", Say("@dangerousFreeKick"));

    // Cards are shown where the ball was at the foul.
    private void HandleRedCard() => ShowMarker("RC", "RC", Say("@redCard"), ballPosition);

    private void HandleYellowCard() => ShowMarker("YC", "YC", Say("@yellowCard"), ballPosition);

    private void HandleYCRC() => ShowMarker("YC_RC", "YCRC", Say("@2y1r"), ballPosition);

    private void HandleOffside() => ShowMarker("Offside", "Offside", Say("@offside"));

    private void HandleGoalKick() => ShowMarker("GoalKick", "GK", Say("@goalKick"));

    private void HandleThrowIn() => ShowMarker(IsHome ? "ThrowIn1" : "ThrowIn2", IsHome ? "ThrowIn1" : "ThrowIn2", Say("@throwIn"));

    private void HandleSubstitution() => ShowMarker("Substitute", "Sub", Say("@substitution"), time: "Substitute");

    private void HandleStopGame(string text)
    {
        canBallMoving = false;
        ShowSingleTips(text);
        PlayWhistleAudio();
        ballPosition = UIPitchPlayers.CentreSpot;
        m_Players.LineUp(seconds: 3);
    }

    private void HandleGoal()
    {
        StopPlay();
        AudioManager.S_Instance.PlayNormalAudioSync(AudioPathDefine.MatchGoalPath, 1);
        var effect = IsHome ? EffectDefine.Effect_UIMatchHomeGoalPath : EffectDefine.Effect_UIMatchAwayGoalPath;
        mGoalAnimationObj = ResourcesManagerUtility.InstantiateAssetSync(effect, transform);
        mGoalAnimationObj?.Rect.Position = S_GoalEffectPosition;
        m_Players.Celebrate(IsHome);
    }

    private void HandleCancelGoal()
    {
        ShowTipsInCenter(SayOfSide("@cancelGoal", " "), cancelTips: true);
        m_Players.LineUp(seconds: 4);
    }

    private void HandleKickOff()
    {
        ShowTipsInCenter(SayOfSide("@kickOf"));
        ballPosition = UIPitchPlayers.CentreSpot;
        m_Players.LineUp(seconds: 2.5f);
    }

    private void HandleShot(string key)
    {
        ShowTipsInCenter(SayOfSide(key));
        PlaySobAudio();
    }

    /// <summary>A blocked shot flies out behind the goal.</summary>
    private void HandleSHB()
    {
        HandleShot("@SHB");
        SetMovingBall(IsHome, new Vector2(IsHome ? 356 : -356, -110), 0.5f);
    }

    /// <summary>Without a place it stays a tip.</summary>
    private void HandleCornerKick()
    {
        ShowTipsInCenter(SayOfSide("@cornerKick"));
        if (Zone is not { } zone)
            return;

        var name = $"{Side}CornerKick{(IsHome && zone == BallPosition_Zone_CR_L ? 2 : 1)}";
        ResetDisplayInfo();
        GetComponentByName<Text>(name + "Time").Value = currentTime;
        Gather(GetGameObjectByName(name));
    }

    /// <summary>Without a place only the ball goes. The glow points to the goal from both wings.</summary>
    private void HandleFreeKick()
    {
        canBallMoving = false;
        HideAllMovingBalls();
        if (Zone is not { } zone)
            return;

        var place = IsHome ? new Vector2(124, -64) : new Vector2(-62, -64);
        if (zone < BallPosition_Zone_CR_L)
        {
            place = PlaceOf(Side + $"{zone}".Split('_')[^1]);
            GetGameObjectByName($"glow{Side}FK").Rect.Angle = zone switch
            {
                BallPosition_Zone_FK3L => -53,
                BallPosition_Zone_FK3R => 30,
                _ => 0,
            };
        }

        ShowMarker("FreeKick", "FK", Say("@freeKick"), place);
    }

    private void HandlePenalty()
    {
        GetGameObjectByName($"glow{Side}FK").Rect.Angle = 0;
        ShowMarker("FreeKick", "FK", SayOfSide("@penalty", " "), PlaceOf($"{Side}PenaltyPoint"));
    }

    /// <summary>Shows the side's marker of a kind, where the template has it unless a place is given.</summary>
    private void ShowMarker(string kind, string shortKind, string currentCase, Vector2? place = null, string? time = null)
    {
        StopPlay();
        var marker = GetGameObjectByName(Side + kind);
        marker.Rect.Position = place ?? marker.Rect.Position;
        GetComponentByName<Text>($"TimeOf{Side}{time ?? shortKind}").Value = currentTime;
        GetComponentByName<Text>($"{Side}{shortKind}Text").Value = currentCase;
        Gather(marker);
        if (place is { } spot)
            KeepInSight(marker.Find("Label")!.Rect, spot.X);
    }

    /// <summary>The label of a marker near the edge makes way to the middle.</summary>
    private void KeepInSight(LayoutRect label, float x)
    {
        var reach = (rectTransform!.Size.X - label.Size.X) / 2 - S_LabelMargin;
        label.Position = label.Position with { X = Math.Clamp(x, -reach, reach) - x };
    }

    /// <summary>Play goes on from a marker, so the players come to it.</summary>
    private void Gather(SceneObject marker)
    {
        marker.Active = true;
        ballPosition = marker.Rect.Position;
        m_Players.Follow(ballPosition, IsHome);
    }

    private void ShowSingleTips(string text)
    {
        ResetDisplayInfo();
        GetGameObjectByName("StaticTips").Active = true;
        GetComponentByName<Text>("StaticTipsText").Value = text;
    }

    /// <summary>A tip with the minute, in the colour of the side.</summary>
    private void ShowTipsInCenter(string text, bool cancelTips = false)
    {
        StopPlay();
        var cancel = cancelTips ? "Cancel" : "";
        GetGameObjectByName($"StaticTipsWithTime{cancel}").Active = true;
        GetComponentByName<Image>(cancelTips ? "TipsImageC" : "TipsImage").Color = IsHome ? homeTipsColor : awayTipsColor;
        GetComponentByName<Text>($"TimeOfStaticTips{cancel}").Value = currentTime;
        GetComponentByName<Text>($"StaticTipsWithTime{cancel}Text").Value = text;
    }

    private void ResetShowingTips()
    {
        foreach (var tip in m_Tips.Children)
            tip.Active = false;
    }

    private void ResetAnimations()
    {
        foreach (var marker in m_Markers.Children)
            marker.Active = false;
        ResourcesManagerUtility.Destroy(mGoalAnimationObj.OrNull());
        mGoalAnimationObj = null;
        HideAllMovingBalls();
    }

    private void StopPlay()
    {
        canBallMoving = false;
        ResetDisplayInfo();
    }

    private Vector2 PlaceOf(string name) => GetGameObjectByName(name).Rect.Position;
}
