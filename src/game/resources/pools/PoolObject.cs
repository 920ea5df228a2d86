/// <summary>On every object of a <see cref="UIObjectPool"/>: where it belongs, and whether it waits there.</summary>
public sealed class PoolObject : Component
{
    [Stored] public string poolName = "";
    [Stored] public bool isPooled;
}
