/*
 * Fills cells with prizes. ShowAll brings the container to at most three cells and pairs them with
 * the prizes; ShowItemView sets a cell's picture and second line, then leaves the amount to
 * ShowAmount, which writes it as text or runs a tween up to twice its value. A cell can be filled
 * again, so each call sets all parts anew.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>Shows one prize: its picture, its amount and perhaps a second line.</summary>
public class UIMultiplePrizeItem : Component
{
    private const int S_MostPrizes = 3;
    private const string S_DollarSign = "$ ";

    [Element("bg/Icon")] private NetImage m_netImgIcon = null!;
    [Element("Desc")] private Text m_txtDesc = null!;
    [Element("Desc1")] private Text m_txtDesc1 = null!;

    /// <summary>Shows the first three prizes side by side.</summary>
    public static void ShowAll(SceneObject container, IReadOnlyList<UIShowPrizeInfor> prizes, bool isDouble)
    {
        UIDynamicListHelper.GetMatchUIItems(container, Math.Min(S_MostPrizes, prizes.Count), PathDefine.UIMultiplePrizeItemPath);
        // Zip stops at the shorter side: of five prizes, the last two get no cell.
        foreach (var (prize, cell) in prizes.Zip(container.Children))
            cell.GetOrAdd<UIMultiplePrizeItem>().ShowItemView(prize, isDouble);
    }

    /// <summary>Shows the prize; a doubled amount counts up to twice its value.</summary>
    public void ShowItemView(UIShowPrizeInfor infor, bool isDouble)
    {
        if (infor.mPicturePath.Length == 0)
            m_netImgIcon.SetSprteFromResourcesUri(SpritePathDefine.DefaultUserCoinAvaterSpritePath + "Coin", null);
        else
            m_netImgIcon.SetSpriteFromUrl(infor.mPicturePath, FitPicture, true, SpritePathDefine.DefaultNetDownloadSpritePath);
        m_txtDesc1.Object.Active = infor.mDesc2.Length > 0;
        m_txtDesc1.Value = infor.mDesc2;
        ShowAmount(infor, isDouble);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);

    private void ShowAmount(UIShowPrizeInfor infor, bool isDouble)
    {
        var isDays = infor.mProType == BusiItemProType.AvatarFrame;
        var isDollar = infor.mType == BusiType.Dollar && !isDays;
        var unit = isDays ? Say("@super_lotto_day") : "";
        // The sign has to go before parsing, and Write puts it back: a doubled "$ 5.00" becomes 5
        // and ends as "$ 10.00". An avatar frame's amount is a number of days, so it gets the unit
        // and no sign, even if its type is Dollar.
        var digits = isDollar ? infor.mDesc1.Replace(S_DollarSign, "", StringComparison.Ordinal) : infor.mDesc1;
        var style = isDays ? NumberStyles.Integer : NumberStyles.Number;

        void Write(double value) => m_txtDesc.Value = isDollar
            ? S_DollarSign + value.ToString("0.00", CultureInfo.InvariantCulture)
            : Coins(value) + unit;

        // A count still running for an earlier prize would write over the new text.
        Tween.KillAll(Object);
        m_txtDesc.Value = infor.mDesc1 + unit;
        // Text that is no number simply stays as written above. NumberStyles.Number also takes
        // separators, so "1,500" counts up to 3000.
        if (!isDouble || !double.TryParse(digits, style, CultureInfo.InvariantCulture, out var amount))
            return;
        m_txtDesc.Value = "0" + unit;
        Tween.To(this, static () => 1, Write, 2 * amount, 1);
    }

    private void FitPicture(bool isSuccess, Sprite? sprite)
    {
        if (isSuccess && sprite is { Size.X: > 0 })
            m_netImgIcon.Rect.TakeShapeOf(sprite, 100);
    }
}
