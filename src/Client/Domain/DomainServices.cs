using Autofac;

namespace Hidamari.Client.Domain;

/// <summary>Every factory of this folder. They keep no state: each call reads the master data and the player's records anew.</summary>
public sealed class DomainServices : SystemModule
{
    protected override void Load(ContainerBuilder builder) =>
        builder.RegisterTypes([.. GameParts.Classes.Where(type => type.Name.EndsWith("Factory", StringComparison.Ordinal) && type.IsInNamespaceOf<DomainServices>())]).SingleInstance();
}
