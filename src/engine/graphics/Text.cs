using SkiaSharp;

namespace Engine;

/// <summary>A text with colour and size tags, shaped and wrapped.</summary>
public class Text : Graphic, IWishSize
{
    /// <summary>A text that shrinks to fit is made smaller in steps, down to this.</summary>
    private const float LeastScale = 0.4f, ScaleStep = 0.96f;

    /// <summary>One that may be shortened stays larger.</summary>
    private const float LeastScaleOfShortened = 0.8f;

    private string look = "", value = "";
    private Font? font;
    private int fontSize = 26;
    private FontStyle style;
    private TextAlign align = TextAlign.Center;
    private bool wrap, shrink, shorten, tags = true;
    private float spacing;
    private Edges padding;
    private Gradient? fill;
    private IReadOnlyList<Shadow> shadows = [];
    private Stroke edge;

    private ShapedText? shaped;
    private TextLines? lines;
    private (float Width, LineEnds Ends) linesMade;

    public Text() => HitTarget = false;

    /// <summary>
    /// Named looks, of which only what they say about texts counts. Setting it sets colour, size, typeface and the like; set after it,
    /// those win.
    /// </summary>
    [Stored]
    public string Look
    {
        get => look;
        set
        {
            look = value;
            if (value.Length > 0)
                Wear(Looks.Find(value));
        }
    }

    /// <summary>Knows the tags &lt;color=#rrggbb&gt; and &lt;size=n&gt;; any other is shown as it stands.</summary>
    [Stored] public string Value { get => value; set => ChangeLetters(ref this.value, value ?? ""); }

    /// <summary>The usual typeface in the regular weight when none is set.</summary>
    [Stored] public Font? Font { get => font.OrNull(); set => ChangeLetters(ref font, value); }

    [Stored] public int FontSize { get => fontSize; set => ChangeLetters(ref fontSize, value); }
    [Stored] public FontStyle Style { get => style; set => ChangeLetters(ref style, value); }

    /// <summary>In the middle stand capitals and figures.</summary>
    [Stored] public TextAlign Align { get => align; set => Change(ref align, value); }

    /// <summary>Breaks lines at the rectangle's width; those of a centred text end at a pause or are about equally long.</summary>
    [Stored] public bool Wrap { get => wrap; set => ChangeLetters(ref wrap, value); }

    /// <summary>Makes the letters smaller when the text does not fit its rectangle.</summary>
    [Stored] public bool Shrink { get => shrink; set => Change(ref shrink, value); }

    /// <summary>Ends in "…" when the text does not fit on its line, even a little smaller: for names.</summary>
    [Stored] public bool Shorten { get => shorten; set => Change(ref shorten, value); }

    /// <summary>Off, tags are shown as they stand: for what players have written.</summary>
    [Stored] public bool Tags { get => tags; set => ChangeLetters(ref tags, value); }

    /// <summary>Space added between letters.</summary>
    [Stored] public float Spacing { get => spacing; set => ChangeLetters(ref spacing, value); }

    /// <summary>Fills the letters over the height of a line, tinted by the colour.</summary>
    [Stored] public Gradient? Fill { get => fill; set => Change(ref fill, value); }

    [Stored] public IReadOnlyList<Shadow> Shadows { get => shadows; set => Change(ref shadows, value); }

    /// <summary>A line around the letters. An <see cref="Outline"/> beside the text wins over it.</summary>
    [Stored] public Stroke Edge { get => edge; set => Change(ref edge, value); }

    /// <summary>Free space between the rectangle and the letters; it is not part of the preferred sizes.</summary>
    [Stored] public Edges Padding { get => padding; set => ChangeLayout(ref padding, value); }

    /// <summary>Its width on one line, whatever the rectangle.</summary>
    public float PreferredWidth => Shaped.OneLine.Width;

    /// <summary>Its height, wrapped at the rectangle's width if it wraps.</summary>
    public float PreferredHeight => LinesAt(Box.Width).Height;

    /// <summary>How many characters fit the rectangle.</summary>
    public int VisibleCharacters
    {
        get
        {
            var box = Box;
            var full = wrap ? Shaped.Break(box.Width) : Shaped.OneLine;
            return full.Lines.Where(line => line.Top + line.Height <= box.Height + 0.01f)
                .Sum(line => Shaped.Fitting(line.Start, line.End, box.Width));
        }
    }

    /// <summary>What its capitals and figures cover in the object's own space; that may be more than the rectangle.</summary>
    public Area Letters
    {
        get
        {
            var placed = Placed;
            var lines = placed.Lines.Lines;
            var top = placed.Top;
            var left = lines.Min(line => placed.Start(line).X);
            return Area.Between(placed.ToOwn(left, top + lines[^1].Baseline),
                placed.ToOwn(left + placed.Lines.Width, top + lines[0].CapTop));
        }
    }

    float IWishSize.WishWidth => PreferredWidth + padding.Across;

    float IWishSize.WishHeight(float width) => LinesAt(width - padding.Across).Height + padding.Down;

    /// <summary>Whether [-1#terms] is a link.</summary>
    private protected virtual bool HasLinks => false;

    internal bool HasMeshEffects => Object.Components.Any(static component => component is MeshEffect { Enabled: true });

    internal Stroke ShownEdge =>
        Object.Get<Outline>() is { Enabled: true } outline ? new Stroke(outline.Width, Gradient.Of(outline.Color)) : edge;

    /// <summary>What the input field whose label this is shows beside the letters.</summary>
    internal FieldView? Field { get; set; }

    /// <summary>Where the letters stand now.</summary>
    internal PlacedText Placed
    {
        get
        {
            var own = Box;
            var placed = new PlacedText(LinesAt(own.Width), own, align);
            var least = shorten ? LeastScaleOfShortened : shrink ? LeastScale : 1;
            while (!placed.Fits && placed.Scale > least)
            {
                var scale = placed.Scale * ScaleStep;
                placed = new PlacedText(LinesAt(own.Width / scale), own, align, scale);
            }
            return shorten && !placed.Fits ? placed with { Lines = Shortened(placed.Space.X) } : placed;
        }
    }

    /// <summary>The rectangle without the padding.</summary>
    private Area Box
    {
        get
        {
            var own = Rect.Own;
            return new Area(own.X + padding.Left, own.Y + padding.Bottom, own.Width - padding.Across, own.Height - padding.Down);
        }
    }

    private ShapedText Shaped => shaped ??= Shape(value, tags);

    /// <summary>Takes over all that the look says about texts; colour, size and weight stay where it has none.</summary>
    public void Wear(Look worn)
    {
        Color = worn.TextColor ?? Color;
        FontSize = worn.TextSize > 0 ? worn.TextSize : FontSize;
        Font = worn.TextWeight > 0 ? Font.Of(worn.TextWeight) : Font;
        Style = worn.Italic ? Style | FontStyle.Italic : Style & ~FontStyle.Italic;
        Fill = worn.TextFill;
        Shadows = worn.TextShadows;
        Edge = worn.TextEdge;
        Spacing = worn.Spacing;
    }

    /// <summary>The colour that a stretch has of its own, by a tag or as a link.</summary>
    internal virtual Color? ColorOf(Stretch stretch) => stretch.Color;

    /// <summary>Has it shaped again, because fonts changed.</summary>
    internal void Reshape()
    {
        shaped = null;
        lines = null;
        Move();
    }

    protected internal override void Draw(SKCanvas canvas)
    {
        if (value.Length == 0 && Field is null)
            return;
        var placed = Placed;
        canvas.Save();
        placed.Enter(canvas);
        if (Field is null)
            TextPainter.Draw(canvas, this, placed);
        else
            Field.Draw(canvas, placed, Color, () => TextPainter.Draw(canvas, this, placed));
        canvas.Restore();
    }

    /// <summary>Six vertices a letter: top left, top right, bottom right, bottom right, bottom left, top left.</summary>
    protected internal override void BuildMesh(Mesh mesh) => TextMesh.Build(mesh, this, Placed);

    private ShapedText Shape(string text, bool withTags)
    {
        var (plain, stretches) = Markup.Read(text, fontSize, withTags, HasLinks);
        return new ShapedText(plain, stretches, Font ?? Font.Of(400), style, fontSize, spacing);
    }

    /// <summary>As much of the beginning as leaves room for the sign that more would follow.</summary>
    private TextLines Shortened(float width)
    {
        const string more = "…";
        var plain = Shaped.Plain;
        var count = Shaped.Fitting(0, plain.Length, width - Shape(more, false).OneLine.Width);
        return Shape(plain[..count].TrimEnd() + more, false).OneLine;
    }

    private TextLines LinesAt(float width)
    {
        if (!wrap)
            return Shaped.OneLine;
        var ends = Field is not null ? LineEnds.Late : (int)align % 3 == 1 ? LineEnds.Even : LineEnds.Tidy;
        if (lines is null || linesMade != (width, ends))
        {
            lines = Shaped.Break(width, ends);
            linesMade = (width, ends);
        }
        return lines;
    }

    /// <summary>Has it drawn again, and laid out if its size rules anything: a counter that stands by itself moves nothing.</summary>
    private void Move()
    {
        if (Object is null)
            return;
        Redraw();
        if (Rect.Fit is not null || Object.Parent?.Rect.Group is not null)
            Layout.Changed(Rect);
    }

    private void ChangeLayout<T>(ref T field, T to)
    {
        if (EqualityComparer<T>.Default.Equals(field, to))
            return;
        field = to;
        Move();
    }

    private void ChangeLetters<T>(ref T field, T to)
    {
        if (EqualityComparer<T>.Default.Equals(field, to))
            return;
        field = to;
        Reshape();
    }
}
