/*
 * Draws a sector by weight, pays its prize and remembers the latest spin of each player on each
 * wheel. The constructor checks the number of sectors and paints the picture from the same prizes
 * that Turn pays. Turn does not ask whether a spin is due: the caller must settle that first, with
 * the help of LastDay and Forget.
 */
using System.Security.Cryptography;
using System.Text;

namespace Server.Tasks;

/// <summary>A wheel: its picture, the drawing of a sector, and the day of each player's last spin.</summary>
internal sealed class Wheel
{
    public const string Table = """
        create table spins (uid integer not null, wheel text not null, day integer not null, sector integer not null,
            kind integer not null, number integer not null, bonus integer not null, primary key (uid, wheel)) without rowid
        """;

    private readonly Services services;
    private readonly WheelSettings settings;
    private readonly string name;
    private readonly string picture;
    private readonly Random random;

    public Wheel(Services services, string name, WheelSettings settings, WheelPicture.Dress dress)
    {
        this.services = services;
        this.name = name;
        this.settings = settings;
        random = services.Random($"wheel {name}");
        if (settings.Sectors.Count is not (8 or 12))
            throw new InvalidDataException($"The {name} wheel needs 8 or 12 sectors.");
        List<Amount> prizes = [.. settings.Sectors.Select(static sector => sector.Prize)];
        // The app keeps pictures by their address, so other prizes need another one.
        var digest = SHA256.HashData(Encoding.UTF8.GetBytes(string.Join(' ', prizes)));
        picture = $"wheel-{name}-{Convert.ToHexStringLower(digest)[..12]}.png";
        var painting = new WheelPicture(prizes, dress, kind => services.Files.Drawing($"items/{kind}.svg"));
        services.Files.Paint(picture, WheelPicture.Size, painting.Paint);
    }

    /// <summary>The address of its picture.</summary>
    public string Picture => services.Url(picture);

    public int SectorCount => settings.Sectors.Count;

    /// <summary>The text of its prizes in a player's history.</summary>
    public string Reason => $"@Server_Wheel_{name}";

    /// <summary>Draws a sector unless one is given, and pays it.</summary>
    public Spin Turn(Player player, (int Sector, SpinBonus Bonus)? given)
    {
        // A given result replaces both draws.
        var (sector, bonus) = given ?? (DrawSector(), services.Switches.IsSettled ? SpinBonus.None : DrawBonus());
        // An ordered sector may exceed the wheel, so it wraps: 11 on a wheel of 8 pays the third
        // prize. It must be at least 1.
        var prize = settings.Sectors[(sector - 1) % SectorCount].Prize;
        // Only coins are doubled.
        if (bonus == SpinBonus.Double && prize.Kind != BusiType.Coin)
            bonus = SpinBonus.None;
        player.Receive(prize, Reason);
        // The key is player and wheel, so this row replaces that of the spin before.
        services.Database.Run($"""
            insert or replace into spins
            values ({player.Uid}, {name}, {services.Clock.Today}, {sector}, {prize.Kind}, {prize.Number}, {bonus})
            """);
        return new(sector, prize, bonus);
    }

    /// <summary>
    /// Null if he has not spun this wheel, or if Forget has removed the spin.
    /// </summary>
    public long? LastDay(Player player) =>
        services.Database.One<long?>($"select day from spins where uid = {player.Uid} and wheel = {name}");

    public void Forget(Player player) => services.Database.Run($"delete from spins where uid = {player.Uid} and wheel = {name}");

    private int DrawSector() => random.PickIndex(settings.Sectors, static sector => sector.Weight) + 1;

    /// <summary>
    /// One number from 0 to 99 decides both. With 10 and 5 percent, 0 to 9 is a double, 10 to 14 a
    /// surprise and the rest nothing. Turn still drops a double on a prize other than coins.
    /// </summary>
    private SpinBonus DrawBonus()
    {
        var luck = random.Next(100);
        if (luck < settings.DoublePercent)
            return SpinBonus.Double;
        return luck < settings.DoublePercent + settings.SurprisePercent ? SpinBonus.Surprise : SpinBonus.None;
    }
}
