namespace Server.Draws;

/// <summary>Something to be won, issue after issue.</summary>
/// <param name="Id">From 1 to 99.</param>
/// <param name="Name">Leads to its texts and pictures.</param>
/// <param name="Prize">What its winner is asked for: an address for goods, a payout account for cash, a confirmation for a card.</param>
/// <param name="Cents">What it is worth.</param>
/// <param name="SaleSeconds">How long the crowd takes to buy all units.</param>
/// <param name="LaterSeconds">Shifts its timetable against those of the others.</param>
/// <param name="IsLocked">The app asks for a video before it lets the player in.</param>
internal sealed record Product(
    int Id, string Name, RequireInfoType Prize, int Cents, int UnitCents, int Units, int SaleSeconds, int LaterSeconds,
    int FlopPercent = 0, bool TakesFreeOrders = false, bool IsFeatured = false, bool IsLocked = false)
{
    public string Title => $"@Draw_{Name}";
    public string ShortName => $"@Draw_{Name}_Short";
    public string Description => $"@Draw_{Name}_Text";
    public string Icon => $"draws/{Name}.png";
    public string[] Banners => [$"draws/{Name}-stage.png", $"draws/{Name}-close.png"];
}
