using Qel.Protocol.Sockets;

namespace Server;

/// <summary>
/// A game room. Its code runs one step at a time: commands, timers and what follows an <c>await</c>. This class answers what
/// is alike everywhere: the heartbeat, the balances, leaving.
/// </summary>
internal class Room
{
    protected const int Heartbeat = 10;
    protected const int Refresh = 107;
    internal const int Gone = 999;

    private readonly SerialContext context;
    private readonly Dictionary<int, Func<Command, object?>> answers = [];
    private readonly List<Seat> seats = [];
    private CancellationTokenSource hurry = new();
    private TaskCompletionSource? sleep;

    public Room(Services services)
    {
        Services = services;
        context = new SerialContext(services.Work, services.Log);
        On(Heartbeat, static _ => null);
        On(Refresh, static command => command.Player.Balances());
    }

    protected Services Services { get; }

    protected Clock Clock => Services.Clock;

    /// <summary>Everybody who has entered.</summary>
    protected IEnumerable<Seat> Seats => seats.Where(static seat => seat.IsIn);

    /// <summary>Ends with the server.</summary>
    protected CancellationToken Stopping { get; private set; }

    /// <summary>Answers a command with a record. What the handler stores happens whole or not at all.</summary>
    protected void On(int number, Func<Command, object?> answer) => answers[number] = answer;

    /// <summary>What the room does by itself, as long as the server runs.</summary>
    protected virtual Task Play() => Task.CompletedTask;

    /// <summary>Somebody who had entered has left. He may still sit at another connection.</summary>
    protected virtual void Left(Seat seat)
    {
    }

    /// <summary>Waits in the time of the server, or until a test is in a hurry; commands are answered meanwhile.</summary>
    protected async Task Wait(double seconds)
    {
        using var either = CancellationTokenSource.CreateLinkedTokenSource(Stopping, hurry.Token);
        try
        {
            await Task.Delay(TimeSpan.FromSeconds(seconds), Clock.Time, either.Token);
        }
        catch (OperationCanceledException) when (!Stopping.IsCancellationRequested)
        {
        }
    }

    /// <summary>Waits without a timer until somebody needs the room.</summary>
    protected Task Sleep() => (sleep = new()).Task;

    /// <summary>Lets a sleeping room run on to its next wait, before this returns.</summary>
    protected void Wake() => sleep?.TrySetResult();

    /// <summary>The same push for everybody, or for those who fit.</summary>
    protected void Push(int cmd, object? record, Func<Seat, bool>? to = null)
    {
        var frame = FrameWriter.Write(SocketReply.Write(cmd, record));
        foreach (var seat in Seats.Where(to ?? (static _ => true)))
            seat.Send(frame);
    }

    /// <summary>Starts what the room does by itself; after a fault it begins anew.</summary>
    internal void Start(CancellationToken stopping)
    {
        Stopping = stopping;
        context.Post(async _ =>
        {
            while (!stopping.IsCancellationRequested)
                try
                {
                    await Play();
                    return;
                }
                catch (OperationCanceledException) when (stopping.IsCancellationRequested)
                {
                }
                catch (Exception fault)
                {
                    Services.Fail($"{GetType().Name} begins anew after a fault", fault);
                    await Task.Delay(TimeSpan.FromSeconds(1), Clock.Time, CancellationToken.None);
                }
        }, null);
    }

    /// <summary>Ends what the room waits for at the moment: the betting, a show, a pause.</summary>
    internal Task Hurry() => context.Run(() =>
    {
        var waiting = hurry;
        hurry = new();
        waiting.Cancel();
    });

    /// <summary>Does something between two steps of the room, for requests and controls that concern it.</summary>
    internal Task Run(Action action) => context.Run(action);

    /// <summary>Answers a command when its turn has come.</summary>
    internal Task Take(Connection connection, SocketRequest request) => context.Run(() => Answer(connection, request));

    internal Task Leave(Connection connection) => context.Run(() => Remove(connection));

    private void Answer(Connection connection, SocketRequest request)
    {
        if (request.cmd == Gone)
        {
            // It may come first on the next connection, where nobody sits yet.
            Remove(connection);
            return;
        }
        try
        {
            var command = new Command(request.cmd, SeatAt(connection, request), request.data);
            var answer = answers.GetValueOrDefault(request.cmd) ?? throw new Refusal("") { Code = 404 };
            if (request.cmd != Heartbeat)
                Services.CatchUp(command.Player);
            Services.Database.Do(() =>
            {
                var order = Services.Orders.Once(command.Player, command.Text("order"), () => CarryOut(command, request, answer));
                command.Seat.Send(FrameWriter.Write(order.Text));
                command.RunRest();
            });
        }
        catch (Refusal refusal)
        {
            connection.Send(FrameWriter.Write(Refuse(request, refusal)));
        }
        catch (Exception fault)
        {
            var refusal = Services.Fail($"{GetType().Name}, command {request.cmd}", fault);
            connection.Send(FrameWriter.Write(Refuse(request, refusal)));
        }
    }

    private OrderBook.Answered CarryOut(Command command, SocketRequest request, Func<Command, object?> answer)
    {
        try
        {
            var text = Services.Database.Do(() => SocketReply.Write(request.cmd, answer(command), order: request.Order));
            return new(SocketReply.Success, text);
        }
        catch (Refusal refusal)
        {
            command.ForgetRest();
            return new(refusal.Code, Refuse(request, refusal));
        }
    }

    private string Refuse(SocketRequest request, Refusal refusal)
    {
        Services.Note($"{GetType().Name}, command {request.cmd}", refusal);
        var message = Services.Texts.Say(Texts.LanguageOf(request.lang), refusal.Message, refusal.Values);
        return SocketReply.Write(request.cmd, refusal.Answer, refusal.Code, message, request.Order);
    }

    /// <summary>Checks on every command who sends it: a token can end while its connection lives on, and the seat ends with it.</summary>
    private Seat SeatAt(Connection connection, SocketRequest request)
    {
        var player = Services.Accounts.Admit(request.token ?? "", request.uuid ?? "", Texts.LanguageOf(request.lang));
        if (player is null || player.Uid != request.uid)
        {
            Remove(connection);
            throw Refusal.Unauthorized;
        }
        connection.HeardAt = Clock.Now;
        connection.Prove = () => Services.Accounts.Admit(request.token ?? "", request.uuid ?? "", player.Language) is not null;
        if (connection.Seat is { } seat && seat.Uid == player.Uid)
        {
            seat.Player = player;
            return seat;
        }
        Remove(connection);
        connection.Seat = new Seat(player, connection, Services);
        seats.Add(connection.Seat);
        return connection.Seat;
    }

    private void Remove(Connection connection)
    {
        if (connection.Seat is not { } seat)
            return;
        connection.Seat = null;
        seats.Remove(seat);
        if (seat.IsIn)
            Left(seat);
    }
}
