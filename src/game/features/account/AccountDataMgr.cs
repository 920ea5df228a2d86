using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The answers of the account service.</summary>
public static class AccountDataMgr
{
    public static WalletResponse? walletResponseInfo { get; set; }
}
