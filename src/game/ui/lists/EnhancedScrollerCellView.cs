namespace Corvane.UI;

/// <summary>A row of a long list, which draws one entry after another.</summary>
public class EnhancedScrollerCellView : ListRow
{
    /// <summary>Which of the list's templates it is made from.</summary>
    public string cellIdentifier { get => Kind; set => Kind = value; }

    /// <summary>Its place among the rows in use.</summary>
    public int cellIndex { get => Place; set => Place = value; }

    /// <summary>The entry that it shows.</summary>
    public int dataIndex { get => Index; set => Index = value; }

    public bool active { get => InUse; set => InUse = value; }

    public sealed override void Refresh() => RefreshCellView();

    /// <summary>Draws its entry again.</summary>
    public virtual void RefreshCellView() { }

    /// <summary>Fills the fields that have an <see cref="ElementAttribute"/>.</summary>
    protected override void OnCreated() => ElementAttribute.Bind(this);
}
