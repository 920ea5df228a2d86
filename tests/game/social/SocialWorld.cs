using Game.Tests.Account;

namespace Game.Tests.Social;

/// <summary>A guest at home in the whole app, with nothing that opens by itself.</summary>
public abstract class SocialWorld : LoginWorld
{
    protected void Start()
    {
        NoticeDataMgr.S_Instance.DisposeInstance();
        Server.Controls.Run("settled", "on");
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        Pass(1);
    }
}
