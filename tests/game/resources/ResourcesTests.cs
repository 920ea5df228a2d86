/*
 * Checks what ResourcesManagerUtility hands back for assets that are there, missing or of another
 * type, with loads that answer at once, loads that answer later, and copies of scene objects.
 * Callbacks write into local lists, so a test can tell how often and with what result it was
 * answered. The asynchronous test has to drive frames and outside work itself, because its first
 * loads answer only after both have run.
 */
using Corvane.ResourcesEx;

namespace Game.Tests.Resources;

public class ResourcesTests : AppWorld
{
    [Fact]
    public void What_is_not_there_is_logged_and_comes_out_as_nothing()
    {
        var told = new List<bool>();

        Assert.Null(ResourcesManagerUtility.LoadAssetSync<Sprite>("UISprites/none", null, (isSuccess, _) => told.Add(isSuccess)));
        // Checked before the calls below, which fail as well and could add lines of their own.
        Assert.Equal("加载资源UISprites/none 失败", Assert.Single(Errors));
        Assert.False(Assert.Single(told));
        Assert.Null(ResourcesManagerUtility.InstantiateAssetSync("Localization/CountryCode", null));
        Assert.Equal("", ResourcesManagerUtility.LoadTextAssetAssetSync("UISprites/icons/coin"));
        Assert.Null(ResourcesManagerUtility.LoadAssetRecordSync("UISprites/icons/coin", (LoadAssetChannelUsage)5));
        Assert.Null(ResourcesManagerUtility.GetAppPersistentByteDataSync(""));
        Assert.Null(ResourcesManagerUtility.GetAppPersistentByteDataSync("none.txt"));
    }

    [Fact]
    public void A_picture_takes_the_place_of_the_old_one()
    {
        var image = new SceneObject("image").Add<Image>();

        ResourcesManagerUtility.LoadSpriteAssetSync("UISprites/icons/coin", image);
        Assert.Equal("coin", image.Sprite!.Name);

        // What lies there is no picture, so the image ends without one.
        Assert.False(ResourcesManagerUtility.LoadSpriteAssetSync("Localization/CountryCode", image)!.IsLoadAssetEnable);
        Assert.Null(image.Sprite);
    }

    [Fact]
    public void What_is_loaded_beside_the_frames_comes_later_the_first_time()
    {
        const string path = "UISprites/icons/horseshoe";
        // A cached picture answers within the call, as the last load below shows, so a record left
        // from earlier would break the check for an empty list.
        LocalResourcesManager.RemoveLocalResourcesAssetRecord(LocalResourcesManager.LoadResourcesAssetFromCache(path));
        var told = new List<string>();
        void Load(string uri) =>
            ResourcesManagerUtility.LoadAssetAsync<Sprite>(uri, null, (isSuccess, sprite) => told.Add($"{isSuccess} {sprite?.Name}"));

        Load(path);
        Load("UISprites/none");
        Assert.Empty(told);
        Frames();
        Assert.True(Outside.Settle(TimeSpan.FromSeconds(10)));
        Frames(2);
        Load(path);

        // Sorting makes it irrelevant which load ends first. The missing picture has no name,
        // hence the space at the end of "False ".
        Assert.Equal(["False ", "True horseshoe", "True horseshoe"], told.Order());
    }

    [Fact]
    public void Copies_can_begin_hidden()
    {
        var source = new SceneObject("source");

        Assert.True(ResourcesManagerUtility.Instantiate(source, null, false)!.Active);
        Assert.False(ResourcesManagerUtility.Instantiate(source, null, false, true)!.Active);
        // The same call as the first, with another outcome: the hidden copy in between has an
        // effect on later copies of this source.
        Assert.False(ResourcesManagerUtility.Instantiate(source, null, false)!.Active);
    }
}
