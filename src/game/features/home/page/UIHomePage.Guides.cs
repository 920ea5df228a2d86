using System.Collections;
using Corvane;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The first tutorial, and the hints at games that have just opened.</summary>
public partial class UIHomePage
{
    /// <summary>Looks for a game that has just opened.</summary>
    private SuperCoroutine? mLoopShowUnlockMask;

    /// <summary>The first step, with the flag for guests only.</summary>
    public IEnumerator ShowGuideStep1(bool isCheckVisitor)
    {
        yield break;
    }

    public IEnumerator IsShowUnlockMask()
    {
        yield break;
    }

    /// <summary>Brings a card into view and shows what waits behind it.</summary>
    public void ShowUnlockingGuide(SceneObject pos, string tips, GameTipModel gameModel, int index) { }

    public IEnumerator DelayShowTopGameUnLockGuide(string tips, GameTipModel gameModel, int index)
    {
        yield break;
    }

    /// <summary>Tells how a locked game opens.</summary>
    private void OnResponseGameLockInfo(int messageId, GameLockInfoResponse? infor, string gameId) { }
}
