/*
 * Fills one row of the treasure list from a TreasureProjectResponse. ShowItemView writes the
 * record into the texts, the icon and the stamp, and keeps it in m_CurData. Both buttons are wired
 * once in OnCreated and read the issueId from that field only when tapped, so a row filled again
 * with another record opens the newer one.
 */
namespace Qel.Brenlo;

/// <summary>The player's part in one draw; a tap opens it.</summary>
public class UIAllSuperTreasureItem : EnhancedScrollerCellView
{
    [Element("NoNumber")] private Text m_txtNoNumber = null!;
    [Element("StateText")] private Text m_txtStateText = null!;
    [Element("Icon")] private NetImage m_imgIcon = null!;
    [Element("Name")] private Text m_txtName = null!;
    [Element("Participated")] private Text m_txtParticipated = null!;
    [Element("StateIcon")] private Image m_imgStateIcon = null!;
    [Element("WholeViewBtn")] private Button m_btnWholeViewBtn = null!;
    [Element("ViewBtn")] private Button m_btnViewBtn = null!;

    private TreasureProjectResponse m_CurData = new();

    public void ShowItemView(TreasureProjectResponse record)
    {
        m_CurData = record;
        m_txtNoNumber.Value = Say("@MyPrizesNo", record.issue);
        m_txtName.Value = QelCommon.TruncationText(m_txtName, record.title ?? "", 2, out _);
        m_txtParticipated.Value = Say("@SuperTreasurePlaced", record.buyNum);
        m_imgIcon.ShowPicture(record.goodsIcon, 120);
        // Done and Win are the drawn states, and for them the stamp takes the place of statusText:
        // Win gets the won stamp, Done the lost one. With another status the stamp is hidden and
        // the text shows.
        var isDrawn = record.status is ProjectStatus.Done or ProjectStatus.Win;
        m_txtStateText.Value = isDrawn ? "" : record.statusText ?? "";
        m_txtStateText.Color = ColorExpand.ColorFromRGB(record.status == ProjectStatus.Cancel ? 0xA693D0 : 0xDEC8FF);
        m_imgStateIcon.ShowStamp(isDrawn ? record.status == ProjectStatus.Win : null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnWholeViewBtn.Clicked += OnViewClick;
        m_btnViewBtn.Clicked += OnViewClick;
    }

    private void OnViewClick() => UIOnePushchasePage.ShowOnePushMainView(m_CurData.issueId, 0, false, false);
}
