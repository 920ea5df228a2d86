namespace Engine;

/// <summary>A component that takes keys while no field is typed in and a press could reach it.</summary>
public interface IKeyTarget
{
    /// <summary>False for a key that it has no use for.</summary>
    bool Strike(Key key);
}
