namespace Hidamari.Game.Restaurant.Night;

/// <summary>What a cat likes to do after something.</summary>
/// <param name="TargetActionId">What it did.</param>
/// <param name="CurrentActionWeight">Added when it has just done the same twice.</param>
public sealed record NightActionRate(int Id, int CharacterId, int TargetActionId, int NextActionId, int NextActionWeight, int CurrentActionWeight)
{
    /// <summary>
    /// What may come next, with its weight. Tastes follow from the action before the last one; only when a cat did the same twice, the others'
    /// tastes count too, each a little more.
    /// </summary>
    /// <param name="related">Both the cat's tastes after the previous action and everybody's after the current one.</param>
    public static List<(int ActionId, int Weight)> GetNextActions(List<NightActionRate> related, int previousActionId, int currentActionId)
    {
        var rates = related.FindAll(rate => rate.TargetActionId == previousActionId);
        var extra = previousActionId == currentActionId && rates.Count > 0 ? rates[0].CurrentActionWeight : 0;
        return [.. rates.Select(rate => (rate.NextActionId, Weight: rate.NextActionWeight + extra)).Where(next => next.Weight > 0)];
    }
}
