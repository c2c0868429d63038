using System.Text.Json;

namespace Hidamari.Masters.Rules;

/// <summary>What players are told from time to time. Travels beside the rules; the game server hands out what is current.</summary>
public sealed record NoticeBoard(IReadOnlyList<Notice> Notices)
{
    public static NoticeBoard Read(ReadOnlySpan<byte> file) => JsonSerializer.Deserialize<NoticeBoard>(file, GameRules.Json) ?? throw new MasterDataException("the notice board is empty");

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(this, GameRules.Json);
}

/// <param name="Id">Marks it as read for ever, so a notice that comes back with a new festival needs a new one.</param>
/// <param name="Genre">1 event, 2 update, 3 fault, 4 anything else.</param>
/// <param name="Pages">By the name of the language that the player reads.</param>
public sealed record Notice(int Id, int Genre, string StartAt, string EndAt, IReadOnlyDictionary<string, NoticePage> Pages);

/// <param name="Banner">Path below the root of the content, as are those of the pictures between the texts.</param>
public sealed record NoticePage(string Title, string Banner, IReadOnlyList<NoticeBlock> Blocks);

/// <summary>A text, or the path of a picture.</summary>
public sealed record NoticeBlock(string? Text, string? Picture);
