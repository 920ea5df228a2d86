/*
 * Shows one photo at a fixed height and keeps its file bytes for sending. The window that creates
 * it hands over the bytes and a callback through ShowItemView; the button only calls back, and the
 * window does the removing.
 */
namespace Qel.Brenlo;

/// <summary>A photo that goes with feedback, with the button that takes it away.</summary>
public class UIFeedbackPictureItem : Component
{
    private const float S_Height = 80;

    [Element] private Button m_CloseBtn = null!;
    [Element] private Image m_ShowPicture = null!;

    private Action<UIFeedbackPictureItem>? mCloseCallback;

    /// <summary>The bytes of the photo's file.</summary>
    public byte[] mData { get; private set; } = [];

    public void ShowItemView(byte[] data, Action<UIFeedbackPictureItem> closeCallback)
    {
        mData = data;
        mCloseCallback = closeCallback;
        m_ShowPicture.Sprite = QelCommon.GetSprite(data);
        // The width keeps the photo's proportions: 400 by 200 gives 80 * 400 / 200 = 160. Without
        // a sprite the size stays as it was.
        if (m_ShowPicture.Sprite is { Size: var size })
            m_ShowPicture.Rect.SetSizeDataXY(S_Height * size.X / size.Y, S_Height);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_CloseBtn.Clicked += () => mCloseCallback?.Invoke(this);
    }

    protected override void OnDestroyed() => ResourcesManagerUtility.Destroy(m_ShowPicture.Sprite?.Texture);
}
