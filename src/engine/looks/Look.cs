namespace Engine;

/// <summary>How a box and the text on it are drawn: the values of one or several named looks together.</summary>
public sealed class Look
{
    private static readonly Dictionary<string, Action<Look, string>> Attributes = new()
    {
        ["fill"] = static (look, value) => look.Fill = Gradient.Parse(value),
        ["glow"] = static (look, value) => look.Glow = Gradient.Parse(value),
        ["stripes"] = static (look, value) => look.Stripes = Stroke.Parse(value),
        ["corner"] = static (look, value) => look.Corner = Corners.Parse(value),
        ["border"] = static (look, value) => look.Border = Stroke.Parse(value),
        ["edge"] = static (look, value) => look.Edge = Stroke.Parse(value),
        ["light"] = static (look, value) => look.Light = Stroke.Parse(value),
        ["shadow"] = static (look, value) => look.Shadows = Shadow.ParseAll(value),
        ["inner"] = static (look, value) => look.InnerShadows = Shadow.ParseAll(value),
        ["picture"] = static (look, value) => look.ReadPicture(value),
        ["picture-shadow"] = static (look, value) => look.PictureShadow = Shadow.ParseAll(value).FirstOrDefault(),
        ["font"] = static (look, value) => look.ReadFont(value),
        ["text-fill"] = static (look, value) => look.TextFill = Gradient.Parse(value),
        ["text-shadow"] = static (look, value) => look.TextShadows = Shadow.ParseAll(value),
        ["text-edge"] = static (look, value) => look.TextEdge = Stroke.Parse(value),
        ["spacing"] = static (look, value) => look.Spacing = LookValue.Number(value),
        ["size"] = static (look, value) => look.Size = LookValue.Size(value),
        ["padding"] = static (look, value) => look.Padding = LookValue.Edges(value),
        ["key"] = static (look, value) => look.Key = Enum.TryParse<Key>(value, out var key)
            ? key
            : throw new FormatException($"there is no key \"{value}\""),
        ["gap"] = static (look, value) => look.Gap = LookValue.Number(value),
    };

    private static readonly Dictionary<string, int> Weights = new()
    {
        ["light"] = 300, ["regular"] = 400, ["medium"] = 500, ["semibold"] = 600, ["bold"] = 700, ["extrabold"] = 800,
    };

    /// <summary>Fills the box.</summary>
    public Gradient? Fill { get; private set; }

    /// <summary>Lies over the fill: a gloss or a spot of light.</summary>
    public Gradient? Glow { get; private set; }

    /// <summary>Upright stripes over the fill, as far apart as they are wide.</summary>
    public Stroke Stripes { get; private set; }

    public Corners Corner { get; private set; }

    /// <summary>Runs along the inside of the box.</summary>
    public Stroke Border { get; private set; }

    /// <summary>The thickness that shows below the box; a pressed button sinks onto it.</summary>
    public Stroke Edge { get; private set; }

    /// <summary>A line of light along the upper edge.</summary>
    public Stroke Light { get; private set; }

    public IReadOnlyList<Shadow> Shadows { get; private set; } = [];

    public IReadOnlyList<Shadow> InnerShadows { get; private set; } = [];

    /// <summary>The path of a sprite that is drawn on the box.</summary>
    public string Picture { get; private set; } = "";

    /// <summary>How high the picture is; null for its own size, or smaller where that does not fit.</summary>
    public Length? PictureHeight { get; private set; }

    /// <summary>Falls from the picture's shape; none without a colour.</summary>
    public Shadow PictureShadow { get; private set; }

    /// <summary>Where the picture's middle stands, from the upper left.</summary>
    public (Length X, Length Y) PictureMiddle { get; private set; } = (new Length(0, 0.5f), new Length(0, 0.5f));

    /// <summary>The colour of a text; null when the look has none.</summary>
    public Color? TextColor { get; private set; }

    /// <summary>The size of a text; 0 when the look has none.</summary>
    public int TextSize { get; private set; }

    /// <summary>From 300, light, to 800, extra bold; 0 when the look has none.</summary>
    public int TextWeight { get; private set; }

    public bool Italic { get; private set; }

    /// <summary>Fills the letters in place of the colour, over the height of a line.</summary>
    public Gradient? TextFill { get; private set; }

    public IReadOnlyList<Shadow> TextShadows { get; private set; } = [];

    /// <summary>An outline around the letters.</summary>
    public Stroke TextEdge { get; private set; }

    /// <summary>Space added between letters.</summary>
    public float Spacing { get; private set; }

    /// <summary>The size a thing of this look has unless its template gives another; not a number where the look has none.</summary>
    public System.Numerics.Vector2 Size { get; private set; } = new(float.NaN);

    /// <summary>Free space inside, for the rows and columns of this look.</summary>
    public Edges Padding { get; private set; }

    /// <summary>Free space between the parts of a row or column of this look.</summary>
    public float Gap { get; private set; }

    /// <summary>The key that presses a button of this look.</summary>
    public Key Key { get; private set; }

    /// <summary>Whether there is an attribute of this name.</summary>
    public static bool Has(string attribute) => Attributes.ContainsKey(attribute);

    /// <summary>Sets one attribute; a <see cref="FormatException"/> says what is wrong with its value.</summary>
    internal void Set(string attribute, string value)
    {
        if (!Attributes.TryGetValue(attribute, out var set))
            throw new FormatException($"a look has no attribute \"{attribute}\"");
        set(this, value.Trim());
    }

    /// <summary>A path, perhaps with a height, perhaps with the place of its middle.</summary>
    private void ReadPicture(string value)
    {
        var words = LookValue.Words(value);
        if (words.Length is not (1 or 2 or 4))
            throw new FormatException($"\"{value}\" is not a picture, perhaps with its height and the place of its middle");
        Picture = words[0] == "none" ? "" : words[0];
        PictureHeight = words.Length > 1 ? Length.Parse(words[1]) : null;
        if (words.Length == 4)
            PictureMiddle = (Length.Parse(words[2]), Length.Parse(words[3]));
    }

    /// <summary>Colour, size and weight in any order; what is not named stays as it is.</summary>
    private void ReadFont(string value)
    {
        foreach (var word in LookValue.Words(value))
            if (word[0] == '#')
            {
                TextColor = LookValue.Color(word);
                TextFill = null;
            }
            else if (Weights.TryGetValue(word, out var weight))
                TextWeight = weight;
            else if (word == "italic")
                Italic = true;
            else
                TextSize = (int)LookValue.Number(word);
    }
}
