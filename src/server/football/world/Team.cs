namespace Server.Football;

/// <summary>An invented club. A strength of 1 is the average; it scores so many times more and lets in so many times less.</summary>
internal sealed record Team(int Id, string Name, double Strength, IReadOnlyList<Footballer> Players)
{
    /// <summary>The positions by shirt number: eleven who start, and the bench.</summary>
    private const string Shirts = "GDDDDMMMAMA" + "GDDMMAA";
    private const int Starters = 11;

    /// <summary>A team whose players are the same in every match.</summary>
    public static Team Found(int id, string name, double strength, IReadOnlyList<string> surnames)
    {
        var random = new Random(id);
        var names = surnames.ToArray();
        random.Shuffle(names);
        return new(id, name, strength, [.. Shirts.Select((letter, index) =>
        {
            var position = (FootballPlayerPosition)("GDMA".IndexOf(letter) + 1);
            var footballer = $"{(char)('A' + random.Next(20))}. {names[index]}";
            return new Footballer(id * 100 + index, footballer, index + 1, position, index < Starters);
        })]);
    }
}
