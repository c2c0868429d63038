/*
 * Checks that a secret word is recognised in different spellings and is granted once. It runs on
 * the content built by MasterData, not on the test server's default.
 */
using Hidamari.ContentPack.Masters;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class SecretWordTests
{
    [Fact]
    public async Task A_word_counts_on_every_keyboard_and_once()
    {
        await using var server = await TestServer.StartAsync(publish: (folder, version) => SmallContent.Publish(folder, version, MasterData.BuildFile(new(2026, 4, 1)), MasterData.Rules));
        var player = await TestPlayer.JoinAsync(server);
        // The order matters: each second spelling must meet a word already received. Full-width
        // letters, case and a trailing space are ignored, while a mere beginning is not enough.
        foreach (var (typed, status) in new[]
        {
            ("ＭＯＭＯ　", StatusCode.OK), ("momo", StatusCode.STATUS_PHRASE_ALREADY_RECEIVED), ("Hidamari", StatusCode.OK), ("ひだまり", StatusCode.STATUS_PHRASE_ALREADY_RECEIVED),
            ("", StatusCode.STATUS_PHRASE_INVALID), ("hidamari/", StatusCode.STATUS_PHRASE_INVALID), ("mom", StatusCode.STATUS_PHRASE_INVALID),
        })
            Assert.Equal((typed, status), (typed, await player.StatusAsync(Endpoints.Phrase, body: new PhraseRequest { Phrase = typed })));
    }
}
