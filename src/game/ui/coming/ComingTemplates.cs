using Engine;

namespace Corvane.UI;

/// <summary>Gives the pages and windows whose features are being built one common template each, at their own paths.</summary>
internal sealed class ComingTemplates : IAssetSource
{
    private const string S_Pages = "Prefabs/UI/";

    private static readonly ComingTemplates S_Source = new();

    /// <summary>Called once at the start; more often does no harm.</summary>
    public static void Register()
    {
        if (!Assets.Sources.Contains(S_Source))
            Assets.Sources.Insert(0, S_Source);
    }

    public AssetFile? Open(string path)
    {
        if (!path.StartsWith(S_Pages, StringComparison.Ordinal))
            return null;
        var type = typeof(ComingTemplates).Assembly.GetType("Qel.Brenlo." + Path.GetFileName(path));
        var template = type?.BaseType == typeof(UIComingPage) ? "UIComingPage" : type?.BaseType == typeof(UIComingPopWindow) ? "UIComingPopWindow" : null;
        return template is null ? null : Assets.Open(S_Pages + "Common/" + template) is { } file ? file with { Path = path } : null;
    }
}
