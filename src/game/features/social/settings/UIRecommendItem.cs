namespace Qel.Brenlo;

/// <summary>A recommended app.</summary>
public class UIRecommendItem : EnhancedScrollerCellView
{
    [Element] private Image m_Icon = null!;
    [Element] private Text m_NameText = null!;
    [Element] private Text m_DescriptionText = null!;
    [Element] private Button m_InstallationButton = null!;

    private RecommendInfoModel? mRecommendInfoModel;
    private Action<object, string?>? mClickCallback;

    /// <summary>The callback gets the row and the app's address when the player wants to install it.</summary>
    public void InitailedRecommandItem(RecommendInfoModel recommend, Action<object, string?> clickCallback)
    {
        mRecommendInfoModel = recommend;
        mClickCallback = clickCallback;
        m_NameText.Value = recommend.title ?? "";
        m_DescriptionText.Value = recommend.description ?? "";
        // The row may have shown another app, and this one's icon may never come.
        m_Icon.ShowSprite(SpritePathDefine.DefaultNetDownloadSpritePath);
        RealtimeImageDownloadHelper.DownloadTexturePro(recommend.appIcon, (isSuccess, url, _, picture) =>
        {
            if (isSuccess && this.Alive() && url == mRecommendInfoModel.appIcon)
                m_Icon.Sprite = picture as Sprite;
        });
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_InstallationButton.Clicked += OnInstallationClick;
    }

    private void OnInstallationClick() => mClickCallback?.Invoke(this, mRecommendInfoModel?.url);
}
