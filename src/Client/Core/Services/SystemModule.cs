using Autofac;

namespace Hidamari.Client.Core.Services;

/// <summary>
/// The services that a subsystem shares with every screen. Each subsystem has one such class in its folder; the system scene finds
/// them all. SingleInstance lives until the game returns to its first scene, InstancePerLifetimeScope as long as the screen or dialog
/// that asked. Load only tells of services and makes none: it also runs before there is a game.
/// </summary>
public abstract class SystemModule : Module;

/// <summary>Marks a component of the system scene that everyone may ask for, by its own type and by its interfaces.</summary>
public interface ISharedComponent;
