using System.Diagnostics;
using System.IO.Pipes;
using System.Text.Json;
using Corvane;
using Desktop;
using Engine;
using Qel.Protocol.Json;

namespace Tools;

/// <summary>
/// The game once more, in a process of its own beside this one: with the same player, as after a new start, or with another one on his own
/// phone. It plays against the server of this process, and moves its clock; the game of this process stands still meanwhile.
/// </summary>
/// <param name="Folder">The player's files.</param>
/// <param name="Now">What the clock says.</param>
/// <param name="Zone">Where the player is.</param>
internal sealed record Visit(string Folder, DateTimeOffset Now, string Zone, ServerNote Server)
{
    private const string Variable = "BRENLO_PILOT_VISIT";

    private StreamWriter? questions;
    private StreamReader? answers;

    /// <summary>The handles of the pipes to the first process and back.</summary>
    public string[] Pipes { get; init; } = [];

    /// <summary>What this process was started for; nothing when it is the first.</summary>
    public static Visit? Own { get; } =
        Environment.GetEnvironmentVariable(Variable) is { } text ? JsonSerializer.Deserialize<Visit>(text, ProtocolJson.Options) : null;

    /// <summary>Plays a script there; what goes wrong ends this one too.</summary>
    public void Play(string script, Stage host)
    {
        PlayerPrefsManager.Save();
        using var asked = new AnonymousPipeServerStream(PipeDirection.In, HandleInheritability.Inheritable);
        using var answered = new AnonymousPipeServerStream(PipeDirection.Out, HandleInheritability.Inheritable);
        var tools = Path.Combine(AppContext.BaseDirectory, "brenlo-tools.dll");
        var start = new ProcessStartInfo(Programs.Find("dotnet"), [tools, "pilot", script]) { RedirectStandardError = true };
        var ours = this with { Pipes = [asked.GetClientHandleAsString(), answered.GetClientHandleAsString()] };
        start.Environment[Variable] = JsonSerializer.Serialize(ours, ProtocolJson.Options);
        using var game = Process.Start(start)!;
        asked.DisposeLocalCopyOfClientHandle();
        answered.DisposeLocalCopyOfClientHandle();
        var errors = game.StandardError.ReadToEndAsync();
        Serve(new StreamReader(asked), new StreamWriter(answered) { AutoFlush = true }, host);
        game.WaitForExit();
        if (game.ExitCode != 0)
            throw new Fault(errors.Result.Trim());
    }

    /// <summary>Has the first process move the server's clock.</summary>
    public void Advance(TimeSpan span) => Ask(new(span, null));

    /// <summary>What the server counts beyond the game of the first process.</summary>
    public Traffic Unmatched() => Ask(new(default, null)).Unmatched;

    /// <summary>Has the first process change the server's world.</summary>
    public string Control(string[] words) => Ask(new(default, words)).Text;

    private static void Serve(StreamReader questions, StreamWriter answers, Stage host)
    {
        while (questions.ReadLine() is { } line)
        {
            var question = JsonSerializer.Deserialize<Question>(line)!;
            Answer answer;
            try
            {
                host.Advance(question.Span);
                answer = new(question.Control is { } words ? host.Control(words) : "", false, host.Unmatched());
            }
            catch (Fault fault)
            {
                answer = new(fault.Message, true);
            }
            answers.WriteLine(JsonSerializer.Serialize(answer));
        }
    }

    private Answer Ask(Question question)
    {
        questions ??= new(new AnonymousPipeClientStream(PipeDirection.Out, Pipes[0])) { AutoFlush = true };
        answers ??= new(new AnonymousPipeClientStream(PipeDirection.In, Pipes[1]));
        questions.WriteLine(JsonSerializer.Serialize(question));
        var answer = JsonSerializer.Deserialize<Answer>(answers.ReadLine() ?? throw new Fault("The first player's pilot has ended."))!;
        return answer.IsFault ? throw new Fault(answer.Text) : answer;
    }

    private sealed record Question(TimeSpan Span, string[]? Control);

    private sealed record Answer(string Text, bool IsFault, Traffic Unmatched = default);
}
