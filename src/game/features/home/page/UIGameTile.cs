using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// What the cards of games share: picture, lock, the way into the game, and the hint at a prize for a game that has just opened.
/// </summary>
public abstract class UIGameTile : Component
{
    private Button m_btnGameEntry = null!;

    [Element("Lock")] private SceneObject m_goLock = null!;

    private GameTipModel? m_gameItemModel;
    private UIHomePage? m_homePage;

    protected NetImage m_IconImage { get; private set; } = null!;

    /// <summary>Points the player at the card if a prize waits behind it; false when none does.</summary>
    public bool OnCheckGameLockInfo(int index)
    {
        if (m_gameItemModel is not { } game || CommonDataMgr.CheckGameLock(game) is not { Length: > 0 } prizes)
            return false;
        ApplicationManager.LogDebug("name:{0}", Name);
        m_homePage?.OnMenuItemClick(index);
        m_homePage?.ShowUnlockingGuide(Object, prizes, game, index);
        return true;
    }

    /// <summary>Shows the picture at the address, or else the game's own.</summary>
    internal static void ShowPicture(NetImage image, string? url, GameId game)
    {
        var own = string.Format(CultureInfo.InvariantCulture, SpritePathDefine.UIHomepage_GameIconPath, (int)game);
        if (string.IsNullOrWhiteSpace(url))
            image.SetSprteFromResourcesUri(own);
        else
            image.SetSpriteFromUrl(url, null, true, SpritePathDefine.DefaultNetDownloadSpritePath);
    }

    /// <summary>The name in its own colour.</summary>
    protected static string Coloured(GameTipModel game) =>
        string.IsNullOrEmpty(game.nameColor) ? game.name ?? "" : $"<color={game.nameColor}>{game.name}</color>";

    protected void Show(GameTipModel model, UIHomePage? homePage)
    {
        m_gameItemModel = model;
        m_homePage = homePage;
        Object.Name = model.name ?? "";
        m_goLock.Active = CommonDataMgr.CheckGameEntryIsLock(model);
        ShowIcon(model);
    }

    protected virtual void ShowIcon(GameTipModel model) => ShowPicture(m_IconImage, model.icon, model.gameId);

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_IconImage = Object.Get<NetImage>()!;
        m_btnGameEntry = Object.Get<Button>()!;
        m_btnGameEntry.Clicked += OnGameButtonClick;
    }

    protected void OnGameButtonClick() => APPFunctionJumpManager.S_Instance.GameEntry(m_gameItemModel);
}
