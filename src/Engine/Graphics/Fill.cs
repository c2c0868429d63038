namespace Hidamari.Engine.Graphics;

/// <summary>From where a gauge fills. The last two turn around its middle, from the top on.</summary>
public enum Fill { FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise }
