namespace Engine;

/// <summary>A component that knows how large it would like to be: groups by their content, texts, pictures.</summary>
public interface IWishSize
{
    /// <summary>The width it wishes; not a number when it has no wish.</summary>
    float WishWidth { get; }

    /// <summary>The height it wishes at this width; not a number when it has no wish.</summary>
    float WishHeight(float width);
}
