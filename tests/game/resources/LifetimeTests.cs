/*
 * Follows the records of loaded assets from the first load, through the components or copies that
 * hold them, to their release. Loading for an image counts it as a holder and
 * ReleaseComponentReferenceAsset takes it off; a record without holders is dropped after a time.
 * That only happens while Pass moves the clock, the loop and the tick utility together.
 */
using Corvane.ResourcesEx;
using Corvane.ResourcesEx.Reference;

namespace Game.Tests.Resources;

/// <summary>How long loaded assets stay.</summary>
public class LifetimeTests : AppWorld
{
    private const string Coin = "UISprites/icons/coin";

    /// <summary>
    /// Finds the record only if it is in the cache, and so gives null once the asset has been
    /// dropped.
    /// </summary>
    private static ILoadAssetRecord? Known(string path) => LocalResourcesManager.LoadResourcesAssetFromCache(path);

    private void Pass(float seconds)
    {
        // Goes in steps of 0.3 seconds and may run over by part of one: 59 takes 197 steps, or
        // 59.1 seconds. The clock moves first, so that the loop and the tick see the new time.
        for (; seconds > 0; seconds -= 0.3f)
        {
            Time.Advance(TimeSpan.FromSeconds(0.3));
            Loop.Step();
            TimeTickUtility.S_Instance.UpdateTick(Clock.RealTime);
        }
    }

    [Fact]
    public void A_picture_goes_a_minute_after_the_last_image_has_let_go_of_it()
    {
        var (first, second) = (new SceneObject("first").Add<Image>(), new SceneObject("second").Add<Image>());
        ResourcesManagerUtility.LoadSpriteAssetSync(Coin, first);
        ResourcesManagerUtility.LoadSpriteAssetSync(Coin, second);
        // Loading the same picture again for the same image must not count twice, since a single
        // release frees it below.
        ResourcesManagerUtility.LoadSpriteAssetSync(Coin, second);
        var record = Known(Coin);

        ResourcesManagerUtility.ReleaseComponentReferenceAsset(first, first.Sprite);
        // More than a minute, yet the second image still holds the picture.
        Pass(70);
        Assert.Equal(ReferenceAssetStateUsage.BeingReferenceed, record!.mReferenceAssetStateUsage);
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(second, second.Sprite);
        Assert.Equal(ReferenceAssetStateUsage.NoReference, record.mReferenceAssetStateUsage);

        // Taken again in time it stays, and the old countdown is void.
        Pass(50);
        ResourcesManagerUtility.LoadSpriteAssetSync(Coin, first);
        // 70 seconds after the release, beyond the minute, but the picture has a holder again.
        Pass(20);
        Assert.Same(record, Known(Coin));
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(first, first.Sprite);
        Pass(59);
        Assert.NotNull(Known(Coin));
        // The minute starts anew with the last release: still there after 59.1 seconds, gone by
        // 61.2.
        Pass(2);
        Assert.Null(Known(Coin));
        // The dropped record is emptied, which shows even through a reference kept from before.
        Assert.Equal((null, "", -1), (record.GetLoadAsset(), record.mAssetFullUri, record.GetLoadAssetInstanceID()));
    }

    [Fact]
    public void A_template_stays_as_long_as_a_copy_lives()
    {
        const string path = "UISprites/icons/lock";
        var page = new SceneObject("page");
        // The list makes both copies at once; without it they would only be made when first read.
        var copies = new[] { page, page }.Select(parent => ResourcesManagerUtility.InstantiateAssetSync(path, parent)!).ToList();
        var record = Known(path)!;
        // The copies hold the template, not their parent, so letting go of the page must change
        // nothing.
        ResourcesManagerUtility.ReduceGameObjectReference(page);
        copies[0].Destroy();
        Pass(11);
        Assert.Equal(ReferenceAssetStateUsage.BeingReferenceed, record.mReferenceAssetStateUsage);
        copies[1].Destroy();
        Pass(11);
        Assert.Equal(ReferenceAssetStateUsage.NoReference, record.mReferenceAssetStateUsage);
    }

    [Fact]
    public void A_record_released_under_its_holders_does_no_harm_to_the_next()
    {
        // Another test may have left a record of it, which would be found in place of a new one.
        const string gift = "UISprites/icons/gift";
        LocalResourcesManager.RemoveLocalResourcesAssetRecord((LoadResourcesAssetRecord?)Known(gift));
        var image = new SceneObject("image").Add<Image>();
        ResourcesManagerUtility.LoadSpriteAssetSync(Coin, image);
        // Takes the record away while the image still counts as its holder.
        LocalResourcesManager.RemoveLocalResourcesAssetRecord((LoadResourcesAssetRecord)Known(Coin)!);

        // The released record is used again, for something else.
        var other = ResourcesManagerUtility.LoadAssetRecordSync(gift)!;
        // The image lets go of the coin, whose record now serves the gift. The gift must not lose
        // its holder by that.
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(image, image.Sprite);
        Assert.Equal(ReferenceAssetStateUsage.BeingReferenceed, other.mReferenceAssetStateUsage);
        ResourcesManagerUtility.LoadSpriteAssetSync(Coin, image);
        ResourcesManagerUtility.ReleaseComponentReferenceAsset(image, image.Sprite);
        // One load and one release on the new record come out even, so nothing of the old count
        // was carried over.
        Assert.Equal(ReferenceAssetStateUsage.NoReference, Known(Coin)!.mReferenceAssetStateUsage);
        Assert.Empty(Errors);
    }

    [Fact]
    public void What_was_not_loaded_cannot_be_held()
    {
        var image = new SceneObject("image").Add<Image>();
        // An object that no load has brought in is refused with false and an error.
        Assert.False(ReferenceAssetManager.StrongReferenceWithComponent(new SceneObject("thing"), image));
        Assert.StartsWith("强引用资源失败", Assert.Single(Errors));

        var reference = new GameObjectInstanceReference().BindObject("Prefabs/none", image.Object);
        Assert.Null(reference.TargetObject);
        Assert.Null(reference.TargetRectTransform);
        // One error from above and two from the reference, whose properties give null for a path
        // that has no asset.
        Assert.Equal(3, Errors.Count);
        // A failed path is not final: with another one the same reference finds its object.
        reference.TargetPath = Coin;
        Assert.Same(Assets.Load(Coin), reference.TargetObject);
    }
}
