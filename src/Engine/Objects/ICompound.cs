namespace Hidamari.Engine.Objects;

/// <summary>
/// A component that makes an object of its own, with what belongs to it below: a control of the interface, for instance. Adding it to
/// another object places its own one there, so that it is written into a layout like any other part.
/// </summary>
public interface ICompound;
