/*
 * Collects a message, an address and photos, and sends them together through
 * FeedbackModuleManager. Photos and the server's answer both arrive as messages:
 * ResponseFeedbackUploadPhoto adds an item, and ResponseSendFeedback closes the window or shows
 * the error. The list of items decides the limit and the bytes that are sent, so adding and
 * removing must keep the list, the scene and the upload button in step.
 */
namespace Qel.Brenlo;

/// <summary>Sends a message with up to three photos to those who run the game.</summary>
public class UIFeedbackPopWindow : UIBasePopWindowTweenEffect
{
    private const int S_MostPhotos = 3;

    private readonly List<UIFeedbackPictureItem> mAllUIFeedbackPictureItems = [];

    [Element] private Button m_onCloseContactUs = null!;
    [Element] private Button m_onSendSuggestions = null!;
    [Element] private Button m_UploadPhotoBtn = null!;
    [Element] private InputField m_contactUsInputField = null!;
    [Element] private InputField m_emailInputField = null!;
    [Element] private SceneObject m_UploadShowPicturePanel = null!;

    private bool HasRoom => mAllUIFeedbackPictureItems.Count < S_MostPhotos;

    /// <summary>Opens it over the current page.</summary>
    public static void Open() => UIPageManager.ShowPopWindow<UIFeedbackPopWindow>();

    protected override void RegisterButtonEvent()
    {
        m_onCloseContactUs.ClickedAfterDraw(AdvertHomeLocation.FeedBackClose, () => HidePopWindow());
        m_onSendSuggestions.ClickedWhileOpen(this, OnSendClick);
        m_UploadPhotoBtn.Clicked += static () => APPFunctionJumpManager.S_Instance.OpenPhonePhoto(isAvatar: false);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<byte[]>(UIEventUsage.ResponseFeedbackUploadPhoto, OnResponseFeedbackUploadPhoto);
        Listen<ResponseEmpty?, HttpErrorResponse?>(UIEventUsage.ResponseSendFeedback, OnResponseSendFeedback);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_UploadPhotoBtn.Object.Active = true;
        m_contactUsInputField.Value = "";
        m_emailInputField.Value = "";
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // RemovePhoto takes items out of the list, so this walks a copy; List.ForEach throws when
        // its own list changes under it.
        mAllUIFeedbackPictureItems.ToList().ForEach(RemovePhoto);
    }

    private void OnResponseFeedbackUploadPhoto(int messageId, byte[] photo)
    {
        // The picker may have been opened more than once.
        if (!HasRoom)
        {
            Tell("@MaxNumberPictures");
            return;
        }
        var picture = ResourcesManagerUtility.InstantiateAssetSync(PathDefine.UIFeedbackPictureItemPath, m_UploadShowPicturePanel);
        // If no item can be made, this ends before the list changes, so the photo neither counts
        // towards the limit nor gets sent.
        if (picture?.GetOrAdd<UIFeedbackPictureItem>() is not { } item)
            return;
        item.ShowItemView(photo, RemovePhoto);
        mAllUIFeedbackPictureItems.Add(item);
        // After the third photo 3 < 3 is false and the button disappears; RemovePhoto brings it
        // back.
        m_UploadPhotoBtn.Object.Active = HasRoom;
    }

    private void RemovePhoto(UIFeedbackPictureItem item)
    {
        mAllUIFeedbackPictureItems.Remove(item);
        item.Object.Destroy();
        m_UploadPhotoBtn.Object.Active = true;
    }

    private void OnSendClick()
    {
        var email = m_emailInputField.Value;
        // An empty address is tested first because isEmailAddress would reject it too, and the
        // player would get the tip for a malformed one.
        if (email.Length == 0)
            Tell("@emailEmpty", m_emailInputField);
        else if (!SettingDataMgr.isEmailAddress(email))
            Tell("@emailWrong1", m_emailInputField);
        else
            FeedbackModuleManager.RequestSendFeedback(m_contactUsInputField.Value, email,
                mAllUIFeedbackPictureItems.ConvertAll(static item => item.mData));
    }

    private void OnResponseSendFeedback(int messageId, ResponseEmpty? response, HttpErrorResponse? error)
    {
        // After an error the window stays open with its text and photos, so the player can send
        // them again.
        Tell(error is null ? "@sendEmailSuccess" : error.message);
        if (error is null)
            HidePopWindow();
    }
}
