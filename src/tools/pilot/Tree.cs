/*
 * Turns scene nodes into indented text by walking each root depth first, with all calls appending
 * to one StringBuilder, so call order is line order.
 */
using System.Text;
using Engine;

namespace Tools;

/// <summary>Prints nodes so that a page can be read at a glance.</summary>
internal static class Tree
{
    public static string Write(IEnumerable<SceneObject> nodes)
    {
        var lines = new StringBuilder();
        foreach (var node in nodes)
            Write(node, 0, lines);
        return lines.ToString();
    }

    private static void Write(SceneObject node, int depth, StringBuilder lines)
    {
        var area = Nodes.OnScreen(node);
        lines.Append(' ', depth * 2).Append(node.Name);
        // Top is subtracted from the screen's height, so y counts downwards: with a height of
        // 1334, a top at 1300 prints as 34.
        lines.Append($"  {area.X:0} {Screen.Size.Y - area.Top:0} {area.Width:0} {area.Height:0}");
        foreach (var component in node.Components)
            Describe(component, lines);
        lines.AppendLine();

        foreach (var child in node.Children.Where(static child => child.Active))
            Write(child, depth + 1, lines);
        // Inactive children are only named, after the active ones, and their subtrees are left
        // out; a root is written even if inactive.
        var hidden = node.Children.Where(static child => !child.Active).Select(static child => child.Name).ToList();
        if (hidden.Count > 0)
            lines.Append(' ', depth * 2 + 2).AppendLine($"hidden: {string.Join(", ", hidden)}");
    }

    private static void Describe(Component component, StringBuilder lines)
    {
        switch (component)
        {
            case Text { Enabled: true } text:
                lines.Append($"  \"{Nodes.Plain(text.Value).ReplaceLineEndings(" ")}\"");
                break;
            // Layout parts stay silent even when disabled, but a disabled Graphic falls through to
            // the default and prints its type with "off".
            case Graphic { Enabled: true } or LayoutGroup or LayoutItem or FitContent:
                break;
            default:
                lines.Append($"  {component.GetType().Name}{(component.Enabled ? "" : " off")}");
                break;
        }
    }
}
