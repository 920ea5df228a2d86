/*
 * Creates the one dice room that serves players, the count of open bets and two controls, which
 * silence its simulated players or queue throws for it.
 */
namespace Server.MiniGames;

/// <summary>Opens the sic bo table.</summary>
internal sealed class SicboFeature(Services services) : Feature
{
    public override void Open(Api api)
    {
        var room = new SicboRoom(services, services.Settings.Get<SicboSettings>());
        api.Room(RoomId.SicBo, room);
        api.Fill<OpenBets>(room.Count);
        api.Control("sicbo-quiet", ": the simulated players at the dice table only watch", _ => room.IsCrowdQuiet = true);
        api.Control("sicbo", "DICE…: the next throws, such as 125", words =>
        {
            // Each issue takes one queued throw before it turns to random ones, so 125 666 settles
            // two issues.
            foreach (var word in words)
                room.Ordered.Enqueue(word is [>= '1' and <= '6', >= '1' and <= '6', >= '1' and <= '6']
                    ? new Throw(word[0] - '0', word[1] - '0', word[2] - '0')
                    : throw new ArgumentException("A throw is three digits from 1 to 6."));
        });
    }
}
