namespace Qel.Protocol;

/// <summary>A message in the inbox.</summary>
public class MessageDetailModel
{
    public long id { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }
    public UserMsgStatus status { get; set; }
    public string? content { get; set; }
    public string? img { get; set; }
    public int prizeItemId { get; set; } // a BusiType; 0 = no prize
    public int prizeItemNum { get; set; }
    public int hasPrize { get; set; } // 1 = yes
    public long receiveTime { get; set; } // 0 = the prize waits
    public long createdAt { get; set; }
    public ClickType clickType { get; set; }
    public string? clickValue { get; set; }
}
