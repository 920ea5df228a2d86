/*
 * Builds the mesh of a CircleImage without drawing it and counts its corners and triangles, then
 * asks which points accept a touch. Make sets up a circle of radius 50 in a scene with a camera
 * and a canvas.
 */
using System.Numerics;
using Engine.Tests;

namespace Game.Tests.UI;

public class CircleImageTests : World
{
    /// <summary>
    /// Opens the protected BuildMesh to the tests and gives it a fresh mesh each time.
    /// </summary>
    private sealed class Circle : CircleImage
    {
        public Mesh Build()
        {
            var mesh = new Mesh();
            BuildMesh(mesh);
            return mesh;
        }
    }

    private static Circle Make()
    {
        var root = new SceneObject("root");
        root.Add<Camera>();
        root.Add<Canvas>();
        var circle = new SceneObject("circle", root).Add<Circle>();
        circle.Rect.SizeDelta = new Vector2(100);
        // The sprite is the right half of the texture, so texture coordinates across must lie
        // between 0.5 and 1.
        circle.sprite = new Sprite(Texture.Blank(200, 100), new Area(100, 0, 100, 100), new Vector2(0.5f));
        return circle;
    }

    /// <summary>
    /// A full disc has a centre and 20 rim corners, and its last triangle closes on the first. Half
    /// a disc has 10 rim corners and 9 triangles, since it stays open. A ring has its corners in
    /// pairs and two triangles between neighbours: 10 pairs give 9 × 2 = 18.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 21, 20)]
    [InlineData(true, 0.5, 11, 9)]
    [InlineData(true, 0.99, 20, 18)]
    [InlineData(false, 1, 40, 40)]
    [InlineData(false, 0.5, 20, 18)]
    public void Only_a_full_turn_is_closed(bool fill, float percent, int corners, int triangles)
    {
        var circle = Make();
        circle.fill = fill;
        circle.fillPercent = percent;
        var mesh = circle.Build();
        Assert.Equal((corners, triangles), (mesh.Vertices.Count, mesh.Triangles.Count / 3));
        Assert.All(mesh.Triangles, corner => Assert.InRange(corner, 0, corners - 1));
        Assert.All(mesh.Vertices, static corner => Assert.InRange(corner.Texture.X, 0.499f, 1.001f));
    }

    [Fact]
    public void Touches_count_where_something_is_drawn()
    {
        var circle = Make();
        bool IsHit(float x) => circle.IsRaycastLocationValid(Screen.Size / 2 + new Vector2(x, 0.5f), Camera.Main);
        circle.Build();
        // With a radius of 50, 47 lies just inside the edge and 52 outside. As a ring the circle
        // lets the middle through, and without a sprite even 52 counts.
        Assert.Equal([true, true, false], new[] { 0f, 47, 52 }.Select(IsHit));
        circle.fill = false;
        circle.Build();
        Assert.Equal([false, true, false], new[] { 0f, 47, 52 }.Select(IsHit));
        circle.sprite = null;
        Assert.True(IsHit(52));
    }
}
