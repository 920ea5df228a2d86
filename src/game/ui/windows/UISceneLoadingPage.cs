using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Changes the scene and shows how far that is.</summary>
public class UISceneLoadingPage : UIBasePopWindow
{
    [Element] private Image m_ProgressBar = null!;
    [Element] private Text m_ProgressText = null!;
    [Element] private Text m_TipText = null!;

    private Action<UISceneLoadingPage>? mOnCompleteAct;

    /// <summary>Calls back once the scene is there. The progress always fills the whole bar.</summary>
    public void ShowLoadingProcressAsync(string sceneName, Action<UISceneLoadingPage>? onCompleteAct, float sceneLoadWidget)
    {
        mOnCompleteAct = onCompleteAct;
        AppSceneManager.LoadSceneAsync(sceneName, ShowProcress, OnCompletLoadingCallback, 1, LoadSceneMode.Single);
    }

    public void ShowProcress(float procress)
    {
        m_ProgressBar.FillAmount = procress;
        m_ProgressText.Value = string.Format(CultureInfo.InvariantCulture, "{0:N2}%", Math.Min(procress * 100, 100));
        m_TipText.Value = "Loading .....";
    }

    public void SetLoadingProgress(float progress, bool isComplete) => ShowProcress(progress);

    private void OnCompletLoadingCallback() => mOnCompleteAct?.Invoke(this);
}
