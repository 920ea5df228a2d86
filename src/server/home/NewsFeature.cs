using System.Globalization;

namespace Server.Home;

/// <summary>The messages that run through the top bar: what simulated players have won just now.</summary>
internal sealed class NewsFeature(Services services) : Feature
{
    private static readonly string[] Games = ["Football", "Slot", "SicBo", "Lotto", "Pick", "SuperCup"];

    private readonly HomeSettings settings = services.Settings.Get<HomeSettings>();
    private readonly Random random = services.Random("news");

    public override void Open(Api api) => api.Fill<NewMissionListResponse>((player, list) =>
    {
        foreach (var (number, winner) in Crowd.Gather(services, settings.Messages, random).Index())
        {
            var coins = (random.Next(10, 400) * 100).ToString("#,##0", CultureInfo.InvariantCulture);
            list.Marquess.Add(new()
            {
                ID = number + 1,
                type = MarqueeType.Mission,
                content = services.Texts.Say(player.Language, $"@Server_News_{Games[number % Games.Length]}", winner.userName!),
                LightString = services.Texts.Say(player.Language, "@Server_NewsCoins", coins),
                userName = winner.userName,
                img = winner.avatar,
                userAvatarFrame = "",
                userLevel = winner.level,
            });
        }
    });
}
