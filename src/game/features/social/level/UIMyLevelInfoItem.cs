/*
 * Draws the card of one level from its settings, those of the next level and the player's
 * standing. ShowItemView sets name and medal, then runs ShowProgress, ShowRewards and ShowPale.
 * Much depends on comparing the card's level with the player's: lower is passed, equal is current,
 * higher is ahead and pale. The groups of rewards are found by name, so the code and the layout
 * must agree on those names.
 */
namespace Qel.Brenlo;

/// <summary>The card of a level: what it brings, and how far the player is from it. Levels ahead of him are pale.</summary>
public class UIMyLevelInfoItem : Component
{
    /// <summary>The levels that have a medal of their own, from 1.</summary>
    private const int S_Medals = 5;

    private static readonly Color S_Lilac = ColorExpand.HtmToColor("#C8A4FF");

    [Element] private Image m_Done = null!;
    [Element] private Text m_Level = null!;
    [Element] private Image m_LevelIcon = null!;
    [Element] private SceneObject m_Start = null!;
    [Element] private Text m_CurrentLevel = null!;
    [Element] private Text m_NextLevel = null!;
    [Element] private SceneObject m_ImageProgress = null!;
    [Element] private Image m_Progress = null!;
    [Element("Image/Distance/NextLevel")] private Text m_Caption = null!;
    [Element] private Text m_NextLevelNumber = null!;
    [Element] private Text m_RewardTitle = null!;
    [Element] private SceneObject m_RewardPanel = null!;
    [Element] private Text m_MoneyNumber = null!;
    [Element] private Text m_CoinNumber = null!;
    [Element] private Text m_WithdrawalTips = null!;
    [Element] private Text m_ExpTips = null!;
    [Element] private Button m_Lucky = null!;
    [Element] private SceneObject m_LuckyTips = null!;
    [Element("Image/RewardPanel/MyLevel/LevelIcon")] private Image m_Medal = null!;
    [Element("Image/RewardPanel/MyLevel/Describe")] private Text m_MedalText = null!;

    /// <summary>Shows a level; the last one has no next.</summary>
    public void ShowItemView(UserLevelConfigModel model, UserLevelConfigModel? next, UserLevelModel player)
    {
        m_Level.Value = $"Lv {model.level}";
        // Level 0 has no icon and shows the start sign in its place.
        m_LevelIcon.Object.Active = model.level != 0;
        m_Start.Active = model.level == 0;
        // Other levels leave both pictures with the sprite they have.
        if (model.level is >= 1 and <= S_Medals)
            foreach (var medal in (Image[])[m_LevelIcon, m_Medal])
                medal.ShowSprite(string.Format(SpritePathDefine.LevelIconSpritePath, model.level));
        // The last level stands in as its own next one, which spares ShowProgress a null check.
        ShowProgress(model, next ?? model, player);
        ShowRewards(model);
        ShowPale(model.level > player.level);
    }

    /// <summary>How much of a way lies behind; one of no length is done.</summary>
    internal static float Share(long done, long whole) => whole == 0 ? 1 : (float)done / whole;

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_Lucky.Clicked += OnLuckyClick;
    }

    private static void OnLuckyClick() => APPFunctionJumpManager.S_Instance.EntryMyDividends();

    private void ShowProgress(UserLevelConfigModel model, UserLevelConfigModel next, UserLevelModel player)
    {
        var isAhead = model.level > player.level;
        // True when the player has reached the goal of his own level, such as 900 of 900. It rests
        // on his standing and not on the card's, so the cards he has passed say the same as his
        // current one.
        var isTop = !isAhead && player.exper >= player.nextLevelExpert;
        // A card ahead counts towards its own threshold, the others towards the player's next
        // level. With a goal of 500 and 320 gained, 180 are left.
        var goal = isAhead ? model.experValue : player.nextLevelExpert;
        m_CurrentLevel.Object.Active = m_NextLevel.Object.Active = m_ImageProgress.Active = !isTop;
        (m_CurrentLevel.Value, m_NextLevel.Value) = isAhead
            ? ($"Lv{player.level}", $"Lv{model.level}")
            : ($"Lv{model.level}", $"Lv{model.level + 1}");
        m_Caption.Value = Say(isTop ? "@My_Level_MaxLevel" : isAhead ? "@User_conter_Until_This_Lv" : "@User_conter_Until_Next_Lv");
        m_NextLevelNumber.Value = isTop ? "" : $"{goal - player.exper}";
        // No experience leaves the bar empty. A passed card measures all of the player's
        // experience against the threshold of the level after it. Otherwise the part gained since
        // levelExper counts: with levelExper 200, goal 500 and 320 gained, 120 / 300 fills 0.4.
        m_Progress.FillAmount = player.exper == 0 ? 0
            : model.level < player.level ? Share(player.exper, next.experValue)
            : Share(player.exper - player.levelExper, goal - player.levelExper);
        m_Done.ShowSprite(isAhead ? SpritePathDefine.LevelUnDoneSpritePath : SpritePathDefine.LevelDoneSpritePath);
    }

    private void ShowRewards(UserLevelConfigModel model)
    {
        // The name must exist in the panel: a group that is not found gives null, and setting
        // Active on it throws.
        void Show(string group, bool isShown) => m_RewardPanel.Find(group)!.Active = isShown;

        // IsVerify hides the groups for cash, withdrawal and luck; experience, coins and the medal
        // do not depend on it.
        var showsCash = !CommonDataMgr.IsVerify();
        Show("Withdrawal", showsCash && model.withdrawalChargeRate > 0);
        Show("Exp", model.taskExperienceUpperLimit > 0);
        Show("Money", showsCash && model.cashReward > 0);
        Show("Coin", model.goldReward > 0);
        Show("Lucky", showsCash && model.luckyManType != LuckyType.NoLucky);
        Show("MyLevel", model.level != 0);
        // The Lucky group appears for temporary luck too, but these tips are for permanent luck
        // alone.
        m_LuckyTips.Active = model.luckyManType == LuckyType.PermanentLucky;
        m_WithdrawalTips.Value = $"{model.withdrawalChargeRate}%";
        m_ExpTips.Value = $"{model.taskExperienceUpperLimit}";
        m_MoneyNumber.Value = "+" + Cash(model.cashReward);
        m_CoinNumber.Value = $"+{model.goldReward}";
        m_MedalText.Value = Say("@My_Level_Medal", model.level);
    }

    private void ShowPale(bool isPale)
    {
        var alpha = isPale ? 0.5f : 1;
        // Takes the pictures below the panel and adds the level's icon by hand. The bar and the
        // done mark are not in this list.
        foreach (var icon in m_RewardPanel.Below<Image>().Append(m_LevelIcon))
            icon.Color = Color.White.WithAlpha(alpha);
        foreach (var text in m_RewardPanel.Below<Text>().Concat([m_RewardTitle, m_Level, m_NextLevelNumber]))
            text.Color = isPale ? S_Lilac.WithAlpha(alpha) : Color.White;
        // These three stay lilac on pale and bright cards alike; the alpha alone changes.
        m_Caption.Color = m_CurrentLevel.Color = m_NextLevel.Color = S_Lilac.WithAlpha(alpha);
        // Each child of the panel needs a child of its own named after it, such as CoinEffect
        // under Coin. A new group without one would throw here.
        foreach (var group in m_RewardPanel.Children)
            group.Find(group.Name + "Effect")!.Active = !isPale;
    }
}
