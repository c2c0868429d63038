using Autofac;
using Autofac.Builder;

namespace Hidamari.Client.Core.Services;

public static class Registration
{
    /// <summary>An object that somebody else owns: the container hands it out and never disposes it.</summary>
    public static IRegistrationBuilder<T, SimpleActivatorData, SingleRegistrationStyle> RegisterExisting<T>(this ContainerBuilder builder, T instance) where T : class =>
        builder.RegisterInstance(instance).ExternallyOwned();
}
