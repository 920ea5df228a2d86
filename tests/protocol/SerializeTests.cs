/*
 * Fixes how SerializeManager behaves at its edges: unreadable text gives null instead of an
 * exception, failed writes are reported through OnError, and some lists are never null. The later
 * tests cover amounts that travel in cents but are read in dollars, and the cutting of gift
 * amounts.
 */
using Corvane;
using Qel.Protocol;

namespace Protocol.Tests;

public class SerializeTests
{
    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("no json")]
    [InlineData("""{"Id":null}""")]
    [InlineData("""{"Id":1.5}""")]
    [InlineData("""{"Id":99999999999}""")]
    [InlineData("""{"Id":1""")]
    [InlineData("[]")]
    public void What_does_not_convert_is_absent_as_a_whole(string? text)
    {
        // One bad member spoils the whole object: 1.5 and 99999999999 do not yield a record with
        // Id left at 0. Both overloads must agree.
        Assert.Null(SerializeManager.DeserializeObject<VoucherModuleResponse>(text));
        Assert.Null(SerializeManager.DeserializeObject(text, typeof(VoucherModuleResponse)));
    }

    [Fact]
    public void Documents_never_raise_later_either()
    {
        Assert.Null(SerializeManager.DeserializeObject(""));
        Assert.Null(SerializeManager.DeserializeObject("{"));
        // JsonNode would normally raise on a doubled name only when the object is first used, so
        // it has to be found while reading.
        Assert.Null(SerializeManager.DeserializeObject("""{"a":1,"a":2}"""));
        Assert.Equal(2, SerializeManager.DeserializeObject("""{"a":{"b":2}}""")!["a"]!["b"]!.GetValue<int>());
    }

    [Fact]
    public void Failed_writes_are_told_and_give_nothing()
    {
        var errors = new List<string>();
        // The handler is static, so the finally block removes it again, or errors of other tests
        // would land in this list.
        SerializeManager.OnError = errors.Add;
        try
        {
            Assert.Equal("", SerializeManager.SerializeObject(null));
            Assert.Empty(errors);
            // JSON has no NaN, so this write fails: null and one error. Writing null is no failure
            // and gives an empty text.
            Assert.Null(SerializeManager.SerializeObject(new CashRatioModel { ratio = double.NaN }));
            Assert.StartsWith("序列化失败 ", Assert.Single(errors));
        }
        finally
        {
            SerializeManager.OnError = null;
        }
    }

    [Fact]
    public void Lists_that_start_empty_are_never_null()
    {
        Assert.Empty(SerializeManager.DeserializeObject<AccountMemberInfo>("""{"items":null}""")!.items);
        var index = SerializeManager.DeserializeObject<CommonIndexModel>("{}")!;
        Assert.Empty(index.gameTypes);
        Assert.Equal(HomeWatchAdvertState.Close, index.HomeWatchAdvertCount);
        // The host object exists even when the text does not mention it; only its port is 0.
        Assert.Equal(0, SerializeManager.DeserializeObject<ConfigHostsConfigHosts>("{}")!.sicBoHost.port);
    }

    [Theory]
    [InlineData(BusiType.Dollar, 150, 1.5)]
    [InlineData(BusiType.Dollar, 5, 0.05)]
    [InlineData(BusiType.Coin, 150, 150)]
    public void Amounts_are_sent_in_cents_and_read_in_dollars(BusiType kind, int sent, double read)
    {
        var item = SerializeManager.DeserializeObject<ItemNumModel>($$"""{"ItemId":{{(int)kind}},"ItemNum":{{sent}}}""")!;
        Assert.Equal(read, item.ItemNum);
        Assert.Contains($"\"ItemNum\":{sent}", SerializeManager.SerializeObject(item));

        // Here the amount comes before its kind, the other way round from ItemNumModel above, so
        // the conversion may not depend on the order of members.
        var pack = SerializeManager.DeserializeObject<RechargeInfo>($$"""{"GiftItemNum":{{sent}},"giftItemId":{{(int)kind}}}""")!;
        Assert.Equal(read, pack.GiftItemNum);
        Assert.Contains($"\"GiftItemNum\":{sent}", SerializeManager.SerializeObject(pack));
    }

    [Fact]
    public void Gift_amounts_are_cut_towards_zero()
    {
        // Cutting is neither rounding, which would give 3, nor flooring, which would turn -2.9
        // into -3.
        Assert.Equal(2, new RechargeInfo { GiftItemNum = 2.9 }.GiftItemNum);
        Assert.Equal(-2, new RechargeInfo { GiftItemNum = -2.9 }.GiftItemNum);
        // With this gift the amount is first divided by 100: 199 becomes 1.99 and is cut to 1.
        Assert.Equal(1, new RechargeConfigInfoModel { giftItemId = 3, GiftItemNum = 199 }.GiftItemNum);
        Assert.Equal(-1, new RechargeConfigInfoModel { giftItemId = 3, GiftItemNum = -199 }.GiftItemNum);
    }
}
