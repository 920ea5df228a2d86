using System.Numerics;

namespace Engine;

/// <summary>Finds what lies under a point and sends pointer actions.</summary>
public static class Pointer
{
    /// <summary>The objects under the point that take touches, front to back.</summary>
    public static IReadOnlyList<SceneObject> HitAll(Vector2 screen)
    {
        var hits = new List<SceneObject>();
        Search(screen, hits, onlyFirst: false);
        return hits;
    }

    /// <summary>Whether the object, or anything visible in it, takes touches.</summary>
    public static bool CanHit(SceneObject at) =>
        at.Below<Graphic>(withInactive: false).Any(static graphic => graphic is { Enabled: true, HitTarget: true })
        || at.Below<IPointerTarget>(withInactive: false).Any(static target => target.Handles != PointerAction.None);

    /// <summary>False for a moment after something has appeared where the last press was.</summary>
    public static bool TakesPress(Vector2 screen) => Surprise.Takes(screen, Finger.PressedFrom(Hit(screen)));

    /// <summary>Says that the object does something else from now on, for which the second click of a double click isn't meant.</summary>
    public static void Renew(SceneObject target) => Surprise.Renew(target);

    /// <summary>Whether a touch on the middle of the object lands on it or on something in it.</summary>
    public static bool Reaches(SceneObject target)
    {
        var middle = Camera.Main!.ToScreen(target.Rect.ToWorld(target.Rect.Own.Center));
        if (!new Area(0, 0, Screen.Size.X, Screen.Size.Y).Contains(middle))
            return false;
        return Hit(middle)?.IsWithin(target) == true;
    }

    /// <summary>Runs the handlers of exactly this object, not of its parents; an inactive one has none.</summary>
    public static void Send(SceneObject? target, PointerAction action, PointerEvent e)
    {
        if (!target.Alive() || !target.ActiveInScene)
            return;
        foreach (var component in target.Components.ToArray())
        {
            if (!Handles(component, action))
                continue;
            try
            {
                ((IPointerTarget)component).OnPointer(action, e);
            }
            catch (Exception error)
            {
                Log.Error($"{component.GetType().Name} on {component.Name}, {action}: {error}");
            }
        }
    }

    /// <summary>The object in front at the point.</summary>
    internal static SceneObject? Hit(Vector2 screen)
    {
        var hits = new List<SceneObject>(1);
        Search(screen, hits, onlyFirst: true);
        return hits.Count > 0 ? hits[0] : null;
    }

    /// <summary>The nearest object that handles one of the actions: this one first, then upward.</summary>
    internal static SceneObject? HandlerOf(PointerAction actions, SceneObject? from)
    {
        for (var at = from.OrNull(); at is not null; at = at.Parent)
            foreach (var component in at.Components)
                if (Handles(component, actions))
                    return at;
        return null;
    }

    private static bool Handles(Component component, PointerAction actions) =>
        component.Enabled && component is IPointerTarget target && (target.Handles & actions) != 0;

    private static void Search(Vector2 screen, List<SceneObject> hits, bool onlyFirst)
    {
        foreach (var canvas in Canvas.Shown.Reverse())
            foreach (var layer in TopLayer.Before(canvas).Reverse().Append(canvas.Object))
                if (canvas.Camera is { } camera && camera.ToLocal(screen, layer.Rect, out var point)
                    && Search(layer, point, new Probe(screen, camera, hits, onlyFirst)))
                    return;
    }

    /// <summary>Looks through an object against the drawing order; true when nothing more is wanted.</summary>
    private static bool Search(SceneObject at, Vector2 point, in Probe probe)
    {
        var inside = at.Rect.Own.Contains(point);
        if (!IsCutOff(at, point, inside))
        {
            var children = at.Children;
            for (var i = children.Count - 1; i >= 0; i--)
            {
                var child = children[i];
                if (child is { Active: true, IsOnTop: false } && child.Rect.FromParent(point, out var own) && Search(child, own, probe))
                    return true;
            }
        }
        if (!inside || !TakesTouches(at, probe))
            return false;
        probe.Hits.Add(at);
        return probe.OnlyFirst;
    }

    private static bool IsCutOff(SceneObject at, Vector2 point, bool inside)
    {
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Mask { Enabled: true } mask)
                return !inside || !at.Rect.Own.Contains(point, mask.Corner);
        return false;
    }

    private static bool TakesTouches(SceneObject at, in Probe probe)
    {
        var takes = false;
        var components = at.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.Enabled)
                continue;
            if (component is Graphic { HitTarget: true } graphic)
            {
                if (!graphic.Accepts(probe.Screen, probe.Camera))
                    return false;
                takes = true;
            }
            takes |= component is IPointerTarget { Handles: not PointerAction.None };
        }
        return takes;
    }

    private readonly record struct Probe(Vector2 Screen, Camera Camera, List<SceneObject> Hits, bool OnlyFirst);
}
