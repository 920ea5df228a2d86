/*
 * Lists the exchange records that ExchangeDataMgr holds; the list reads them through a function,
 * not from a copy of its own. Opening the popup redraws what is already held and hands FillFrom a
 * request for the first page. The answer then sets the empty notice from its count and reloads the
 * list.
 */
namespace Qel.Brenlo;

/// <summary>The goods that the player has redeemed last.</summary>
public class UIMyRedeemListPopup : UIBasePopWindowTweenEffect
{
    [Element] private RecyclingList m_LoopVerticalScrollRect = null!;
    [Element] private SceneObject m_panelHaveNoDataUnSettled = null!;
    [Element] private Button m_onClose = null!;

    protected override void GetUIComponentReference() =>
        m_LoopVerticalScrollRect.Show<UIMyRedeemContent, ExchangeRecordInfo>(PathDefine.UIExchangeRecordPagePath,
            static () => ExchangeDataMgr.exchangeRecordInfosList, static (row, record) => row.ShowItemView(record));

    protected override void RegisterButtonEvent() => m_onClose.Clicked += () => HidePopWindow();

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<ExchangeRecordInfo>>(UIEventUsage.ResponseGetExchangeRecord, (_, records) =>
        {
            m_panelHaveNoDataUnSettled.Active = records.Count == 0;
            // Keeps the position, as the player may already have scrolled through the records
            // shown on opening.
            m_LoopVerticalScrollRect.Reload(keepPosition: true);
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_LoopVerticalScrollRect.Reload();
        m_LoopVerticalScrollRect.Object.FillFrom(static () => ExchangeModuleManager.RequestExchangeRecord(Pager.pageItemCount, 0),
            static () => ExchangeDataMgr.exchangeRecordInfosList.Count > 0);
    }
}
