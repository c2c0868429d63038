/*
 * Registers the opener, the transition model and the results of the mini games with the container,
 * one instance of each per lifetime scope.
 */
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.MiniGames.Results;

namespace Hidamari.Game.MiniGames;

sealed class MiniGameServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MiniGameOpener>().InstancePerLifetimeScope();
        builder.RegisterType<MiniGameTransitionModel>().InstancePerLifetimeScope();
        builder.RegisterType<MiniGameResults>().InstancePerLifetimeScope();
    }
}
