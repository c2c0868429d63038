/*
 * Pins down the rules of the shared collections and of components that may exist only once: who
 * gets a pooled copy, what a full cache drops, how a missing key is reported and which singleton
 * survives a scene change. The tests are independent of each other. The world gives scene objects
 * a place to live and has to be stepped before ended objects are gone or a scene is loaded.
 */
using Hidamari.Client.Core.Collections;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Game.Tests.Core;

public sealed class CollectionTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    sealed class Card : Component;

    [Fact]
    public void A_pool_lends_each_copy_once_and_ends_them_all()
    {
        var pool = new AppObjectPool<Card>(new TemplatePooledObjectPolicy<Card>(new SceneObject("card").Add<Card>()), preloadCount: 2);
        Card first = pool.Get(), second = pool.Get();
        Assert.True(first.IsRunning);
        // The second goes back before the first, so the order of lending shows in the next Get.
        pool.Return(second);
        pool.Return(first);
        Assert.False(first.IsRunning);
        // A copy accepted twice could later be lent to two users at once.
        Assert.Throws<InvalidOperationException>(() => pool.Return(first));
        Assert.Same(second, pool.Get());   // the one that rested longest

        // One copy is lent and one rests, so filling up to 3 with the lent one counted makes a
        // single new copy.
        pool.Preload(3, includeUnavailable: true);
        Assert.Equal((2, 1, 3), (pool.AvailableCount, pool.UnavailableCount, pool.TotalCount));
        pool.Dispose();
        world.Step();
        // This copy was still lent out when the pool was disposed; it ends all the same.
        Assert.False(second.Exists());
        Assert.Throws<ObjectDisposedException>(pool.Get);
    }

    [Fact]
    public void A_cache_drops_what_was_unused_for_longest()
    {
        var dropped = new List<int>();
        var cache = new LeastRecentlyUsedCache<int, string>(2);
        void Add(int key) => cache.Add(key, $"comic {key}", (old, _) => dropped.Add(old));
        Add(1);
        Add(2);
        // Looking up 1 counts as use, so 2 is now the oldest and has to go when 3 comes into a
        // cache of two.
        Assert.True(cache.TryGet(1, out _));
        Add(3);
        Assert.Throws<InvalidOperationException>(() => Add(3));
        Assert.Equal([2], dropped);
        cache.Clear();
        // The refused second Add(3) dropped nothing, and Clear reports the rest from the longest
        // unused on: 1, then 3.
        Assert.Equal([2, 1, 3], dropped);
    }

    [Fact]
    public void A_missing_key_is_named_however_it_was_asked_for()
    {
        var prices = new[] { "soup", "tea" }.ToAppDictionary(name => name, name => name.Length, "prices");
        System.Collections.IDictionary untyped = prices;
        untyped["rice"] = 7;
        Assert.Equal(7, prices["rice"]);
        // All four ways of asking must throw the same message. The untyped one matters because an
        // ordinary Dictionary returns null there for a missing key.
        Assert.All(
            [() => prices["cake"], () => ((IReadOnlyDictionary<string, int>)prices)["cake"], () => ((IDictionary<string, int>)prices)["cake"], () => untyped["cake"]],
            (Func<object?> ask) => Assert.Equal("Key is cake :prices", Assert.Throws<KeyNotFoundException>(ask).Message));
    }

    [Fact]
    public void Queries_tell_nothing_from_zero()
    {
        // The first element is 0, which is also the default, so only the returned bool tells found
        // from not found.
        Assert.True(new[] { 0, 4 }.TryGetFirst(out var first) && first == 0);
        Assert.False(Array.Empty<int>().TryGetLast(out _));
        Assert.Equal(["bb", "cc"], new[] { "aaa", "bb", "dddd", "cc" }.FindMinAll(word => word.Length)!);
        Assert.Equal([(1, 2), (2, 3)], new[] { 1, 2, 3 }.Pairwise());
        Assert.Empty(new[] { 1 }.Pairwise());
    }

    sealed class Only : ComponentSingleton<Only>;

    [Fact]
    public async Task Only_one_stays_when_scenes_change()
    {
        world.Scenes.Register("Hall", scene => scene.Add(new SceneObject("only") { new Only() }));
        // Asking for Instance creates one before the hall is loaded; the hall's own copy then has
        // to give way.
        var first = Only.Instance;
        var loading = world.Scenes.LoadAsync("Hall", alone: true);
        // Loading moves on with the frames, so the world is stepped before the task is awaited.
        for (var i = 0; i < 3; i++) world.Step();
        await loading;
        Assert.Same(first, Assert.Single(world.Scenes.All<Only>()));
        Assert.Same(first, Only.Instance);
    }
}
