/*
 * Checks the JSON envelopes of the socket: requests and replies are written in a fixed form, and
 * reading them back gives the same values. Input of the wrong shape has to give null or default
 * values instead of an exception. The last test makes up JSON for both readers and walks through
 * the result, because a bad node may raise only when it is looked at.
 */
using System.Text.Json.Nodes;
using Corvane;
using FsCheck;
using FsCheck.Fluent;
using Qel.Protocol;
using Qel.Protocol.Sockets;

namespace Protocol.Tests;

public class SocketEnvelopeTests
{
    [Fact]
    public void Requests_keep_their_order_and_leave_out_what_is_absent()
    {
        // The uuid is not set and so is left out, while the empty ssid and the empty data are
        // written.
        var request = new SocketRequest { version = "1.0.0", cmd = 10, lang = "en-US", uid = 7, token = "abc", ssid = "" };
        Assert.Equal(
            """{"version":"1.0.0","cmd":10,"lang":"en-US","uid":7,"token":"abc","ssid":"","data":{}}""",
            SerializeManager.SerializeObject(request));

        request.data["issue"] = 5;
        request.uuid = "u1";
        var read = SocketRequest.Read(SerializeManager.SerializeObject(request)!)!;
        Assert.Equal((10, 7L, "u1", 5), (read.cmd, read.uid, read.uuid, read.data["issue"]!.GetValue<int>()));
        // A key that stands twice inside data makes the whole request unreadable.
        Assert.Null(SocketRequest.Read("""{"cmd":10,"data":{"a":1,"a":2}}"""));
    }

    [Fact]
    public void Replies_carry_the_command_beside_the_record()
    {
        // The command has no place of its own in a reply; it is added to retData after the fields
        // of the record. Without a record retData holds the command alone.
        var text = SocketReply.Write(107, new CashRatioModel { ratio = 2 });
        Assert.Equal("""{"retCode":200,"retMsg":"","retData":{"ratio":2,"cmd":107}}""", text);

        var reply = SocketReply.Read(text);
        Assert.Equal((107, 200, ""), (reply.Cmd, reply.RetCode, reply.RetMsg));
        Assert.Equal(2, SerializeManager.DeserializeObject<CashRatioModel>(reply.RetData)!.ratio);
        Assert.Equal("""{"retCode":401,"retMsg":"no","retData":{"cmd":101}}""", SocketReply.Write(101, null, 401, "no"));
    }

    /// <summary>
    /// A field of the wrong type counts as absent: the cmd "5" is text and reads as 0, and a retMsg
    /// of 3 reads as null. The other fields still count.
    /// </summary>
    [Theory]
    [InlineData("""{"retCode":-1100,"retData":{"cmd":5}}""", 5, -1100, null)]
    [InlineData("""{"retCode":"x","retMsg":3,"retData":[]}""", 0, 0, null)]
    [InlineData("""{"retMsg":"m","retData":{"cmd":"5"}}""", 0, 0, "m")]
    [InlineData("[1]", 0, 0, null)]
    [InlineData("no json", 0, 0, null)]
    public void Odd_replies_read_as_nothing(string text, int cmd, int code, string? message)
    {
        var reply = SocketReply.Read(text);
        Assert.Equal((cmd, code, message), (reply.Cmd, reply.RetCode, reply.RetMsg));
    }

    [Fact]
    public void Any_json_is_read_without_raising_then_or_later()
    {
        // The envelopes' own keys, keys that differ only in case, half a character, and numbers that fit nothing.
        var keys = Gen.Elements("cmd", "data", "Data", "locations", "retData", "retMsg", "retCode", "a", "A", @"\ud800");
        var plain = Gen.Elements("1", "1.5", "1e999", "null", "true", "[]", "\"text\"", @"""\ud800""");
        // Keys are drawn independently, so one object of up to three members can hold the same key
        // twice.
        Gen<string> Objects(Gen<string> values) =>
            from count in Gen.Choose(0, 3)
            from members in keys.SelectMany(_ => values, (key, value) => $"\"{key}\":{value}").ArrayOf(count)
            select $"{{{string.Join(',', members)}}}";

        Prop.ForAll(Objects(Gen.OneOf(plain, Objects(plain))).ToArbitrary(), text =>
        {
            var request = SocketRequest.Read(text);
            LookAt(request?.data);
            LookAt(request?.locations);
            LookAt(SocketReply.Read(text).RetData);
        }).Check(Config.QuickThrowOnFailure.WithMaxTest(5000).WithQuietOnSuccess(true));
    }

    /// <summary>
    /// JsonObject looks for duplicate keys when its members are first used, and text is decoded
    /// when it is asked for, so reading alone would not show either failure.
    /// </summary>
    private static void LookAt(JsonNode? node)
    {
        if (node is JsonObject members)
            foreach (var member in members)
                LookAt(member.Value);
        else
            _ = node?.ToString();
    }
}
