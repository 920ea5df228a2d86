using System.Globalization;
using Qel.Protocol.Rules;
using Server.Lottery;
using Server.MiniGames;

namespace Server.Home;

/// <summary>The messages that run through the top bar: what simulated players have won just now.</summary>
internal sealed class NewsFeature(Services services) : Feature
{
    private static readonly string[] Games = ["Football", "Slot", "SicBo", "Lotto", "Pick", "SuperCup"];

    /// <summary>The place of that prize in the list of Super Lotto.</summary>
    private const int FiveReds = 3;

    private readonly HomeSettings settings = services.Settings.Get<HomeSettings>();
    private readonly Random random = services.Random("news");

    public override void Open(Api api) => api.Fill<NewMissionListResponse>((player, list) =>
    {
        foreach (var (number, winner) in Crowd.Gather(services, settings.Messages, random).Index())
        {
            var game = Games[number % Games.Length];
            var coins = WinIn(game).ToString("#,##0", CultureInfo.InvariantCulture);
            list.Marquess.Add(new()
            {
                ID = number + 1,
                type = MarqueeType.Mission,
                content = services.Texts.Say(player.Language, $"@Server_News_{game}", winner.userName!),
                LightString = services.Texts.Say(player.Language, "@Server_NewsCoins", coins),
                userName = winner.userName,
                img = winner.avatar,
                userAvatarFrame = "",
                userLevel = winner.level,
            });
        }
    });

    /// <summary>What a game can have paid for what the message tells of. The odds of the others allow nearly any amount.</summary>
    private long WinIn(string game) => game switch
    {
        "Slot" => (long)(services.Settings.Get<SlotsSettings>().Stakes.Max() * AnyOf(SlotRules.Multipliers)),
        "SicBo" => (long)(AnyOf(services.Settings.Get<SicboSettings>().Betting.Stakes) * AnyOf(SicboRules.Pays.Take(SicboRules.FirstDouble))),
        "Lotto" => services.Settings.Get<LotteriesSettings>().Lotto.Prizes[FiveReds] * random.Next(1, 4),
        "Pick" => AnyOf(services.Settings.Get<LotteriesSettings>().Pick.Prizes) * random.Next(1, 4),
        _ => random.Next(10, 400) * 100,
    };

    private T AnyOf<T>(IEnumerable<T> items) => random.GetItems<T>([.. items], 1)[0];
}
