/*
 * Plays the game's side of a socket line and writes what it hears into the list it is given. Ask
 * and Leave send through SocketClient, which calls the overrides when the line comes, goes or
 * fails, and Note for the commands in Pushes. Tests compare the list in order, so the wording of
 * its entries is part of what they expect.
 */
using System.Text.Json.Nodes;

namespace Game.Tests.Net;

/// <summary>The line of a game that notes what reaches it.</summary>
internal sealed class RoomClient(SocketHost host, List<string> calls) : SocketClient(host)
{
    /// <summary>The commands whose pushes it wants.</summary>
    public int[] Pushes { get; init; } = [];

    /// <summary>Sends a command and notes the code that its handler gets.</summary>
    public void Ask(int command, string name, float timeOut = 10) =>
        SendRequest(new ClientRequest { Cmd = command, Data = new JsonObject { ["name"] = name } },
            (_, _, code) => calls.Add($"{name} {code}"), timeOut);

    /// <summary>
    /// Has no handler, so a failure to send can show up only as the "not sent" of
    /// OnNotConnectSendRequest.
    /// </summary>
    public void Leave() => SendRequest(new ClientRequest { Cmd = SocketCommandID.SOCKET_COMMAND_LEAVE }, null, 10);

    public override void RequestEntrySocket(bool isShowMask) => calls.Add("enter again");

    protected override void OnBeginListenSocket()
    {
        foreach (var command in Pushes)
        {
            // The same handler is added twice, yet the tests expect one note per message, such as
            // the single "push -1100" after a timeout.
            AddNotifyCallback(command, Note, 20);
            AddNotifyCallback(command, Note, 20);
        }
    }

    protected override void OnEndListenSocket()
    {
        foreach (var command in Pushes)
            RemoveNotifyCallback(command, Note);
    }

    protected override void OnResponseConnectSuccess(JsonNode? data, string? message, int code) => calls.Add("connected");

    protected override void OnResponseReconnect(JsonNode? data, string? message, int code) => calls.Add("connected again");

    protected override void OnResponseDisconnect(JsonNode? data, string? message, int code) => calls.Add("lost");

    protected override void OnResponseConnectTimeOut(JsonNode? data, string? message, int code) => calls.Add("no connection");

    protected override void OnNotConnectSendRequest(JsonNode? data, string? message, int code) => calls.Add("not sent");

    /// <summary>
    /// Without a name the text would end in a blank, which TrimEnd removes: "push 200".
    /// </summary>
    private void Note(JsonNode? data, string? message, int code) => calls.Add($"push {code} {data?["name"]}".TrimEnd());
}
