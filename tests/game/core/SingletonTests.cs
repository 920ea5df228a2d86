using Engine.Tests;

namespace Game.Tests.Core;

public class SingletonTests : World
{
    private sealed class Store : Single<Store>
    {
        public static bool IsBroken;
        public int SetUps;

        protected override void InitialSingleton()
        {
            S_Instance.SetUps++;
            if (IsBroken)
                throw new IOException("No file.");
        }
    }

    private sealed class Player : SingleMono<Player>;

    [Fact]
    public void A_plain_one_is_set_up_once_until_it_is_disposed()
    {
        var first = Store.S_Instance;
        Assert.Same(first, Store.S_Instance);
        Assert.Equal(1, first.SetUps);

        first.DisposeInstance();
        Store.IsBroken = true;
        Assert.Throws<IOException>(static () => Store.S_Instance);
        Store.IsBroken = false;
        Assert.Equal(1, Store.S_Instance.SetUps);
        Assert.NotSame(first, Store.S_Instance);
    }

    [Fact]
    public void One_of_the_scene_is_placed_or_made_and_made_again_after_its_end()
    {
        var placed = new SceneObject("Placed").Add<Player>();
        Assert.Same(placed, Player.S_Instance);

        placed.Object.DestroyNow();
        Assert.Equal("Player", Player.S_Instance.Name);
        Assert.Same(Player.S_Instance, Player.S_Instance);
    }

    [Fact]
    public void A_check_leaves_one_of_several()
    {
        new SceneObject("First").Add<Player>();
        var last = new SceneObject("Last").Add<Player>();
        new SceneObject("Hidden", last.Object) { Active = false }.Add<Player>();

        var kept = Player.CheckInstance(false);

        Assert.Equal("Hidden", kept?.Name);
        Assert.Same(kept, Player.S_Instance);
        Assert.Same(kept, Assert.Single(Scene.All<Player>()));
        Assert.Equal($"There are 3 {typeof(Player).FullName}", Assert.Single(Errors));
    }
}
