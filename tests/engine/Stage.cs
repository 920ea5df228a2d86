using System.Numerics;

namespace Engine.Tests;

/// <summary>A world with a screen of 750 by 1334 and a finger on it. Places are measured from the middle.</summary>
public abstract class Stage : World
{
    protected Stage()
    {
        Root = new SceneObject("root");
        Root.Add<Camera>();
        Root.Add<Canvas>();
    }

    protected SceneObject Root { get; }

    /// <summary>Adds an object of this size around a place of its parent.</summary>
    protected SceneObject Node(string name, SceneObject? parent = null, float x = 0, float y = 0, float width = 100, float height = 100)
    {
        var node = new SceneObject(name, parent ?? Root);
        node.Rect.SizeDelta = new Vector2(width, height);
        node.Rect.Position = new Vector2(x, y);
        return node;
    }

    protected void Press(float x, float y) => Do(() => Input.Press(At(x, y)));

    protected void Move(float x, float y) => Do(() => Input.Move(At(x, y)));

    protected void Release() => Do(Input.Release);

    protected void Tap(float x, float y)
    {
        Press(x, y);
        Release();
    }

    /// <summary>Presses and moves by so much a frame, without a release.</summary>
    protected void Drag(Vector2 from, Vector2 step, int frames)
    {
        Press(from.X, from.Y);
        for (var i = 1; i <= frames; i++)
            Move(from.X + step.X * i, from.Y + step.Y * i);
    }

    protected static Vector2 At(float x, float y) => Screen.Size / 2 + new Vector2(x, y);

    private void Do(Action act)
    {
        act();
        Frames();
    }
}
