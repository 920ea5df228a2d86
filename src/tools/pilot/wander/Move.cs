namespace Tools;

/// <summary>One thing that a person could do at the moment.</summary>
/// <param name="Name">The same whenever the same thing is offered, whatever row or place it has.</param>
/// <param name="Words">The command that does it.</param>
internal sealed record Move(string Name, params string[] Words);
