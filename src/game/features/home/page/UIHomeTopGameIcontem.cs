/*
 * Fills one banner with its picture, texts and lock, and enters its game on a click.
 * ShowProductIcon stores the model, page and index that OnCheckGameLockInfo and OnPlayClick use
 * later, so it has to run before they can do anything useful.
 */
namespace Qel.Brenlo;

/// <summary>A banner of the carousel: a game, or only a picture.</summary>
public class UIHomeTopGameIcontem : UISimpleCarouselLayoutItem
{
    [Element("Icon")] private NetImage m_NetImgIcon = null!;
    [Element("Icon/PlayBtn")] private Button m_PlayBtn = null!;
    [Element("Icon")] private Button m_IconBtn = null!;
    [Element("Icon/TreasureTitleText")] private Text m_TreasureTitleText = null!;
    [Element("Icon/TreasureSubtitleText")] private Text m_TreasureSubtitleText = null!;
    [Element("Icon/Lock")] private SceneObject m_Lock = null!;

    private GameTipModel? mModelData;
    private UIHomePage? mHomePage;
    private int mIndex;

    public void ShowProductIcon(string? imgUrl, GameTipModel model, UIHomePage homePage, int index)
    {
        mModelData = model;
        mHomePage = homePage;
        mIndex = index;
        // Without a game both texts are emptied, so nothing of an earlier model stays when the
        // item is filled again.
        var isGame = model.gameId != GameId.None;
        m_TreasureTitleText.Value = isGame ? model.name ?? "" : "";
        m_TreasureSubtitleText.Value = isGame ? model.tips ?? "" : "";
        m_PlayBtn.Object.Active = false; // switched on again, it speaks the language of the moment
        m_PlayBtn.Object.Active = isGame;
        m_Lock.Active = CommonDataMgr.CheckGameEntryIsLock(model);
        UIGameTile.ShowPicture(m_NetImgIcon, imgUrl, model.gameId);
    }

    /// <summary>Points the player at the banner if a prize waits behind it.</summary>
    public void OnCheckGameLockInfo()
    {
        // Ends here too if no model has been shown yet, or if the prizes are null or empty.
        if (mHomePage is null || mModelData is not { } game || CommonDataMgr.CheckGameLock(game) is not { Length: > 0 } prizes)
            return;
        mHomePage.OnMenuItemClick(0);
        mHomePage.StartCoroutine(mHomePage.DelayShowTopGameUnLockGuide(prizes, game, mIndex));
    }

    protected override void InitView()
    {
        // The button fields are null until they are bound, so this comes before the handlers.
        ElementAttribute.Bind(this);
        m_PlayBtn.Clicked += OnPlayClick;
        // A banner without a game hides its play button, but its picture still passes the model
        // on.
        m_IconBtn.Clicked += OnPlayClick;
    }

    private void OnPlayClick() => APPFunctionJumpManager.S_Instance.GameEntry(mModelData);
}
