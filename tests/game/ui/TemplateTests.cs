/*
 * Reads the game's XML templates without drawing them and gathers what is wrong with them. ReadAll
 * registers the finisher, then reads each file below Prefabs and hands out its tree and its faults
 * as they are asked for. One test reports the faults, and another swaps pictures of two sizes into
 * the images that load from the net and compares their layout. The last reads two small templates
 * written in the test itself.
 */
using System.Numerics;
using System.Text;
using Corvane.Localization;

namespace Game.Tests.UI;

public class TemplateTests
{
    [Fact]
    public void Every_template_can_be_read() =>
        Faults.None(ReadAll().SelectMany(static template => template.Faults).Distinct().Select(static fault => fault.ToString()));

    /// <summary>Pictures from the net come late and in any size.</summary>
    [Fact]
    public void Nothing_moves_when_a_picture_comes()
    {
        // An image whose own size is alike with a side of 10 and of 900 takes no size from its
        // picture; two distinct sizes mean that it does.
        Sprite[] sizes = [.. new[]
        {
            10,
            900,
        }.Select(static side => new Sprite(Texture.Blank(side, side), new Area(0, 0, side, side), new Vector2(0.5f)))];
        var images = from template in ReadAll()
                     where template.Root is not null
                     from image in template.Root!.Below<Image>()
                     where image is NetImage || image.Object.Get<NetImageComponent>() is not null
                     select image;
        // The list is filled before any sprite is swapped, so the lazy reading of files is over
        // when the sizes are measured.
        Faults.None(from image in images.ToList()
                    where sizes.Select(sprite => SizeWith(image, sprite)).Distinct().Count() > 1
                    select $"{image.Object} is as large as its picture: give it a size");
    }

    [Fact]
    public void A_page_lists_its_parts_and_texts_and_an_item_translates_itself()
    {
        TemplateFinisher.Register();

        var page = Read("""<page><button name="Go">@Go</button><box><text name="Title">@Title</text><box name="Title"/></box></page>""");
        var item = Read("""<row><text name="Title">@Title</text></row>""");

        var parts = page.Get<UGUIComponentReference>()!;
        // The order is that of the markup, nested parts included. The second "Title", a bare box,
        // must not appear in the list.
        Assert.Equal([page.Find("Go")!.Get<Button>(), page.FindBelow("Title")!.Get<Text>()],
            parts.mSerilizeUGUIComponents.Select(static part => part.mReferenceComponent));
        Assert.Equal(["@Go", "@Title"], parts.mAllLocalizationKeyComponents.Select(static text => text.mConnectLocalizationKey));
        Assert.Equal("@Title", item.Find("Title")!.Get<LocalizationKeyExpand>()!.mLocalizationKey);
    }

    private static Vector2 SizeWith(Image image, Sprite sprite)
    {
        image.Sprite = sprite;
        return image.Rect.Own.Size;
    }

    /// <summary>
    /// Being an iterator, it reads nothing until enumerated, and reads the files again on each
    /// enumeration. The root may be null, so callers must check it.
    /// </summary>
    private static IEnumerable<(SceneObject? Root, IReadOnlyList<TemplateFault> Faults)> ReadAll()
    {
        TemplateFinisher.Register();
        var folder = new AssetFolder(Repository.Assets);
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Repository.Assets, "Prefabs"), "*.xml", SearchOption.AllDirectories))
            yield return (Templates.Read(folder.Open(Path.ChangeExtension(Path.GetRelativePath(Repository.Assets, file), null))!,
                out var faults), faults);
    }

    private static SceneObject Read(string text) => Templates.Read(new AssetFile("some.xml", ".xml", Encoding.UTF8.GetBytes(text)))!;
}
