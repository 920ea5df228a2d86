namespace Server.Wallet;

/// <summary>The accounts that money is sent to. A wrong one can't be changed later, so what can't be one is refused.</summary>
internal static class PayoutAddress
{
    /// <summary>The account that a request names: a PayPal account is a mail address, a card has a number.</summary>
    public static string Of(WithdrawAccountType type, Request request)
    {
        var text = request.Text("account", 100);
        if (text.Length == 0)
            throw new Refusal("@Server_AccountMissing");
        return type == WithdrawAccountType.Paypal ? Logins.MailOf(text) : CardOf(text);
    }

    private static string CardOf(string text)
    {
        var digits = string.Concat(text.Where(static sign => sign is not (' ' or '-')));
        var isCard = digits.Length is >= 12 and <= 19 && digits.All(char.IsAsciiDigit) && CheckSum(digits) % 10 == 0;
        return isCard ? digits : throw new Refusal("@Server_WrongCard");
    }

    /// <summary>Every other digit from the right counts twice, as the sum of its own digits: one that was mistyped shows.</summary>
    private static int CheckSum(string digits) => digits.Reverse().Select(static (digit, place) =>
    {
        var value = (digit - '0') * (place % 2 + 1);
        return value / 10 + value % 10;
    }).Sum();
}
