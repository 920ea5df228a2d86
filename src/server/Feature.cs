namespace Server;

/// <summary>
/// One feature of the server. Every class made from this one is found by itself, gets the services in its constructor and
/// says in <see cref="Open"/> what it answers.
/// </summary>
internal abstract class Feature
{
    /// <summary>The SQL that makes its tables, step by step. A step that players have run never changes: add the next one.</summary>
    public virtual IReadOnlyList<string> Tables => [];

    /// <summary>Registers requests, rooms, controls and what it adds to the replies of others. The tables are there.</summary>
    public abstract void Open(Api api);
}
