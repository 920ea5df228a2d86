namespace Qel.Protocol;

/// <summary>The answer to signing in and to the sign-in wheel.</summary>
public class SignResponseInfo
{
    public AccountMemberInfo? memberInfo { get; set; }
    public List<SignGiftInfo> gifts { get; set; } = [];
    public int itemIndex { get; set; } // the cell that the wheel stops at
    public LoginSignInfo? signInfo { get; set; }
    public string? ItemsPic { get; set; } // the wheel's picture and its number of cells
    public int ItemCount { get; set; }
    public int isDouble { get; set; } // 1 when a video can double the reward; that request names recordId
    public int recordId { get; set; }
}
