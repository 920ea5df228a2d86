using Corvane.UI;
using Engine;

namespace Game.Tests.UI;

public class TemplateTests
{
    [Fact]
    public void Every_template_can_be_read()
    {
        TemplateFinisher.Register();
        var folder = new AssetFolder(Repository.Assets);
        var found = new List<TemplateFault>();

        foreach (var file in Directory.EnumerateFiles(Path.Combine(Repository.Assets, "Prefabs"), "*.xml", SearchOption.AllDirectories))
        {
            Templates.Read(folder.Open(Path.ChangeExtension(Path.GetRelativePath(Repository.Assets, file), null))!, out var faults);
            found.AddRange(faults);
        }

        Faults.None(found.Distinct().Select(static fault => fault.ToString()));
    }
}
