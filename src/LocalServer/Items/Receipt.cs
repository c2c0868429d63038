namespace Hidamari.LocalServer.Items;

/// <summary>What became of a gift.</summary>
/// <param name="Decorations">Each copy of a decoration, with what it raised: answers tell this list, and the client shows a card for each.</param>
/// <param name="InPresentBox">How many the player could not carry.</param>
sealed record Receipt(IReadOnlyList<DecorationBreakInfo> Decorations, decimal InPresentBox);
