using System.Reflection;

namespace Engine;

/// <summary>Reads templates: pages, windows and rows written as XML files. docs/templates.md explains the language.</summary>
public static class Templates
{
    /// <summary>What the app adds to every template that was read without a mistake.</summary>
    public static Action<Template>? Finishing { get; set; }

    /// <summary>Lets templates name the component classes of an assembly.</summary>
    public static void Know(Assembly assembly) => Classes.Add(assembly);

    /// <summary>The template's root, outside the scene; null when it holds mistakes, which are then logged.</summary>
    public static SceneObject? Read(AssetFile file)
    {
        var root = Read(file, out var faults);
        foreach (var fault in faults)
            Log.Error(fault.ToString());
        return faults.Count == 0 ? root : null;
    }

    /// <summary>The template's root as far as it could be read, with all mistakes that are in it.</summary>
    public static SceneObject? Read(AssetFile file, out IReadOnlyList<TemplateFault> faults)
    {
        var found = new Faults();
        faults = found.Found;
        if (new Expander(Assets.Open, found).Read(file) is not { } tag)
            return null;
        var builder = new TemplateBuilder(found);
        var root = builder.Build(tag, Path.GetFileNameWithoutExtension(file.Path));
        if (found.Found.Count == 0)
            Finishing?.Invoke(new Template(root, Elements.IsPage(tag.Word), builder.Named, builder.KeyedTexts));
        return root;
    }
}
