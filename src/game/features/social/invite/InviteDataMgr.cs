namespace Qel.Brenlo;

/// <summary>The player's invited friends and what they have earned him.</summary>
public sealed class InviteDataMgr : Single<InviteDataMgr>
{
    public InviteDataMgr() => PlayerEnd.Resets(this);

    /// <summary>The friends of all pages fetched so far.</summary>
    public InviteResponse? mInviteFriendInfor { get; private set; }

    public InviteTipResponse? mInviteTipResponse { get; private set; }

    /// <summary>The earnings of all pages fetched so far.</summary>
    public MyInviteResponse? mMyInviteResponse { get; private set; }

    /// <summary>Page 0 replaces what is held; a later one brings new totals and more rows. A failure leaves them as they are.</summary>
    public void SaveMyInviteInfor(MyInviteResponse? response, int page)
    {
        if (response is null)
            return;
        if (page == 0)
            mMyInviteResponse = response;
        else if (mMyInviteResponse is { } held)
        {
            held.totalMoney = response.totalMoney;
            held.inwayMoney = response.inwayMoney;
            held.count = response.count;
            held.invitedMoney = response.invitedMoney;
            held.moneyRecords.AddRange(response.moneyRecords);
        }
    }

    /// <summary>The same for the friends.</summary>
    public void SaveInviteInfo(int pageIndex, ResponseModelOfInviteResponseModel? response, HttpErrorResponse? errorResponse)
    {
        if (response is not null && pageIndex == 0)
            mInviteFriendInfor = response.data;
        else if (response?.data is { } more && mInviteFriendInfor is { } held)
        {
            held.count = more.count;
            held.coin = more.coin;
            held.money = more.money;
            held.list.AddRange(more.list);
        }
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInvite, response?.data, errorResponse);
    }

    public void SaveInviteTipsInfo(InviteTipResponse? data)
    {
        mInviteTipResponse = data;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseInviteTips, data);
    }
}
