using System.Numerics;
using Corvane;
using Corvane.UI;
using Engine;

namespace Game.Tests.UI;

/// <summary>The small components that pages and templates use.</summary>
public class PartTests : SampleWorld
{
    private SceneObject Node(string name, SceneObject? parent = null)
    {
        var node = new SceneObject(name, parent ?? Root);
        node.Rect.SizeDelta = new Vector2(300, 100);
        return node;
    }

    [Fact]
    public void A_gradient_colours_letters_by_their_height_in_the_whole_text()
    {
        var text = Node("title").Add<Text>();
        text.Color = new Color(0, 1, 0);
        var gradient = text.Object.Add<GradientPro>();
        Assert.Same(text, gradient.mTargetText);
        var mesh = new Mesh();
        gradient.Change(mesh);
        gradient.SetColor(new Color32(200, 100, 0), true);
        gradient.SetColor(new Color32(0, 100, 255, 55), false);

        foreach (var y in new[] { 10, 30, 20, 10 })
            mesh.Vertices.Add(new Vertex(new Vector2(0, y), new Color32(1, 2, 3), default));
        gradient.Change(mesh);
        Assert.Equal([new(0, 100, 255, 55), new(200, 100, 0), new(100, 100, 127, 155), new(0, 100, 255, 55)], mesh.Vertices.Select(static vertex => vertex.Color));

        mesh.Vertices.RemoveRange(1, 2);
        gradient.Change(mesh);
        Assert.All(mesh.Vertices, static vertex => Assert.Equal(new Color32(200, 100, 0), vertex.Color));
    }

    [Fact]
    public void Names_are_cut_to_a_width()
    {
        var text = Node("name").Add<Text>();
        text.FontSize = 20;
        float Width(string part) => UIHelper.CalculateLengthOfText(text, part);

        const string name = "Wilhelmina";
        Assert.Equal(name, UIHelper.ControlTextLength(text, name, Width(name), "..."));
        var cut = UIHelper.ControlTextLength(text, name, Width(name) - 1, "...");
        Assert.Matches("^Wilh[a-z]*\\.\\.\\.$", cut);
        Assert.True(Width(cut) <= Width(name) - 1);
        Assert.Equal("Wil", UIHelper.ControlTextLength(text, name, Width("Wil") + 1, null));
        Assert.Equal("", UIHelper.StripLength(text, name, 0));
        Assert.Equal("a", UIHelper.StripLength(text, "a😀b", Width("a😀") - 2));
    }

    [Fact]
    public void The_way_to_a_node_begins_at_the_root()
    {
        var (page, other) = (Node("page"), Node("other"));
        var label = Node("label", Node("row", page));
        Assert.Equal(["page/row/label", "label", "", ""], new[] { (label, page), (label, label), (label, other), (null, page) }
            .Select(static way => UIHelper.GetPathToRoot(way.Item1, way.Item2!, "/")));
    }

    [Fact]
    public void A_listener_takes_what_is_asked_for_and_leaves_the_rest()
    {
        var heard = new List<string>();
        var card = Node("card");
        var wheel = Node("wheel", card);
        EventTriggerListener.Get(card).onClick = (node, _) => heard.Add($"{node.Name} click");
        EventTriggerListener.Get(wheel).onDrag = (node, e) => heard.Add($"{node.Name} drag {e.Delta.X}");
        Assert.Same(EventTriggerListener.Get(card), EventTriggerListener.Get(card));

        Input.Press(Middle);
        Pass(0.1f);
        Input.Release();
        Frame();
        Input.Press(Middle);
        Frame();
        Input.Move(Middle + new Vector2(40, 0));
        Frame();

        Assert.Equal(["card click", "wheel drag 30"], heard);
    }
}
