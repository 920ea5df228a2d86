using System.Text.Json.Nodes;

namespace Server;

/// <summary>A command to a room, from a player who has proved who he is.</summary>
internal sealed class Command(int number, Seat seat, JsonObject data) : Fields
{
    private readonly List<Action> then = [];

    public int Number => number;

    public Seat Seat => seat;

    public Player Player => seat.Player;

    /// <summary>Does something right after the answer, as pushes that must not overtake it.</summary>
    public void Then(Action action) => then.Add(action);

    internal void RunRest() => then.ForEach(static action => action());

    internal void ForgetRest() => then.Clear();

    protected override string? Find(string name) => data[name] is JsonValue value ? value.ToString() : null;
}
