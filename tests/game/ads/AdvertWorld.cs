using Game.Tests.Account;

namespace Game.Tests.Ads;

/// <summary>A guest at home, on a phone whose one advert network answers when the test says so.</summary>
public abstract class AdvertWorld : LoginWorld
{
    protected AdvertWorld()
    {
        Answers["IsOpenRewardAd"] = true;
        Answers["IsInitialedRewardAd"] = true;
        Answers["IsRewardAdInValidate"] = false;
        Server.Controls.Run("settled", "on");
        Begin();
        Tap("onConfirm");
        Tap("onVisitor");
        Pass(1);
    }

    protected static AdvertDataMgr Store => AdvertDataMgr.S_Instance;

    /// <summary>How often the phone was asked for something.</summary>
    protected int Asked(string method) => Calls.Count(call => call.StartsWith(method + '(', StringComparison.Ordinal));

    /// <summary>The network tells the app things, and the app has time to act on them.</summary>
    protected void Say(params string[] messages)
    {
        foreach (var message in messages)
            DeviceMessages.Send(message, "4");
        Pass(1.2);
    }
}
