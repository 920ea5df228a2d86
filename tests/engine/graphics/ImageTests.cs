/*
 * Paints pictures and reads single pixels of a shot, where bare canvas is black, to check how an
 * image is filled, sliced, tinted, rounded and sized. Painters and mesh effects are checked the
 * same way. Two private classes take part in building the mesh: an effect that recolours vertices
 * and a graphic with a box of its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class ImageTests : PictureTest
{
    [Theory]
    [InlineData(Fill.None, "....")]
    [InlineData(Fill.Right, ". . ")]
    [InlineData(Fill.Left, " . .")]
    [InlineData(Fill.Up, "  ..")]
    [InlineData(Fill.Down, "..  ")]
    [InlineData(Fill.Clockwise, " . .")]
    public void Half_filled_pictures_show_the_half_they_grow_from(Fill fill, string quarters)
    {
        var image = Paint(0, 0, 100, 60, Color.White);
        image.Fill = fill;
        image.FillAmount = 0.5f;

        using var shot = Shot();
        // Reads the middle of the quarters: upper left, upper right, lower left, lower right.
        // Fill.Right at a half gives ". . " because it grows from the left side.
        var seen = string.Concat(new[] { (25, 15), (75, 15), (25, 45), (75, 45) }
            .Select(at => shot.GetPixel(at.Item1, at.Item2) == SKColors.White ? '.' : ' '));
        Assert.Equal(quarters, seen);
    }

    [Fact]
    public void Edges_of_a_sliced_sprite_keep_their_size()
    {
        var image = Put(0, 0, 400, 400).Add<Image>();
        image.Sprite = Flag(new Edges(5, 5, 5, 10));

        using var shot = Shot();
        // The blue rows lie within the lower edge of 10, so they fill rows 390 to 399. Stretched
        // with the rest they would be 100 high and row 386 would be blue too.
        Assert.Equal((SKColors.Blue, SKColors.Red), (shot.GetPixel(100, 393), shot.GetPixel(100, 386)));
    }

    [Fact]
    public void Pictures_are_tinted_rounded_and_take_their_own_size()
    {
        var image = Put(0, 0, 100, 100).Add<Image>();
        image.Sprite = Flag();
        image.Color = new Color(0.5f, 1, 1);
        image.Corner = 50;

        using (var shot = Shot())
        {
            // Half of 255 makes 128. A corner of 50 turns the box of 100 into a circle, and (5, 5)
            // lies about 64 from its middle.
            AssertNear(new SKColor(128, 0, 0), shot.GetPixel(40, 50));
            Assert.Equal(SKColors.Black, shot.GetPixel(5, 5));
        }
        image.UseNativeSize();
        Assert.Equal(new Vector2(40), image.Rect.Size);
        image.Sprite!.Texture!.DestroyNow();
        Assert.Equal(SKColors.Black, Shot().GetPixel(50, 50));
    }

    [Fact]
    public void An_image_whose_sprite_is_a_look_is_a_box_of_that_look_at_any_size()
    {
        var image = Put(0, 0, 200, 50).Add<Image>();
        image.Sprite = new LookSprite("; fill: #ff0000; edge: 8 #00ff00; corner: 10");

        using var shot = Shot();
        // Row 55 is below the box, which ends at 50: the edge lies around the rectangle, not
        // inside it.
        Assert.Equal((SKColors.Red, SKColors.Lime), (shot.GetPixel(150, 25), shot.GetPixel(100, 55)));
    }

    [Fact]
    public void A_material_hands_the_drawing_to_its_painter()
    {
        Material.Painters["test"] = static (canvas, image) => canvas.DrawColor(new SKColor((byte)image.Material!.Values["Red"].X, 0, 0));
        var image = Paint(0, 0, 100, 100, Color.White);
        image.Material = new Material { Shader = "test", Values = { ["Red"] = new Vector4(77) } };

        Assert.Equal(new SKColor(77, 0, 0), Shot().GetPixel(50, 50));
    }

    [Fact]
    public void Effects_change_the_mesh_of_pictures_and_a_class_may_build_its_own()
    {
        var image = Paint(0, 0, 100, 100, Color.White);
        image.Object.Add<RedBelow>();
        Put(200, 0, 100, 100).Add<LeftHalf>();
        var badge = Paint(400, 0, 100, 100, Color.White);
        badge.Object.Add<Text>();
        badge.Object.Add<RedBelow>();

        using var shot = Shot();
        // The effect was added after the Text, so it leaves the Image that came before both white.
        Assert.Equal(SKColors.White, shot.GetPixel(450, 96));
        AssertNear(new SKColor(255, 128, 128), shot.GetPixel(50, 50));
        // Red fades upwards from the lower corners: row 50 is halfway, and at row 96 about 4% of
        // the white is left, 255 * 0.04 = 10.
        AssertNear(new SKColor(255, 10, 10), shot.GetPixel(50, 96));
        Assert.Equal((SKColors.Lime, SKColors.Black), (shot.GetPixel(210, 50), shot.GetPixel(290, 50)));
    }

    private sealed class RedBelow : MeshEffect
    {
        public override void Change(Mesh mesh)
        {
            // Positions count from the middle of the rectangle, so a negative Y picks the lower
            // corners.
            for (var i = 0; i < mesh.Vertices.Count; i++)
                if (mesh.Vertices[i].Position.Y < 0)
                    mesh.Vertices[i] = mesh.Vertices[i] with { Color = new Color32(255, 0, 0) };
        }
    }

    /// <summary>
    /// Its box is 50 of 100 units wide, so x 290 stays black, and the part of the sprite from x 0.6
    /// to 1 lies in the green half.
    /// </summary>
    private sealed class LeftHalf : Graphic
    {
        private readonly Sprite flag = Flag();

        protected internal override Sprite MeshSprite => flag;

        /// <summary>Shows the right half of the flag on the left half of the rectangle.</summary>
        protected internal override void BuildMesh(Mesh mesh) =>
            mesh.AddBox(new Area(Rect.Own.X, Rect.Own.Y, 50, 100), new Area(0.6f, 0.3f, 0.4f, 0.7f), Color);
    }
}
