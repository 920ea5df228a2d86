namespace Qel.Brenlo;

/// <summary>A lottery order in its list. Rows are used again, so it is the order that remembers being unfolded.</summary>
public sealed class TranscaletionSuperPickRecordItemInfor(LotyProjectResponse order)
{
    /// <summary>The lines that show before it is unfolded.</summary>
    public const int S_FirstLines = 5;

    /// <summary>The heights of a line, of the button that unfolds, and of the drawn numbers; the rows' templates have the same.</summary>
    private const float S_Line = 92, S_ViewMore = 60, S_DrawnNumbers = 53;

    public LotyProjectResponse mLotyProjectResponse => order;

    public bool mIsExpandAllReocord { get; set; }

    /// <summary>Whether its numbers have been drawn.</summary>
    public bool mIsSettlemented => !string.IsNullOrEmpty(order.openCode);

    /// <summary>Whether it has lines that are not shown yet.</summary>
    public bool IsFolded => !mIsExpandAllReocord && order.orders.Count > S_FirstLines;

    public int ShownLines => IsFolded ? S_FirstLines : order.orders.Count;

    /// <summary>The height of its row, from that of a drawn one without lines.</summary>
    public float HeightFrom(float bare) =>
        bare + S_Line * ShownLines + (IsFolded ? S_ViewMore : 0) - (mIsSettlemented ? 0 : S_DrawnNumbers);
}
