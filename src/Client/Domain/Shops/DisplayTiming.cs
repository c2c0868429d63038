namespace Hidamari.Client.Domain.Shops;

/// <summary>The moments at which the player may be asked for a review, each once; stored by number.</summary>
public enum DisplayTiming { BrushingResult = 1, GetRareWithGachaResult }
