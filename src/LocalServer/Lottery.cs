namespace Hidamari.LocalServer;

/// <summary>Draws one of several, each as often as its weight says.</summary>
sealed class Lottery<T>(IEnumerable<T> tickets, Func<T, int> weightOf) where T : class
{
    readonly (T Ticket, int Weight)[] tickets = [.. tickets.Select(ticket => (ticket, weightOf(ticket)))];

    /// <summary>Null when nothing can be drawn.</summary>
    public T? Draw(Random random)
    {
        var total = tickets.Sum(ticket => ticket.Weight);
        if (total <= 0) return null;
        var drawn = random.Next(total);
        return tickets.First(ticket => (drawn -= ticket.Weight) < 0).Ticket;
    }
}
