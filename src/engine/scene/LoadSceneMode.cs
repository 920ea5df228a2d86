namespace Engine;

/// <summary>Whether a new scene comes in place of the old one or beside it.</summary>
public enum LoadSceneMode
{
    Single,
    Additive,
}
