namespace Qel.Brenlo;

/// <summary>How the lines of the barrage are worded.</summary>
public static class UIOnePushChaseBarrageItem
{
    private const float VipBadgeWidth = 71;

    /// <summary>The whole line.</summary>
    public static string GetMessageContent(TreasureBarrageItemModel line) => GetMessageMessageDescription(line) + line.tip;

    /// <summary>The name, with blanks before it where the badge of a VIP lies.</summary>
    private static string GetMessageMessageDescription(TreasureBarrageItemModel line) =>
        line.userIdentity == UserIdentity.Vip && ResourcesManagerUtility.LoadFontAssetSync(FontDefine.Font_RegularPath) is { } font
            ? QelCommon.GetTextStringOfLength(font, 24, VipBadgeWidth) + GetMessagePlayerName(line)
            : GetMessagePlayerName(line);

    private static string GetMessagePlayerName(TreasureBarrageItemModel line) => $"<color={ColorOf(line)}>{line.username}:</color>";

    private static string ColorOf(TreasureBarrageItemModel line) =>
        line.type == TreasureBarrageItemType.BigWin ? "#ffffff"
        : line.userIdentity == UserIdentity.General ? "#e4780cFF"
        : "#e76ec5FF";
}
