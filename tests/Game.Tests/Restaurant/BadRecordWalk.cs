/*
 * Plays on with saved records that point at content ids the game has no entry for. The first Enter
 * makes sure there are records to alter. GiveUnknownThings then writes straight into the database,
 * and the second Enter loads what it wrote. The walk goes through the decoration and character
 * screens and waits for the sales report, and no error may have been noted on the way.
 */
using Microsoft.Data.Sqlite;

namespace Hidamari.Game.Tests.Restaurant;

[Trait("speed", "slow")]
public sealed class BadRecordWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>For every kind of thing that the player has, one more that the content does not know.</summary>
    void GiveUnknownThings()
    {
        // Without pooling the connection lets go of the database file when it is disposed, so the
        // game can open it again undisturbed.
        using var books = new SqliteConnection($"Data Source={game.Records};Pooling=False");
        books.Open();
        using var command = books.CreateCommand();
        (string Kind, string Field)[] things =
            [("UserCharacter", "playable_character_id"), ("UserCostume", "costume_id"), ("UserDecoration", "decoration_id"), ("UserFacility", "facility_id"), ("UserTicket", "ticket_id"), ("UserBrush", "brush_id")];
        // Copies one existing record per kind, names the copy 'gone' in both column and body, and
        // points its content field at 999999. A kind without a record adds nothing. The room
        // inserted afterwards refers to the decoration copy by that same name, 'gone'.
        command.CommandText = string.Concat(things.Select(thing => $"""
            INSERT INTO records SELECT player_id, kind, 'gone', json_set(body, '$.id', 'gone', '$.{thing.Field}', 999999) FROM records WHERE kind = '{thing.Kind}' LIMIT 1;
            """)) + """
            INSERT INTO records SELECT player_id, 'UserRoom', 'gone', json_object('id', 'gone', 'user_decoration_id', 'gone') FROM records WHERE kind = 'UserStore';
            UPDATE records SET body = json_set(body, '$.wear_costume_id', 'gone') WHERE kind = 'UserCharacter' AND id = 'character-1';
            """;
        // The count adds up the rows of all statements. The six copies alone give 6, so the room
        // or the costume statement must have changed something too.
        Assert.True(command.ExecuteNonQuery() > things.Length);
    }

    [Fact]
    public void Who_owns_things_that_are_gone_plays_on()
    {
        game.Enter();
        GiveUnknownThings();
        game.ComeBackAfter(TimeSpan.FromMinutes(1));
        game.Enter();
        game.Click("Deco");
        game.Player.Pass(2);
        game.Click("Close");
        game.Until(() => game.Player.Sees("Indicator"), "back in the restaurant");
        game.Click("Character");
        game.Player.Pass(2);
        game.Until(() => game.Player.Sees("SalesReportDialog"), "told of the sales", longest: 600);
        Assert.Empty(game.Errors);
    }
}
