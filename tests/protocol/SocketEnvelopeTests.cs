using Corvane;
using Qel.Protocol;
using Qel.Protocol.Sockets;

namespace Protocol.Tests;

public class SocketEnvelopeTests
{
    [Fact]
    public void Requests_keep_their_order_and_leave_out_what_is_absent()
    {
        var request = new SocketRequest { version = "1.0.0", cmd = 10, lang = "en-US", uid = 7, token = "abc", ssid = "" };
        Assert.Equal("""{"version":"1.0.0","cmd":10,"lang":"en-US","uid":7,"token":"abc","ssid":"","data":{}}""", SerializeManager.SerializeObject(request));

        request.data["issue"] = 5;
        request.uuid = "u1";
        var read = SocketRequest.Read(SerializeManager.SerializeObject(request)!)!;
        Assert.Equal((10, 7L, "u1", 5), (read.cmd, read.uid, read.uuid, read.data["issue"]!.GetValue<int>()));
        Assert.Null(SocketRequest.Read("""{"cmd":10,"data":{"a":1,"a":2}}"""));
    }

    [Fact]
    public void Replies_carry_the_command_beside_the_record()
    {
        var text = SocketReply.Write(107, new CashRatioModel { ratio = 2 });
        Assert.Equal("""{"retCode":200,"retMsg":"","retData":{"ratio":2,"cmd":107}}""", text);

        var reply = SocketReply.Read(text);
        Assert.Equal((107, 200, ""), (reply.Cmd, reply.RetCode, reply.RetMsg));
        Assert.Equal(2, SerializeManager.DeserializeObject<CashRatioModel>(reply.RetData)!.ratio);
        Assert.Equal("""{"retCode":401,"retMsg":"no","retData":{"cmd":101}}""", SocketReply.Write(101, null, 401, "no"));
    }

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
}
