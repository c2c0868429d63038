/*
 * Tests the file format of the master data, from round trips to files put together byte by byte. A
 * file is a MessagePack map from table names to offset and length, followed by the tables' bodies.
 * DatabaseBuilder writes the regular files; File, Header, Extension and Pack make those it would
 * not write, with Bytes collecting what a Write delegate puts out. MemoryDatabase reads them all
 * and must either return the rows or throw a MasterDataException with a reason.
 */
using System.Buffers;
using MessagePack;

namespace Hidamari.Masters.Tests;

public class FileTests
{
    /// <summary>
    /// Each row carries a value that is easily lost: negative keys, the smallest int, a decimal
    /// with a trailing zero, a byte of 255, an empty text beside a missing one, and a key made of
    /// two columns.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Packed_and_plain_files_bring_back_every_kind_of_value(bool compress)
    {
        // Each character takes three bytes in UTF-8, so the text is 900 bytes long and its length
        // in characters differs from that in bytes.
        var text = new string('あ', 300);
        var file = new DatabaseBuilder(compress: compress)
            .Append([new CurrencyMaster { Id = -5, ItemId = int.MinValue, Type = 70000, PossessionLimit = 12.50m }, new CurrencyMaster { Id = -40 }])
            .Append([new GachaMovieMaster { Id = 1, MoviePath = text, PrologueDuration = 1.25 }])
            .Append([new StoreMaster { Id = 200, CookingSpeed = 0.1f }])
            .Append([new DecorationMaster { Id = 3, Rarity = 255, IsAnimation = true }])
            .Append([new GameSettingMaster { SettingKey = "b" }, new GameSettingMaster { SettingKey = "B" }, new GameSettingMaster { SettingKey = "a", Value = "" }])
            .Append([new GachaDecorationMaster { GachaGroupId = 2, DecorationId = 1 }, new GachaDecorationMaster { GachaGroupId = 1, DecorationId = 9 }])
            .Append(Array.Empty<BrushMaster>())
            .Build();

        var read = new MemoryDatabase(file);

        var currency = read.CurrencyMasterTable.FindById(-5)!;
        // Compared as text because 12.50m equals 12.5m as a number, which would hide a lost zero.
        Assert.Equal((int.MinValue, 70000, "12.50"), (currency.ItemId, currency.Type,
            currency.PossessionLimit.ToString(System.Globalization.CultureInfo.InvariantCulture)));
        // Rows come back sorted by key, not in the order they were appended: -40 was the second.
        Assert.Equal([-40, -5], read.CurrencyMasterTable.All.Select(row => row.Id));
        Assert.Equal((text, 1.25), (read.GachaMovieMasterTable.FindById(1)!.MoviePath, read.GachaMovieMasterTable.FindById(1)!.PrologueDuration));
        Assert.Equal(0.1f, read.StoreMasterTable.FindById(200)!.CookingSpeed);
        Assert.True(read.DecorationMasterTable.FindById(3) is { Rarity: 255, IsAnimation: true });
        // Ordinal order puts capitals before small letters; a culture's order could place "B"
        // last.
        Assert.Equal(["B", "a", "b"], read.GameSettingMasterTable.All.Select(row => row.SettingKey));
        Assert.Equal("", read.GameSettingMasterTable.FindBySettingKey("a")!.Value);
        // Missing and empty stay different: "a" was given an empty text and "b" none.
        Assert.Null(read.GameSettingMasterTable.FindBySettingKey("b")!.Value);
        Assert.NotNull(read.GachaDecorationMasterTable.FindByGachaGroupIdAndDecorationId((2, 1)));
        // This table was never appended and still can be read, with no rows.
        Assert.Equal(0, read.VoiceMasterTable.Count);

        // Writes what was read, reads that again and writes it once more; both results must agree
        // byte for byte.
        Assert.Equal(read.ToDatabaseBuilder().Build(), new MemoryDatabase(read.ToDatabaseBuilder().Build()).ToDatabaseBuilder().Build());
    }

    [Fact]
    public void Keys_may_come_in_any_order_twice_or_unknown()
    {
        // Builds one row with six entries. Unknown names and their values are skipped, however
        // deep the value, and of two entries with the same name the last one wins.
        var file = File("BrushMaster", (ref MessagePackWriter writer) =>
        {
            writer.WriteArrayHeader(1);
            writer.WriteMapHeader(6);
            writer.Write("ItemId"); writer.Write(7);
            writer.Write("New"); writer.WriteMapHeader(1); writer.Write("deep"); writer.WriteArrayHeader(2); writer.Write(1); writer.WriteNil();
            writer.WriteNil(); writer.Write("a value without a name");
            // Differs from Id in case alone, and the next one by an added zero character; neither
            // may set Id, which therefore stays 0.
            writer.Write("id"); writer.Write(9);
            writer.Write("Id\0"); writer.Write(9);
            writer.Write("ItemId"); writer.Write(8L);
        });

        var brush = new MemoryDatabase(file).BrushMasterTable.All.First;

        Assert.Equal((0, 8), (brush.Id, brush.ItemId));
    }

    [Fact]
    public void A_table_in_several_packed_blocks_is_joined()
    {
        // Left unpacked, so that the body can be cut out and packed by hand below.
        var rows = new DatabaseBuilder(compress: false).Append(Enumerable.Range(1, 50).Select(id => new BrushMaster { Id = id })).Build();
        var header = new MessagePackReader(rows);
        // Steps over the header map, after which Consumed is the place where the body begins.
        header.Skip();
        var body = rows[(int)header.Consumed..];
        var file = File("BrushMaster", (ref MessagePackWriter writer) =>
        {
            // The packed form is an array: first an extension of type 98 with the plain length of
            // each block, then the blocks as binary data.
            writer.WriteArrayHeader(3);
            writer.WriteExtensionFormat(new ExtensionResult(98, Bytes((ref MessagePackWriter lengths) => { lengths.Write(100); lengths.Write(body.Length - 100); })));
            // The cut after 100 bytes pays no heed to where a row ends, so the blocks can be read
            // only once they are joined.
            writer.Write(Pack(body.AsSpan(0, 100)));
            writer.Write(Pack(body.AsSpan(100)));
        });

        Assert.Equal(50, new MemoryDatabase(file).BrushMasterTable.Count);
    }

    /// <summary>
    /// Each entry has a name for the test report, the file and a part of the expected message.
    /// Lengths that are too large must be caught before memory is set aside for them: 0xdf 0x7f
    /// 0xff 0xff 0xff announces a map of 2,147,483,647 entries, and one byte follows. In "packed,
    /// longer than announced" the LZ4 token 0x20 brings two literal bytes where the length says 1.
    /// </summary>
    public static TheoryData<string, byte[], string> DamagedFiles => new()
    {
        { "empty", [], "header" },
        { "nil", [0xc0], "no header" },
        { "not a map", [0x93, 1, 2, 3], "header" },
        { "more tables announced than bytes", [0xdf, 0x7f, 0xff, 0xff, 0xff, 0xa0], "header" },
        { "body beyond the end", Header("BrushMaster", 0, 2, 0x90), "BrushMaster" },
        { "negative offset", Header("BrushMaster", -1, 1, 0x90), "BrushMaster" },
        { "no body", Header("BrushMaster", 1, 0, 0x90), "BrushMaster" },
        { "nil for the rows", Header("BrushMaster", 0, 1, 0xc0), "BrushMaster" },
        { "nil for a row", Header("BrushMaster", 0, 2, 0x91, 0xc0), "row 0" },
        { "rows beyond the end", Header("BrushMaster", 0, 5, 0xdd, 0x7f, 0xff, 0xff, 0xff), "BrushMaster" },
        { "number too large", File("BrushMaster",
        (ref MessagePackWriter writer) => { writer.WriteArrayHeader(1); writer.WriteMapHeader(1); writer.Write("Id"); writer.Write(uint.MaxValue); }), "BrushMaster" },
        { "packed, two gigabytes from five bytes", File("BrushMaster", Extension(99, 0x7fffffff, [0x10, 0x90])), "false length" },
        { "packed, of no length", File("BrushMaster", Extension(99, 0, [0x10, 0x90])), "false length" },
        { "packed, longer than announced", File("BrushMaster", Extension(99, 1, [0x20, 0x90, 0x90])), "damaged" },
        { "unknown packing", File("BrushMaster", Extension(5, 1, [0x90])), "unknown" },
        { "the same table twice", [0x82, 0xa1, (byte)'a', 0x92, 0, 1, 0xa1, (byte)'a', 0x92, 0, 1, 0x90], "twice" },
    };

    /// <summary>
    /// The type of the exception counts as well: one from the MessagePack reader or an index out of
    /// range would fail the test.
    /// </summary>
    [Theory]
    [MemberData(nameof(DamagedFiles))]
    public void Damaged_files_are_refused_with_a_reason(string _, byte[] file, string reason) =>
        Assert.Contains(reason, Assert.Throws<MasterDataException>(() => new MemoryDatabase(file)).Message);

    [Fact]
    public void A_value_nested_a_million_times_is_passed_over()
    {
        var nested = new byte[1_000_000];
        // 0x91 is an array of one element, so this makes 999,999 arrays inside each other around
        // the number 1. Skipping them by recursion could exhaust the stack, which would end the
        // whole test run.
        nested.AsSpan().Fill(0x91);
        nested[^1] = 1;
        var file = File("BrushMaster", (ref MessagePackWriter writer) =>
        {
            writer.WriteArrayHeader(1);
            writer.WriteMapHeader(2);
            writer.Write("New"); writer.WriteRaw(nested);
            // Comes after the nested value, so it is read correctly only if exactly that value was
            // passed over.
            writer.Write("Id"); writer.Write(4);
        });

        Assert.Equal(4, new MemoryDatabase(file).BrushMasterTable.All.First.Id);
    }

    [Fact]
    public void Equal_texts_share_one_object()
    {
        var file = new DatabaseBuilder().Append([new TermsMaster { Id = 1, TermsOfUseTextPath = "Terms/A", PrivacyPolicyTextPath = "Terms/A" }]).Build();

        var terms = new MemoryDatabase(file).TermsMasterTable.All.First;

        // Same compares references; two texts that are merely equal would not do.
        Assert.Same(terms.TermsOfUseTextPath, terms.PrivacyPolicyTextPath);
    }

    /// <summary>
    /// Needed because the writer is a ref struct passed by reference, which Action can't express.
    /// </summary>
    delegate void Write(ref MessagePackWriter writer);

    /// <summary>
    /// Puts the body directly behind the header, at offset 0, with its true length.
    /// </summary>
    static byte[] File(string table, Write write)
    {
        var body = Bytes(write).ToArray();
        return Header(table, 0, body.Length, body);
    }

    /// <summary>
    /// Writes a header for one table. The offset counts from the end of the header, and neither
    /// number is checked against the data, so damaged files can be made with it.
    /// </summary>
    static byte[] Header(string table, int offset, int length, params byte[] data) =>
    [
        .. Bytes((ref MessagePackWriter writer) => { writer.WriteMapHeader(1); writer.Write(table); writer.WriteArrayHeader(2); writer.Write(offset); writer.Write(length); }).ToArray(),
        .. data,
    ];

    /// <summary>
    /// The announced length is written as a MessagePack number in front of the block, and may be
    /// false.
    /// </summary>
    static Write Extension(sbyte type, int length, byte[] block) => (ref MessagePackWriter writer) => writer.WriteExtensionFormat(new ExtensionResult(type,
        new ReadOnlySequence<byte>([.. Bytes((ref MessagePackWriter inner) => inner.Write(length)).ToArray(), .. block])));

    /// <summary>
    /// Encode returns how many bytes it used of a buffer sized for the worst case; the rest is cut
    /// off. The length of the plain data isn't included and has to be written elsewhere.
    /// </summary>
    static byte[] Pack(ReadOnlySpan<byte> plain)
    {
        var packed = new byte[K4os.Compression.LZ4.LZ4Codec.MaximumOutputSize(plain.Length)];
        return packed[..K4os.Compression.LZ4.LZ4Codec.Encode(plain, packed)];
    }

    static ReadOnlySequence<byte> Bytes(Write write)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        write(ref writer);
        // The writer holds bytes back until it is flushed; without this the end would be missing
        // from the buffer.
        writer.Flush();
        return new(buffer.WrittenMemory);
    }
}
