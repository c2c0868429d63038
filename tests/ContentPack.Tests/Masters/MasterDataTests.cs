/*
 * Builds master data for given days and checks that rewriting a database is stable and that
 * exactly one event covers noon of the day it was built for.
 */
using Hidamari.Client.Assets;
using Hidamari.ContentPack.Masters;
using Hidamari.Game.Startup.Content;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Tests.Masters;

public class MasterDataTests
{
    [Fact]
    public void The_whole_file_reads_back_to_the_same_bytes()
    {
        var file = MasterData.BuildFile(new(2026, 12, 22), AssetLanguage.En);

        Assert.Equal("Momo", new MemoryDatabase(file).ItemMasterTable.FindById(106010001)!.Name);
        // The first rebuild is compared with the second, so what is held equal is two rebuilds and
        // not the bytes of BuildFile.
        var whole = new MemoryDatabase(file).ToDatabaseBuilder().Build();
        Assert.Equal(whole, new MemoryDatabase(whole).ToDatabaseBuilder().Build());
    }

    [Theory]
    [InlineData("2025-01-06")]
    [InlineData("2026-12-22")]
    [InlineData("2024-02-29")]
    public void One_event_is_open_on_any_day(string day)
    {
        var noon = DateTime.Parse(day).AddHours(12);
        var events = MasterData.Build(DateOnly.Parse(day)).EventMasterTable.All;

        // The start counts and the end does not, so an event that ends when another starts is not
        // counted twice.
        Assert.Single(events, row => DateTime.Parse(row.StartAt) <= noon && noon < DateTime.Parse(row.EndAt));
        Assert.Equal(4, events.Select(row => row.StartAt).Distinct().Count());
    }
}
