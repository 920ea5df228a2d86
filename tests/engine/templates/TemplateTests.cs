/*
 * Reads XML templates from strings and checks the scene objects, layout, components and fault
 * messages that come out. Most tests go through the Read helper, which wraps the text as
 * "some.xml" and insists on no faults; the test of mistakes calls Templates.Read itself to get the
 * list. Tests of references and clicks then clone the result and look at the copy.
 * TemplateTestsPart and TemplateTestsButton at the end are found by class name from the XML, after
 * the static constructor has made this assembly known.
 */
using System.Numerics;
using System.Text;

namespace Engine.Tests;

public class TemplateTests : World
{
    /// <summary>
    /// Must run before a template names a class of this assembly; without it,
    /// &lt;TemplateTestsPart&gt; would count as an unknown component.
    /// </summary>
    static TemplateTests() => Templates.Know(typeof(TemplateTests).Assembly);

    [Fact]
    public void Nodes_stand_as_written()
    {
        var root = Read("""
            <page>
              <box name="strip" at="left 24 right 24 top 120" height="44"/>
              <box name="corner" at="right -14 top -22" size="76"/>
              <box name="middle" size="100 50"/>
              <box name="whole"/>
              <box name="moved" at="x -6.3" size="44"/>
              <box name="half" at="left 50% right bottom" height="10"/>
            </page>
            """);
        // The expected areas follow from this size, with y counted upwards from the bottom. The
        // strip is 750 - 24 - 24 = 702 wide and starts at 1334 - 120 - 44 = 1170.
        root.Rect.SizeDelta = new Vector2(750, 1334);

        Assert.Equal(new Area(24, 1170, 702, 44), InRoot(root, "strip"));
        // Negative distances reach beyond the edge: x is 750 + 14 - 76 = 688 and y is 1334 + 22 -
        // 76 = 1280.
        Assert.Equal(new Area(688, 1280, 76, 76), InRoot(root, "corner"));
        Assert.Equal(new Area(325, 642, 100, 50), InRoot(root, "middle"));
        Assert.Equal(new Area(0, 0, 750, 1334), InRoot(root, "whole"));
        Assert.Equal(new Vector2(-6.3f, 0), root.Find("moved")!.Rect.Position);
        // With "left 50% right" the node spans from the middle, 375, to the right edge.
        Assert.Equal(new Area(375, 0, 375, 10), InRoot(root, "half"));
    }

    [Fact]
    public void A_field_shows_its_hint_until_something_is_typed()
    {
        var copy = Read("""<page><input name="Email" look="field" hint="you@example.com" limit="3"/></page>""").Clone();
        var field = copy.Find("Email")!.Get<InputField>()!;
        Assert.Equal((true, "you@example.com"), (field.Hint!.Enabled, field.Hint.Value));
        Assert.Equal(field.Object, field.Label!.Object.Parent);
        Assert.True(field.Label.Padding.Left > 0);
        field.Focus();
        field.Type("mira");
        // The limit of 3 cuts "mira" to "mir", and the hint is switched off as soon as there is
        // text.
        Assert.Equal((false, "mir"), (field.Hint.Enabled, field.Label.Value));
    }

    [Fact]
    public void All_mistakes_are_told_at_once_with_their_lines()
    {
        Templates.Read(File("""
            <page>
              <buton/>
              <box lok="card"/>
              <box look="crd"/>
              <row gap="wide" at="left"/>
              <box at="lefft 20"/>
              <Motoin/>
              <box><Motion Part="x"/></box>
              <box><TemplateTestsPart Target="Nobody" Kind="Sqare"/></box>
              <button click="NoMethod"/>
              <image sprite="icons/nothing"/>
              <box picture="styles/nothing"/>
            </page>
            """), out var faults);

        // Sorted by line and then by text, so the order in which the reader finds the faults does
        // not matter.
        Assert.Equal(
            [
                "some.xml:2: there is no element and no fragment \"buton\"; did you mean \"button\"?",
                "some.xml:3: <box> has no \"lok\"; did you mean \"look\"?",
                "some.xml:4: there is no look \"crd\"",
                "some.xml:5: \"wide\" is not a number",
                "some.xml:6: \"lefft\" is none of left, right, top, bottom, x, y, center and fill",
                "some.xml:7: there is no component class \"Motoin\"; did you mean \"Motion\"?",
                "some.xml:8: Motion has no stored member \"Part\"; did you mean \"Parts\"?",
                "some.xml:9: \"Sqare\" is none of None, Round",
                "some.xml:9: there is no node \"Nobody\" in this template",
                "some.xml:10: no component here or above has a method \"NoMethod\"",
                "some.xml:11: there is no picture \"UISprites/icons/nothing\"",
                "some.xml:12: there is no picture \"styles/nothing\"",
            ],
            faults.OrderBy(static fault => fault.Line).ThenBy(static fault => fault.Text).Select(static fault => fault.ToString()));
    }

    [Fact]
    public void A_fragment_takes_arguments_elements_and_what_its_element_knows()
    {
        // Put in front so that it is asked before the other sources. The element name test.key
        // stands for the path fragments/test/key.
        Assets.Sources.Insert(0, new Fragments(("fragments/test/key", """
            <fragment needs="text" sign="no">
              <button width="50">
                <text name="Label{text}">{text}</text>
                <box name="Sign" if="{sign}"/>
                <row name="Slot"><content/></row>
              </button>
            </fragment>
            """)));

        // For n = 2 the body "2" becomes {text}, so the label is named Label2. The height of 20
        // comes from the caller and the width of 50 from the fragment's button. The sign is left
        // out by the default "no", while the Inner box goes where <content/> stands.
        var root = Read("""
            <row>
              <each n="1..3"><test.key name="Key{n}" height="20">{n}</test.key></each>
              <test.key name="Delete" sign="yes"><box name="Inner"/>x</test.key>
            </row>
            """);

        // Taken out before the assertions, so that a failing one does not leave the source in the
        // shared list.
        Assets.Sources.RemoveAt(0);
        Assert.Equal(["Key1", "Key2", "Key3", "Delete"], root.Children.Select(static key => key.Name));
        Assert.Equal("2", root.Find("Key2/Label2")!.Get<Text>()!.Value);
        Assert.Equal(new Vector2(50, 20), root.Find("Key2")!.Rect.Size);
        Assert.Null(root.Find("Key2/Sign"));
        Assert.NotNull(root.Find("Delete/Sign"));
        Assert.NotNull(root.Find("Delete/Slot/Inner"));
    }

    [Fact]
    public void Components_get_their_values_and_a_copy_refers_to_itself()
    {
        var root = Read("""
            <box>
              <box name="Card"><text name="Title"/></box>
              <box name="Card2">
                <button name="Special"><TemplateTestsButton/></button>
                <text name="Title"/>
                <TemplateTestsPart Target="Title" Kind="Round" Numbers="1, 2.5" Place="3 4">
                  <Records Name="first" Tint="#ff0000"/>
                  <Records Name="second" Node="Special"/>
                </TemplateTestsPart>
              </box>
            </box>
            """);

        var copy = root.Clone();

        var part = copy.Find("Card2")!.Get<TemplateTestsPart>()!;
        Assert.Equal((TemplateTestsPart.Shape.Round, new Vector2(3, 4)), (part.Kind, part.Place));
        Assert.Equal([1, 2.5f], part.Numbers);
        // Card holds a Title as well and stands earlier in the document, so taking the first match
        // would give the wrong one.
        Assert.Same(copy.Find("Card2/Title")!.Get<Text>(), part.Target); // the nearest of the name
        Assert.Equal(["first", "second"], part.Records.Select(static record => record.Name));
        Assert.Equal(new Color(1, 0, 0), part.Records[0].Tint);
        Assert.Same(copy.Find("Card2/Special"), part.Records[1].Node);
        // A component derived from Button takes the place of the one that <button> brings, rather
        // than joining it.
        Assert.IsType<TemplateTestsButton>(Assert.Single(copy.Find("Card2/Special")!.Components));
    }

    [Fact]
    public void A_click_calls_the_method_that_the_template_names()
    {
        var copy = Read("""<box><TemplateTestsPart/><button name="Go" click="Count"/></box>""").Clone();

        // Count is not on the button but on a component of the box above it, so the search has to
        // climb.
        copy.Find("Go")!.Get<Button>()!.OnPointer(PointerAction.Click, new PointerEvent());

        Assert.Equal(1, copy.Get<TemplateTestsPart>()!.Counted);
    }

    private static AssetFile File(string text) => new("some.xml", ".xml", Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Gives a node's area in layout units, measured from the root's lower left corner. It does not
    /// take off the root's own place in the world, so the root must stand at the origin. Rounding
    /// to two places removes float noise before the exact comparison.
    /// </summary>
    private static Area InRoot(SceneObject root, string name)
    {
        var rect = root.FindBelow(name)!.Rect;
        var own = rect.Own;
        // The factor 100 turns world units back into layout units.
        var from = rect.ToWorld(own.Min) * 100 - root.Rect.Own.Min;
        return new Area(MathF.Round(from.X, 2), MathF.Round(from.Y, 2), own.Width, own.Height);
    }

    private static SceneObject Read(string text)
    {
        var root = Templates.Read(File(text), out var faults);
        // Comparing with an empty list, rather than counting, puts the fault texts into the
        // failure message.
        Assert.Equal([], faults.Select(static fault => fault.ToString()));
        return root!;
    }

    /// <summary>
    /// An asset source in memory; it answers null for a path it does not hold.
    /// </summary>
    private sealed class Fragments(params (string Path, string Text)[] files) : IAssetSource
    {
        public AssetFile? Open(string path) => files.Where(file => file.Path == path)
            .Select(static file => new AssetFile(file.Path, ".xml", Encoding.UTF8.GetBytes(file.Text))).FirstOrDefault();
    }
}

public class TemplateTestsButton : Button;

/// <summary>
/// Has a stored member for each sort of value that the templates set: a reference, an enum, an
/// array, a property and a list of records.
/// </summary>
public class TemplateTestsPart : Component
{
    /// <summary>
    /// The fault for "Sqare" lists these names in this order, so a change here changes the expected
    /// message.
    /// </summary>
    public enum Shape { None, Round }

    [Stored] public Text? Target;
    [Stored] public Shape Kind;
    [Stored] public float[] Numbers = [];
    [Stored] public Vector2 Place { get; set; }
    [Stored] public List<Record> Records = [];

    public int Counted { get; private set; }

    /// <summary>
    /// Called by its name from click="Count" in a template, so renaming it breaks that without a
    /// compile error.
    /// </summary>
    public void Count() => Counted++;

    public class Record
    {
        [Stored] public string Name = "";
        [Stored] public Color Tint;
        [Stored] public SceneObject? Node;
    }
}
