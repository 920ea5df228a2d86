/// <summary>How a <see cref="UIObjectPool"/> grows when it runs low.</summary>
public enum PoolInflationType
{
    /// <summary>By one object.</summary>
    INCREMENT = 0,

    /// <summary>By as many as it has given out and still holds together.</summary>
    DOUBLE = 1,
}
