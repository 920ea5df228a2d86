using System.Collections;

namespace Corvane;

/// <summary>Changes the scene, with a progress that moves smoothly however fast the loading is.</summary>
public static class AppSceneManager
{
    /// <summary>Where the templates of scenes lie.</summary>
    private const string S_SceneDirectory = "Scenes/";

    /// <summary>The shown progress gained in a frame.</summary>
    private const float s_ProcressIncreaseStep = 0.05f;

    /// <summary>The share of a progress bar that loading the scene fills.</summary>
    private static float s_SceneLoadWidget = 0.5f;

    public static void LoadSceneAsync(string sceneName, Action<float>? progresssAct, Action? onCompleteAct,
        float sceneLoadWidget, LoadSceneMode loadSceneMode)
    {
        s_SceneLoadWidget = sceneLoadWidget;
        AsyncManager.StartCoroutineEx(Load(sceneName, progresssAct, onCompleteAct, loadSceneMode));
    }

    public static void LoadSceneSync(string sceneName, LoadSceneMode loadSceneMode) =>
        Show(sceneName, Assets.Load(S_SceneDirectory + sceneName), loadSceneMode);

    private static IEnumerator Load(string sceneName, Action<float>? progresssAct, Action? onCompleteAct, LoadSceneMode loadSceneMode)
    {
        var loading = Assets.LoadLater(S_SceneDirectory + sceneName);
        progresssAct?.Invoke(0);
        var shown = 0f;
        while (!loading.IsDone || shown < 1)
        {
            if (loading.IsDone || shown < 0.9f)
                shown = MathF.Round(shown + s_ProcressIncreaseStep, 2);
            progresssAct?.Invoke(shown * s_SceneLoadWidget);
            yield return AsyncManager.WaitFor_Null;
        }
        Show(sceneName, loading.Asset, loadSceneMode);
        progresssAct?.Invoke(s_SceneLoadWidget);
        onCompleteAct?.Invoke();
    }

    private static void Show(string sceneName, EngineObject? scene, LoadSceneMode loadSceneMode)
    {
        if (scene is SceneObject template)
            Scene.Change(template, loadSceneMode);
        else
            Debug.LogError($"There is no scene {sceneName}");
    }
}
