/*
 * Checks three kinds of pool: one for plain objects, one for copies of a scene object and one that
 * is found by name. Each test takes objects out, gives them back and looks at what the next
 * request returns. Errors shows which misuse is reported, such as giving an object back twice.
 */
using Corvane.ResourcesEx;
using Engine.Tests;

namespace Game.Tests.Resources;

public class PoolTests : World
{
    private sealed class Thing
    {
        /// <summary>
        /// Raised by the pool's callback on each object handed out, so 2 means that it also runs
        /// for a reused one.
        /// </summary>
        public int Uses;
    }

    [Fact]
    public void Plain_objects_come_back_and_a_type_has_one_known_pool()
    {
        var pool = new NativeObjectPool<Thing>(5, static thing => thing.Uses++, null);
        var thing = pool.GetItemFromPool();
        pool.RecycleItemToPool(thing);
        Assert.Same(thing, pool.GetItemFromPool());
        Assert.Equal(2, thing.Uses);

        // An empty entry on the stack must be passed over, not handed out.
        pool.PoolContainer.Push(null);
        Assert.NotNull(pool.GetItemFromPool());
        pool.RecycleItemToPool(null);
        Assert.Equal("RecycleItemToPool Fail, Target parameter item is null", Errors[^1]);

        var second = new NativeObjectPool<Thing>(5, null, null);
        Assert.Equal($"TrackPoolManager Fail,Already Exit Pool of Type {typeof(Thing)}", Errors[^1]);
        // Pools are recorded by type, so releasing the second one removes the record made by the
        // first. That logs nothing, which keeps the count at 2, but the first pool then finds no
        // record and reports it.
        second.ReleasePool();
        Assert.Equal(2, Errors.Count);
        pool.ReleasePool();
        Assert.Equal($"UnTrackPoolManager Fail,Not Exit Pool of Type {typeof(Thing)}", Errors[^1]);
    }

    [Fact]
    public void A_copy_waits_hidden_below_its_holder_and_is_parked_once()
    {
        var template = new SceneObject("row");
        var page = new SceneObject("page");
        var pool = new UnityGameObjectPool("rows", true);
        pool.InitialedPool(30, template, null, static item => item.Name = "used");

        var row = pool.GetItemFromPool(page)!;
        Assert.Same(page, row.Parent);
        pool.RecycleItemToPool(row);
        Assert.Equal((false, "used", pool.PoolNameUri), (row.Active, row.Name, row.Parent!.Name));
        Assert.True(row.Parent.IsKept);
        // Parked twice, the same row could be handed to two callers, so the second return only
        // logs.
        pool.RecycleItemToPool(row);
        Assert.Equal("检测到重复缓存对象" + row + " 请确保只回收一次", Assert.Single(Errors));
        Assert.Same(row, pool.GetItemFromPool(page));
        Assert.True(row.Active);

        // One that was destroyed while it waited is passed over, and a lost holder is made again.
        pool.RecycleItemToPool(row);
        // The row waits below the holder and is destroyed with it. The pool must then make a new
        // copy, and a new holder when that copy is returned.
        pool.PoolItemRecycleParent!.DestroyNow();
        var next = pool.GetItemFromPool(page)!;
        Assert.NotSame(row, next);
        pool.RecycleItemToPool(next);
        Assert.True(next.Parent.Alive());

        pool.ReleasPool();
        Frames();
        Assert.False(next.Alive());
        // The holder went with the pool, so recycling it again is only reported.
        PoolObjectManager.RecycleUnityPoolManagerTransParent(pool.PoolNameUri);
        Assert.EndsWith("connect Transform Not Record Or Aleady Destroyed", Errors[^1]);
    }

    /// <summary>
    /// A size of 0 still gives two objects, and a pool grows when just one is waiting. INCREMENT
    /// adds one on the second, third and fourth request: 3, 4, 5. DOUBLE goes from 2 to 4 on the
    /// second, has two waiting on the third and so stays, and goes to 8 on the fourth.
    /// </summary>
    [Theory]
    [InlineData(PoolInflationType.INCREMENT, 2, 3, 4, 5)]
    [InlineData(PoolInflationType.DOUBLE, 2, 4, 4, 8)]
    public void A_named_pool_grows_before_its_last_object_would_go(PoolInflationType type, params int[] totals)
    {
        var manager = UIObjectPoolManager.Instance;
        manager.InitPool(new SceneObject("item"), 0, type);
        var waiting = manager.Object.Find("itemPool")!;
        var page = new SceneObject("page");
        Assert.Equal(2, waiting.Children.Count);
        foreach (var total in totals)
        {
            manager.GetObjectFromPool("item", true, 0)!.SetParent(page);
            // Objects in use hang below the page, so both counts together are all that the pool
            // has made.
            Assert.Equal(total, waiting.Children.Count + page.Children.Count);
        }

        var item = page.Children[0];
        manager.ReturnTransformToPool(item);
        // The second return changes nothing and logs nothing, as the single error at the end
        // shows.
        manager.ReturnObjectToPool(item);
        Assert.Equal((false, waiting), (item.Active, item.Parent));
        Assert.Null(manager.GetObjectFromPool("other", true, 0));
        manager.InitPool("Prefabs/none", 3, type);
        Assert.Equal("[ResourceManager] Invalide prefab name for pooling :Prefabs/none", Assert.Single(Errors));
    }
}
