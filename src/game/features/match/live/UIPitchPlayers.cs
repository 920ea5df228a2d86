using System.Numerics;

namespace Qel.Brenlo;

/// <summary>
/// The figures on the pitch: its first eleven children play for the home team, the others for the guests. Both teams shift with the ball,
/// and one of each runs to it.
/// </summary>
public class UIPitchPlayers : Component
{
    // The pitch is seen from its side: the heights and half lengths of its far and its near line.
    private const float S_FarY = 25, S_NearY = -185, S_FarX = 268, S_NearX = 352;

    /// <summary>
    /// The home team at the kick-off: x from its goal line (-1) to the other (1), y from the far side (0) to the near one (1).
    /// </summary>
    private static readonly Vector2[] S_Formation =
    [
        new(-0.95f, 0.44f), new(-0.66f, 0.12f), new(-0.7f, 0.34f), new(-0.7f, 0.58f), new(-0.66f, 0.86f), new(-0.38f, 0.1f),
        new(-0.43f, 0.33f), new(-0.43f, 0.6f), new(-0.38f, 0.88f), new(-0.12f, 0.27f), new(-0.12f, 0.66f),
    ];

    public static Vector2 CentreSpot { get; } = new(0, -66);

    /// <summary>Both teams go to their own halves.</summary>
    public void LineUp(float seconds)
    {
        foreach (var isHome in new[] { true, false })
            foreach (var (figure, place) in Team(isHome).Zip(S_Formation))
                Run(figure, OnPitch(place, isHome), seconds);
    }

    /// <summary>The ball is played to this point by one of the teams.</summary>
    public void Follow(Vector2 ball, bool isHomeBall)
    {
        foreach (var isHome in new[] { true, false })
        {
            var forward = isHome ? 1 : -1;
            var advance = forward * ball.X / S_NearX;
            var across = (CentreSpot.Y - ball.Y) / (S_FarY - S_NearY);
            var keeper = S_Formation[0] + new Vector2(0.02f + 0.04f * advance, across * 0.2f);
            var others = S_Formation.Skip(1).Select(place => Shifted(place, advance, across));
            var places = others.Prepend(keeper).Select(place => OnPitch(place, isHome)).ToList();

            var nearest = Enumerable.Range(1, places.Count - 1).MinBy(index => Vector2.Distance(places[index], ball));
            places[nearest] = ball - new Vector2(forward * (isHome == isHomeBall ? 14 : 34), isHome == isHomeBall ? 0 : -8);
            foreach (var (index, figure) in Team(isHome).Index())
                Run(figure, places[index], index == nearest ? 1.1f : 2);
        }
    }

    /// <summary>The scorers run to the corner flag.</summary>
    public void Celebrate(bool isHome)
    {
        foreach (var figure in Team(isHome).Skip(1))
            Run(figure, OnPitch(new(Chance.Between(0.7f, 0.94f), Chance.Between(0.76f, 0.97f)), isHome), Chance.Between(2f, 5f));
    }

    /// <summary>A place of the formation, moved with the ball; nobody keeps to it exactly.</summary>
    private static Vector2 Shifted(Vector2 place, float advance, float across)
    {
        var along = place.X * 1.1f + 0.4f + advance * 0.62f;
        var sideways = place.Y * 0.9f + 0.05f + across * 0.3f;
        return new(along + Chance.Between(-0.05f, 0.05f), sideways + Chance.Between(-0.04f, 0.04f));
    }

    private static Vector2 OnPitch(Vector2 place, bool isHome)
    {
        var along = Math.Clamp(place.X, -0.97f, 0.97f);
        var across = Math.Clamp(place.Y, 0.02f, 0.98f);
        return new((isHome ? along : -along) * float.Lerp(S_FarX, S_NearX, across), float.Lerp(S_FarY, S_NearY, across));
    }

    private static void Run(SceneObject figure, Vector2 to, float seconds)
    {
        Tween.KillAll(figure);
        if (seconds > 0)
            figure.Rect.MoveTo(to, seconds).By(Ease.InOutQuad);
        else
            figure.Rect.Position = to;
    }

    private IEnumerable<SceneObject> Team(bool isHome) => Object.Children.Skip(isHome ? 0 : S_Formation.Length).Take(S_Formation.Length);
}
