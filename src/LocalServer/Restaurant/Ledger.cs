namespace Hidamari.LocalServer.Restaurant;

/// <summary>Which days are paid: all before the first unpaid one, and some after it.</summary>
sealed record Ledger(int FirstUnpaid, int[] PaidLater) : IUserRecord
{
    public string Id => "ledger";

    public bool IsPaid(int day) => day < FirstUnpaid || PaidLater.Contains(day);

    /// <summary>Goes on for ever, into days to come.</summary>
    public IEnumerable<int> Unpaid()
    {
        for (var day = FirstUnpaid; ; day++)
            if (!IsPaid(day)) yield return day;
    }

    /// <summary>A clock that ran ahead had days paid that are yet to come. Once it is put right, the restaurant earns from today on.</summary>
    public Ledger AsOf(int today) => FirstUnpaid <= today + 1 ? this : new(today, []);

    public Ledger Pay(int day) => Settle(FirstUnpaid, [.. PaidLater, day]);

    public Ledger PayUntil(int last) => Settle(Math.Max(FirstUnpaid, last + 1), PaidLater);

    static Ledger Settle(int first, int[] paid)
    {
        while (paid.Contains(first)) first++;
        return new(first, [.. paid.Where(day => day > first)]);
    }
}
