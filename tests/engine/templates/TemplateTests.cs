using System.Numerics;
using System.Text;

namespace Engine.Tests;

public class TemplateTests : World
{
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
        root.Rect.SizeDelta = new Vector2(750, 1334);

        Assert.Equal(new Area(24, 1170, 702, 44), InRoot(root, "strip"));
        Assert.Equal(new Area(688, 1280, 76, 76), InRoot(root, "corner"));
        Assert.Equal(new Area(325, 642, 100, 50), InRoot(root, "middle"));
        Assert.Equal(new Area(0, 0, 750, 1334), InRoot(root, "whole"));
        Assert.Equal(new Vector2(-6.3f, 0), root.Find("moved")!.Rect.Position);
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
        Assert.Equal((false, "mir"), (field.Hint.Enabled, field.Label.Value));
    }

    private static Area InRoot(SceneObject root, string name)
    {
        var rect = root.FindBelow(name)!.Rect;
        var own = rect.Own;
        var from = rect.ToWorld(own.Min) * 100 - root.Rect.Own.Min;
        return new Area(MathF.Round(from.X, 2), MathF.Round(from.Y, 2), own.Width, own.Height);
    }

    private static SceneObject Read(string text)
    {
        var root = Templates.Read(new AssetFile("some.xml", ".xml", Encoding.UTF8.GetBytes(text)), out var faults);
        Assert.Equal([], faults.Select(static fault => fault.ToString()));
        return root!;
    }
}
