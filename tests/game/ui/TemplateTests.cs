using System.Text;
using Corvane.Localization;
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

    [Fact]
    public void A_page_lists_its_parts_and_texts_and_an_item_translates_itself()
    {
        TemplateFinisher.Register();

        var page = Read("""<page><button name="Go">@Go</button><box><text name="Title">@Title</text><box name="Title"/></box></page>""");
        var item = Read("""<row><text name="Title">@Title</text></row>""");

        var parts = page.Get<UGUIComponentReference>()!;
        Assert.Equal([page.Find("Go")!.Get<Button>(), page.FindBelow("Title")!.Get<Text>()], parts.mSerilizeUGUIComponents.Select(static part => part.mReferenceComponent));
        Assert.Equal(["@Go", "@Title"], parts.mAllLocalizationKeyComponents.Select(static text => text.mConnectLocalizationKey));
        Assert.Equal("@Title", item.Find("Title")!.Get<LocalizationKeyExpand>()!.mLocalizationKey);
    }

    private static SceneObject Read(string text) => Templates.Read(new AssetFile("some.xml", ".xml", Encoding.UTF8.GetBytes(text)))!;
}
