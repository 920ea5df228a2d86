namespace Engine;

/// <summary>A field that opens a list of options.</summary>
public sealed class DropDown : Component
{
    public IReadOnlyList<string> Options => throw new NotImplementedException();
    public int Index { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public event Action<int>? Changed { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public void Add(IEnumerable<string> options) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
}
