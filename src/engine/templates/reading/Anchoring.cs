/*
 * Turns the words of an "at" into anchors, pivot, position and size. The constructor stores a
 * distance for each direction spoken of; Apply solves the two directions separately through Solve
 * and writes both results to the rect. Up runs from bottom to top, so "top 120" comes out as a
 * position of -120.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Reads an "at" and places a node by it in a parent that does not arrange it. "left 24 right 24 top 120" are distances from these sides,
/// "x 30 y -20" is the way from the middle. A direction that it does not speak of is filled.
/// </summary>
internal sealed class Anchoring
{
    private readonly Dictionary<string, Length> distances = [];

    public Anchoring(string at)
    {
        var words = LookValue.Words(at);
        for (var i = 0; i < words.Length; i++)
        {
            var side = words[i];
            // A word that doesn't start with a letter is the distance of the word before it and is
            // used up here. Without one the distance is zero: "left top 8" gives left 0 and top 8.
            var distance = i + 1 < words.Length && !char.IsLetter(words[i + 1][0]) ? Length.Parse(words[++i]) : default;
            switch (side)
            {
                case "left" or "right" or "top" or "bottom" or "x" or "y":
                    distances[side] = distance;
                    break;
                case "center":
                    // Adds only what is not yet said, so "x 30 center" keeps the 30, whereas the
                    // other words replace an earlier distance.
                    distances.TryAdd("x", default);
                    distances.TryAdd("y", default);
                    break;
                case "fill":
                    foreach (var each in (string[])["left", "right", "top", "bottom"])
                        distances[each] = distance;
                    break;
                default:
                    throw new FormatException($"\"{side}\" is none of left, right, top, bottom, x, y, center and fill");
            }
        }
    }

    /// <summary>Sets anchors, pivot, position and size; gives back in which directions the node is as large as its content.</summary>
    public (bool Width, bool Height) Apply(LayoutRect rect, Extent width, Extent height)
    {
        var across = Solve("left", "right", "x", width);
        var up = Solve("bottom", "top", "y", height);
        rect.AnchorMin = new Vector2(across.Min, up.Min);
        rect.AnchorMax = new Vector2(across.Max, up.Max);
        rect.Pivot = new Vector2(across.Pivot, up.Pivot);
        rect.SizeDelta = new Vector2(across.Size, up.Size);
        rect.Position = new Vector2(across.Position, up.Position);
        rect.LeaveOpen(across.Min != across.Max || across.IsFit, up.Min != up.Max || up.IsFit);
        return (across.IsFit, up.IsFit);
    }

    private Direction Solve(string near, string far, string middle, Extent extent)
    {
        Length? fromNear = distances.TryGetValue(near, out var distance) ? distance : null;
        Length? fromFar = distances.TryGetValue(far, out distance) ? distance : null;
        Length? fromMiddle = distances.TryGetValue(middle, out distance) ? distance : null;
        var isSpoken = (fromNear ?? fromFar ?? fromMiddle) is not null;
        // The node is stretched between both sides if its extent is a share, if both sides are
        // given, or if neither place nor size is said. A side left out then counts as 0, and x or
        // y has no effect.
        if (extent.Share > 0 || (!isSpoken && extent.IsOpen) || (fromNear is not null && fromFar is not null))
        {
            var (start, end) = (fromNear ?? default, fromFar ?? default);
            // The size is what the node has beyond its anchors, so insets make it negative: left
            // 10 right 30 gives position -10 and size -40.
            return new Direction(start.Share, 1 - end.Share, 0.5f, (start.Units - end.Units) / 2, -start.Units - end.Units, false);
        }
        var size = extent.Length ?? 0;
        // A node with a place but no number for its size counts as "fit" too.
        var isFit = extent.Length is null;
        // The near side goes before the far one, and both before the middle. The pivot lies on the
        // side measured from, so the node grows away from it.
        if (fromNear is { } left)
            return new Direction(left.Share, left.Share, 0, left.Units, size, isFit);
        if (fromFar is { } right)
            return new Direction(1 - right.Share, 1 - right.Share, 1, -right.Units, size, isFit);
        var moved = fromMiddle ?? default;
        return new Direction(0.5f + moved.Share, 0.5f + moved.Share, 0.5f, moved.Units, size, isFit);
    }

    private readonly record struct Direction(float Min, float Max, float Pivot, float Position, float Size, bool IsFit);
}
