/*
 * Turns an amount into the models that the app displays; Count copies its fields from what Show
 * builds, so both give the same name, picture and number.
 */
namespace Server;

/// <summary>How the app shows what a player gets.</summary>
internal sealed class Items(Services services)
{
    public ItemModelInfo Show(Amount amount, Language language) => new()
    {
        ItemId = amount.Kind,
        ItemName = services.Texts.Say(language, $"@Server_Item_{amount.Kind}"),
        ItemPic = Picture(amount.Kind),
        ItemNum = amount.Number,
        proType = amount.Kind == BusiType.AvatarFrame ? BusiItemProType.AvatarFrame : BusiItemProType.None,
    };

    /// <summary>The same for records that only count it.</summary>
    public ItemNumModel Count(Amount amount, Language language)
    {
        var item = Show(amount, language);
        return new() { ItemId = item.ItemId, ItemName = item.ItemName, ItemPic = item.ItemPic, ItemNum = item.ItemNum };
    }

    /// <summary>
    /// The name of the kind is the file name, so renaming a kind changes this address.
    /// </summary>
    public string Picture(BusiType kind) => services.Url($"items/{kind}.png");
}
