/*
 * Drives a RoomClient against a ScriptedRoom over a real loopback connection and checks the order
 * in which the game hears of answers, failures and new lines. Most tests begin with Connect, which
 * brings up a line, clears mCalls and sets second 0 for PassTo. After that a test changes how the
 * room behaves, lets game time pass and compares mCalls with what it expects. Await is the
 * exception: it waits in real time for the room, with the game's clock at rest.
 */
using Qel.Protocol.Sockets;

namespace Game.Tests.Net;

/// <summary>The line to a game room: what reaches the game when all is well, and when the room or the road fails.</summary>
public sealed class SocketTests : NetWorld
{
    private const int Enter = 100;
    private const int Bet = 101;
    private const double Step = 0.1;
    /// <summary>
    /// A well-formed reply to command 555, which no test sends. With it the line is not silent, and
    /// yet the request stays unanswered.
    /// </summary>
    private const string Noise = """{"retCode":200,"retData":{"cmd":555}}""";

    private readonly string mFolder = Directory.CreateTempSubdirectory("brenlo-room-").FullName;
    private readonly List<string> mCalls = [];
    private readonly ScriptedRoom mRoom;
    private readonly RoomClient mClient;
    /// <summary>
    /// Handed to NetWorld through IsHeldUp; tests set it for stretches in which the room withholds
    /// an answer or a greeting, or the line breaks.
    /// </summary>
    private bool mIsIgnored;
    private long mStart;

    public SocketTests()
    {
        mRoom = new ScriptedRoom(mFolder);
        mClient = new RoomClient(mRoom.Address, mCalls) { Pushes = [Enter] };
    }

    protected override bool IsHeldUp => mIsIgnored;

    [Fact]
    public void Commands_sent_before_there_is_a_line_go_out_in_order_and_are_answered_on_the_main_thread()
    {
        OauthDataMgr.SaveUserInfoData(new OauthResponseModel { uid = 7, token = new OauthTokenInfo { tokenValue = "secret" } });
        mClient.StartSocketPlay();
        mClient.Ask(Enter, "first");
        mClient.Ask(Enter, "second");
        mClient.Ask(Bet, "bet");
        Pass(0.2);

        // The first answer to Enter ends both waiting requests, the newest first, and then reaches
        // the push handler. The second answer finds no request left and yields only the second
        // "push 200".
        Assert.Equal(["connected", "second 200", "first 200", "push 200", "push 200", "bet 200"], mCalls);
        Assert.Equal(["first", "second", "bet"], mRoom.Heard.Select(static request => $"{request.data["name"]}"));
        Assert.All(mRoom.Heard,
            static request => Assert.Equal((7L, "secret", "1.2.3", "device-1", ""),
                (request.uid, request.token, request.version, request.uuid, request.ssid)));
    }

    [Fact]
    public void A_missing_answer_ends_all_requests_of_its_command_after_the_time_of_the_oldest()
    {
        Connect();
        mRoom.Answer = static _ => Noise;
        mIsIgnored = true;
        mClient.Ask(Enter, "old");
        mClient.Ask(Bet, "patient", 30);
        Pass(3, Step);
        mClient.Ask(Enter, "young");
        // Whole seconds count: the eleventh is the first that is more than ten away.
        PassTo(10);
        Assert.Empty(mCalls);
        // "old" was sent at second 0 and "young" at 3, both with 10 seconds. When the time of
        // "old" is up, "young" ends with it after only about 8 seconds, because they share a
        // command. "patient" has another command and 30 seconds, so it stays.
        PassTo(11);
        Assert.Equal(["young -1100", "old -1100", "push -1100"], mCalls);
        // This late answer finds no request of its command waiting. The 20 seconds after it take
        // the test past second 31, where "patient" ends.
        mRoom.Push(FrameWriter.Write(SocketReply.Write(Enter)));
        Pass(20, Step);

        Assert.Equal("patient -1100", mCalls[^1]);
    }

    [Fact]
    public void A_lost_line_fails_what_waits_and_what_follows_and_nothing_of_it_is_sent_later()
    {
        Connect();
        mRoom.Answer = static _ => Noise;
        mIsIgnored = true;
        mClient.Ask(Enter, "one");
        mClient.Ask(Enter, "two");
        Pass(0.1);
        Await(() => mRoom.Commands.Length == 2);
        // No frame passes between this and the hang-up, so the command is still unsent when the
        // line breaks. It must fail like the two that were sent.
        mClient.Ask(Bet, "unsent");
        mRoom.HangUp(isPolite: false);
        PassUntil(() => mCalls.Contains("lost"));
        Assert.Equal(["two -1000", "one -1000", "push -1000", "unsent -1000", "lost"], mCalls);

        mClient.Ask(Bet, "hopeless");
        Assert.Equal("hopeless -1004", mCalls[^1]);
        mClient.Leave();
        mRoom.Answer = static request => SocketReply.Write(request.cmd);
        mIsIgnored = false;
        PassUntil(() => mCalls.Contains("connected again"));
        mClient.Ask(Bet, "new");
        Pass(0.2);

        // The first five notes were checked above. With no line, -1004 comes at once and "not
        // sent" in a later frame, here once for "hopeless" and once for the farewell.
        Assert.Equal(["hopeless -1004", "not sent", "not sent", "connected again", "new 200"], mCalls[5..]);
        // A farewell sent after all would appear here as an entry with an empty name.
        Assert.Equal(["one", "two", "new"], mRoom.Heard.Select(static request => $"{request.data["name"]}"));
    }

    [Fact]
    public void Without_a_first_line_the_game_hears_of_it_once_and_only_the_farewell_waits_on()
    {
        mRoom.Close();
        mClient.StartSocketPlay();
        mClient.Ask(Bet, "bet");
        mClient.Leave();
        Pass(4.9);
        Assert.Empty(mCalls);
        Pass(5);
        // The failure shows between 4.9 and 9.9 seconds. The farewell has no handler and leaves no
        // note, but it is still waiting: once the room opens, it is the first command to arrive,
        // and "bet" never does.
        Assert.Equal(["bet -1000", "no connection"], mCalls);

        mRoom.Open();
        PassUntil(() => mRoom.Commands.Length > 0);
        Assert.Equal(["connected"], mCalls[2..]);
        Assert.Equal(SocketCommandID.SOCKET_COMMAND_LEAVE, mRoom.Commands[0]);
        Assert.DoesNotContain(Bet, mRoom.Commands);
    }

    [Fact]
    public void A_silent_line_is_asked_for_a_sign_of_life_and_replaced_when_there_is_none()
    {
        Connect();
        PassTo(5);
        Assert.Empty(mRoom.Commands);
        PassTo(6);
        Assert.Equal([SocketCommandID.SOCKET_COMMAND_BREAK], mRoom.Commands);
        PassTo(120);
        // A sign of life every 6 seconds makes 20 in 120 seconds. The room answers each one, so
        // the first line still stands.
        Assert.Equal((1, 20), (mRoom.Connections, mRoom.Commands.Length));

        mRoom.Answer = static _ => null;
        mIsIgnored = true;
        // The last answer came at about second 120. Forty seconds of silence are not yet enough to
        // give up the line.
        PassTo(160);
        Assert.Equal(1, mRoom.Connections);
        PassTo(170);
        PassUntil(() => mRoom.Connections == 2);
    }

    [Fact]
    public void A_room_that_has_said_nothing_for_a_minute_is_entered_again_once()
    {
        mRoom.Close();
        mClient.StartSocketPlay();
        Pass(59, 1);
        Assert.DoesNotContain("enter again", mCalls);
        // After 159 seconds in all, the failed attempts since the start have still given only one
        // "no connection" and one "enter again".
        Pass(100, 1);
        Assert.Equal(["no connection", "enter again"], mCalls);
    }

    /// <summary>
    /// The first row keeps the name but makes the app trust the root of another certificate. The
    /// second keeps the right root and reaches the same address in its IPv6 form, a name the
    /// certificate is not accepted for. Either way the handshake must fail before any command goes
    /// out.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1", false)]
    [InlineData("::ffff:127.0.0.1", true)]
    public void Nothing_is_told_to_a_room_with_a_foreign_root_or_another_name(string name, bool isRootKnown)
    {
        if (!isRootKnown)
        {
            var foreign = Directory.CreateDirectory(Path.Combine(mFolder, "foreign")).FullName;
            // Needs the global prefix because a plain Server means the property of NetWorld here.
            global::Server.Certificates.Load(foreign).Dispose();
            Engine.Host.TrustedRoot = Path.Combine(foreign, global::Server.Certificates.Root);
        }
        var log = new System.Collections.Concurrent.ConcurrentQueue<string>();
        ApplicationManager.mIsDebugLog = true;
        Engine.Log.Sink = (_, line) => log.Enqueue(line);
        var client = new RoomClient(new SocketHost(name, mRoom.Address.port), mCalls);
        client.StartSocketPlay();
        client.Ask(Bet, "bet");
        Pass(6, 0.5);

        Assert.Equal(["bet -1000", "no connection"], mCalls);
        Assert.Contains(log, static line => line.StartsWith("Authentication failed"));
        Assert.Empty(mRoom.Commands);
    }

    [Fact]
    public void Only_the_newest_attempt_of_a_started_client_becomes_its_line()
    {
        var greeting = new TaskCompletionSource();
        mRoom.Greeting = () => greeting.Task;
        mIsIgnored = true;
        mClient.StartSocketPlay();
        Pass(14, Step);
        // Lets go every attempt that has piled up in 14 seconds. Those the client has given up
        // fail in their handshake, so the room counts one connection.
        greeting.SetResult();
        mIsIgnored = false;
        PassUntil(() => mCalls.Contains("connected"));
        Pass(10, Step);
        Assert.Equal(1, mRoom.Connections);

        greeting = new TaskCompletionSource();
        mRoom.Greeting = () => greeting.Task;
        mClient.StopSocketPlay(true);
        mClient.StartSocketPlay();
        mIsIgnored = true;
        Pass(4, Step);
        // Stops the client while its attempt still waits for the greeting. The greeting that
        // follows must not give the stopped client a line, so the count stays at 1.
        mClient.StopSocketPlay(true);
        greeting.SetResult();
        mIsIgnored = false;
        Pass(10, Step);
        Assert.Equal((1, false), (mRoom.Connections, mClient.Connected));
    }

    [Fact]
    public void A_slow_line_is_given_its_time_and_a_new_start_waits_for_nothing()
    {
        using var hasBegun = new ManualResetEventSlim();
        mRoom.Greeting = () =>
        {
            // The delay runs on the test's clock and has to exist before that clock moves on, or
            // its 9 seconds would begin too late. That is why the event is set after it and the
            // test waits for the event.
            var greeting = Task.Delay(TimeSpan.FromSeconds(9), Time);
            hasBegun.Set();
            return greeting;
        };
        mIsIgnored = true;
        mClient.StartSocketPlay();
        Pass(Step, Step);
        Assert.True(hasBegun.Wait(TimeSpan.FromSeconds(30)));
        Pass(10, Step);
        mIsIgnored = false;
        PassUntil(() => mCalls.Contains("connected"));

        mRoom.Greeting = static () => Task.CompletedTask;
        mClient.StopSocketPlay(true);
        mClient.StartSocketPlay();
        Pass(Step, Step);
        Assert.True(mClient.Connected);
    }

    [Fact]
    public void After_a_minute_in_the_background_the_line_is_closed_until_a_page_wants_it_again()
    {
        Connect();
        SocketClient.OnAppFocusChange(false);
        PassTo(59);
        Assert.True(mClient is { Connected: true, mIsListeningSocket: true });
        PassTo(60);
        Assert.True(mClient is { Connected: false, mIsListeningSocket: false });
        // Coming back to the front does not reopen the line; only StartSocketPlay does. The empty
        // mCalls shows that the game was not told "lost" either.
        SocketClient.OnAppFocusChange(true);
        PassTo(70);
        Assert.Equal((1, 0), (mRoom.Connections, mCalls.Count));

        mClient.StartSocketPlay();
        PassUntil(() => mCalls.Contains("connected again"));
    }

    [Fact]
    public void A_room_that_ended_politely_or_talks_nonsense_is_left_for_a_new_line()
    {
        Connect();
        mIsIgnored = true;
        mRoom.HangUp(isPolite: true);
        // Both ends are asked, since the room may count the new connection before the client takes
        // it for its line.
        PassUntil(() => mRoom.Connections == 2 && mClient.Connected);
        mRoom.Answer = static _ => null;
        mRoom.Push(FrameWriter.Write("no JSON"));
        mRoom.Push([0x42, 0x41, 0x41, 0x41, 3, 0, 0, 0, 1, 2, 3]);
        PassUntil(() => mRoom.Connections == 3);
    }

    [Fact]
    public void What_follows_a_handler_that_fails_comes_with_the_next_frame()
    {
        Engine.Log.Sink = static (_, _) => { };
        // Both actions are queued before the first frame. The one that throws ends the work of
        // that frame, and the one behind it is kept for the next.
        AppObserver.RunUIAction(mClient, 0, null, "", 0, static (_, _, _) => throw new InvalidOperationException("a page's fault"));
        AppObserver.RunUIAction(mClient, 0, null, "later", 0, (_, message, _) => mCalls.Add(message!));

        Loop.Step();
        Assert.Empty(mCalls);
        Loop.Step();
        Assert.Equal(["later"], mCalls);
    }

    public override void Dispose()
    {
        // The clients stop first, so that none tries for a new line while the room goes down.
        SocketClient.StopAllSocket(true);
        mRoom.Dispose();
        Directory.Delete(mFolder, true);
        base.Dispose();
    }

    /// <summary>Begins a test with a line that stands, at second 0.</summary>
    private void Connect()
    {
        mClient.StartSocketPlay();
        PassUntil(() => mCalls.Contains("connected"));
        // The client may report its line before the room has counted it, and tests push and hang
        // up right after this.
        Await(() => mRoom.Connections == 1);
        mCalls.Clear();
        mStart = ForwardClock.Second;
    }

    /// <summary>Goes on to the end of a second.</summary>
    private void PassTo(int second)
    {
        // Stops late in the second but still within it: with steps of 0.1, PassTo(10) ends between
        // 10.85 and 10.95 after mStart. What is due in that second has then happened, and nothing
        // of the next has.
        while (ForwardClock.Now.TotalSeconds < mStart + second + 0.85)
            Pass(Step, Step);
    }

    /// <summary>Waits for the room while the clock stands still.</summary>
    private static void Await(Func<bool> isSo) => Assert.True(SpinWait.SpinUntil(isSo, TimeSpan.FromSeconds(10)), "It never happens.");

    private void PassUntil(Func<bool> isSo)
    {
        // Gives up after 10,000 steps of 0.1, about 1,000 seconds of game time.
        for (var patience = 0; !isSo(); patience++)
        {
            Assert.True(patience < 10_000, "It never happens.");
            Pass(Step, Step);
        }
    }
}
