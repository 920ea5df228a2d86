namespace Corvane;

/// <summary>The engines that <see cref="SerializeManager"/> can be asked to use; only <see cref="MainJson"/> exists.</summary>
public enum JsonParserEnum
{
    None = -1,
    MainJson = 0,
    LightJson = 1,
}
