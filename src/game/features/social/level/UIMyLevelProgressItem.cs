namespace Qel.Brenlo;

/// <summary>A level on the line above the cards, with the bar that leads to the next.</summary>
public class UIMyLevelProgressItem : Component
{
    private const int S_Last = 3;

    [Element] private Image m_LevelIcon = null!;
    [Element] private Text m_Level = null!;
    [Element] private Image m_LevelBottomProgress = null!;
    [Element] private SceneObject m_LevelBottomProgressbar = null!;
    [Element] private Image m_LevelProgress = null!;
    [Element] private Image m_LevelProgressbar = null!;

    /// <summary>The kind is 1 for the first of the line, 3 for the last, and 2 between them.</summary>
    public void ShowItemView(int kind, int level, UserLevelModel player)
    {
        var isReached = level <= player.level;
        m_LevelBottomProgress.ShowSprite(string.Format(SpritePathDefine.LevelBottomProgressSpritePath, kind));
        m_LevelIcon.ShowSprite(isReached ? SpritePathDefine.LevelVIPSelPath : SpritePathDefine.LevelVIPNorPath);
        m_Level.Value = $"LV{level}";
        m_Level.Color = ColorExpand.HtmToColor(isReached ? "#FFCC00" : "#D199FF");
        m_LevelBottomProgressbar.Active = m_LevelProgressbar.Object.Active = kind != S_Last;
        m_LevelProgress.FillAmount = isReached ? 1 : 0;
        m_LevelProgressbar.FillAmount = level == player.level
            ? UIMyLevelInfoItem.Share(player.exper - player.levelExper, player.nextLevelExpert - player.levelExper)
            : m_LevelProgress.FillAmount;
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
