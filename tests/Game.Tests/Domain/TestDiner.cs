/*
 * Sets up the domain services in an Autofac container of their own, without screens or a server.
 * The constructor lays a test's rows over the shared master data, registers what the domain module
 * expects from outside and sets the clock. After that a test calls Answer to change the player's
 * possessions and Get to fetch a factory that reads them.
 */
using Autofac;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Users;
using Hidamari.ContentPack.Masters;
using Hidamari.Engine.Frames;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Domain;

/// <summary>All factories over the game's own master data and a player who owns what a test has the server say.</summary>
sealed class TestDiner : IDisposable
{
    /// <summary>
    /// Has to stand above masters: static fields are set in the order of the text, and masters is
    /// built for this day.
    /// </summary>
    public static readonly DateTime Now = new(2026, 1, 7, 15, 0, 0);
    /// <summary>
    /// Built once for all tests. A test's rows go into a builder on top of it, so they stay with
    /// that one diner.
    /// </summary>
    static readonly MemoryDatabase masters = MasterData.Build(DateOnly.FromDateTime(Now));

    readonly World world = new();
    readonly IContainer services;

    /// <param name="change">Rows that the game's own data lacks.</param>
    public TestDiner(Action<ImmutableBuilder>? change = null)
    {
        var rows = new ImmutableBuilder(masters);
        change?.Invoke(rows);
        var container = new MasterContainer();
        container.SetMasterData(rows.Build());
        MasterContainer.Instance.SetMasterData(masters);   // fixed texts know no other

        var builder = new ContainerBuilder();
        builder.RegisterModule<DomainServices>();
        builder.RegisterInstance(container);
        builder.RegisterInstance(new UserData(new()));
        builder.RegisterType<AppDateTime>().SingleInstance();
        builder.RegisterType<GameSettingFactory>().SingleInstance();
        builder.RegisterType<EventShopLocalSaveData>().SingleInstance();
        builder.RegisterType<PromotionLocalSaveData>().SingleInstance();
        services = builder.Build();
        // Code that asks AppDateTime now gets the same moment that tests pass in as Now.
        Get<AppDateTime>().UpdateFromServerTime(Now);
        world.Step();
    }

    public UserData User => Get<UserData>();
    public MemoryDatabase Masters => Get<MasterContainer>().Loaded;

    public T Get<T>() where T : notnull => services.Resolve<T>();

    /// <summary>
    /// Takes the way of a real answer, through UserData.Update, so changes add to what earlier
    /// answers brought.
    /// </summary>
    public void Answer(ApiUserData? changes = null, SharedBadge? badge = null) => User.Update(new() { Shared = new() { ApiUserData = changes, Badge = badge } });

    public void Dispose()
    {
        services.Dispose();
        world.Dispose();
    }
}
