namespace Corvane.UI;

/// <summary>On a scroll view: in a tall window the cards of its grids grow until they fill it.</summary>
public sealed class UIFillingTiles : Component
{
    private ScrollView mScrollView = null!;
    private List<(Grid Grid, float Height)> mGrids = [];
    private (float View, float Content) mFitted;

    /// <summary>Holds the grids of cards.</summary>
    [Stored] public SceneObject mTiles { get; set; } = null!;

    /// <summary>How many times as high as in the template a card may get.</summary>
    [Stored] public float mMostGrowth { get; set; } = 1;

    protected override void OnCreated()
    {
        mGrids = [.. mTiles.Below<Grid>().Select(static grid => (grid, grid.CellSize.Y))];
        mScrollView = Object.Get<ScrollView>()!;
    }

    protected override void OnLateFrame()
    {
        var heights = (Rect.Size.Y, mScrollView.Content.Size.Y);
        if (heights == mFitted)
            return;
        mFitted = heights;
        Fit();
    }

    private void Fit()
    {
        var least = mGrids.Sum(static tiles => Rows(tiles.Grid) * tiles.Height);
        if (least == 0)
            return;
        var room = mGrids.Sum(static tiles => Rows(tiles.Grid) * tiles.Grid.CellSize.Y) + Rect.Size.Y - mScrollView.Content.Size.Y;
        var growth = Math.Clamp(room / least, 1, mMostGrowth);
        foreach (var (grid, height) in mGrids)
        {
            var grown = MathF.Floor(height * growth);
            if (grown != grid.CellSize.Y)
                grid.CellSize = grid.CellSize with { Y = grown };
        }
    }

    private static int Rows(Grid grid) => (grid.Object.Children.Count(static card => card.Active) + grid.Columns - 1) / grid.Columns;
}
