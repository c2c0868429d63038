using System.Globalization;
using Hidamari.Masters;
using Microsoft.Data.Sqlite;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>What the server has written down about its only player.</summary>
sealed class ServerBooks(string file)
{
    const int Coin = 101000001;

    public decimal Coins => Held(Coin);

    public decimal Held(int currencyId) =>
        decimal.Parse(Read($"SELECT json_extract(body, '$.value') FROM records WHERE kind = 'UserCurrency' AND json_extract(body, '$.currency_id') = {currencyId}"), CultureInfo.InvariantCulture);

    public string Name => Read("SELECT json_extract(body, '$.name') FROM records WHERE kind = 'User'");

    /// <summary>The first business day whose revenue nobody has received.</summary>
    public int FirstUnpaidDay => int.Parse(Read("SELECT json_extract(body, '$.FirstUnpaid') FROM records WHERE kind = 'Ledger'"), CultureInfo.InvariantCulture);

    /// <summary>As if the player had come so far, or as far as one can. Shows after the next start of the game.</summary>
    public void RaiseStore(int level) => Run(
        $"UPDATE records SET body = json_set(body, '$.level', {Math.Min(level, MasterContainer.Instance.Loaded.StoreMasterTable.All.Max(store => store.Level))}) WHERE kind = 'UserStore'", command => command.ExecuteNonQuery());

    public void Give(int currencyId, int amount) => Run(
        $"UPDATE records SET body = json_set(body, '$.value', {amount}) WHERE kind = 'UserCurrency' AND json_extract(body, '$.currency_id') = {currencyId}", command => command.ExecuteNonQuery());

    /// <summary>As if all cats had come to like the player so well.</summary>
    public void Befriend(int level, int points) => Run($"UPDATE records SET body = json_set(body, '$.friendship_lv', {level}, '$.friendship_point', {points}) WHERE kind = 'UserCharacter'", command => command.ExecuteNonQuery());

    /// <summary>A present for each of the items.</summary>
    public void Send(int[] items) => Run(
        $$"""
        INSERT INTO records (player_id, kind, id, body)
            SELECT players.id, 'Present', 'sent-' || item.value, json_object('Id', 'sent-' || item.value, 'ItemId', item.value, 'Value', 1, 'PresentTextId', 1, 'SentAt', 1775000000)
            FROM players, json_each('[{{string.Join(',', items)}}]') item
        """, command => command.ExecuteNonQuery());

    string Read(string sql) => Run(sql, command => Convert.ToString(command.ExecuteScalar(), CultureInfo.InvariantCulture)!);

    T Run<T>(string sql, Func<SqliteCommand, T> use)
    {
        using var database = new SqliteConnection($"Data Source={file};Pooling=False");
        database.Open();
        using var command = database.CreateCommand();
        command.CommandText = sql;
        return use(command);
    }
}
