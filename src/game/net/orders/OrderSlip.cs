namespace Qel.Brenlo;

/// <summary>An order as its page gives it.</summary>
/// <param name="Way">No second order goes the same way while the outcome of one is unknown.</param>
/// <param name="IsMasked">The player waits for it; what the app orders by itself stands in nobody's way.</param>
/// <param name="Fields">What it takes to send it anew.</param>
/// <param name="Send">Sends it with its number. What comes back goes to <see cref="Orders.Take"/>.</param>
/// <param name="HandOut">Hands out an answer that had got lost and was found again.</param>
/// <param name="Fail">Hears why there is no answer.</param>
internal sealed record OrderSlip(OrderWay Way, bool IsMasked, IEnumerable<(string Name, string Value)> Fields,
    Action<Order> Send, Action<OrderOutcome> HandOut, Action<HttpErrorResponse> Fail);
