/*
 * Checks the order of an event's bonus decorations and how the chosen order is kept. OpenAsync
 * builds the list model from five fixed pieces and a Memory that stands in for the device's
 * storage. Read then turns the icons into a string of names. Since the model saves to the Memory,
 * a second model opened on it must start with the same order.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Decorations;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.Events;

/// <summary>The list of an event's bonus decorations, written by their names: owned ones in capitals.</summary>
public sealed class DecorationOrderTests
{
    static readonly DateTime day = new(2026, 4, 1);

    [Theory]
    [InlineData(DecorationSortType.Name, SortOrderType.Descending, "CBAed")]
    [InlineData(DecorationSortType.Name, SortOrderType.Ascending, "ABCde")]
    [InlineData(DecorationSortType.RoomNumber, SortOrderType.Ascending, "ABCde")]
    [InlineData(DecorationSortType.Genre, SortOrderType.Ascending, "BCAde")]
    // A second copy makes a piece new again, but not younger.
    [InlineData(DecorationSortType.CreateAt, SortOrderType.Descending, "ACBde")]
    [InlineData(DecorationSortType.CreateAt, SortOrderType.Ascending, "ABCde")]
    [InlineData((DecorationSortType)9, SortOrderType.Descending, "dAeBC")]
    public async Task The_player_s_own_come_first_whatever_the_order(DecorationSortType sortType, SortOrderType sortOrderType, string expected)
    {
        using var model = await OpenAsync(new() { SortType = sortType, SortOrderType = sortOrderType });
        Assert.Equal(expected, Read(model));
    }

    [Fact]
    public async Task The_button_goes_through_four_orders_which_the_device_remembers_and_equal_ones_stay()
    {
        // Rarity is not among the four orders of the button, so the first press leads to Name, and
        // the fifth is back there.
        Memory memory = new() { SortType = DecorationSortType.Rarity, SortOrderType = SortOrderType.Ascending };
        using var model = await OpenAsync(memory);
        List<DecorationSortType> seen = [];
        for (var i = 0; i < 5; i++)
        {
            model.Sort();
            seen.Add(memory.SortType);
        }
        Assert.Equal([DecorationSortType.Name, DecorationSortType.RoomNumber, DecorationSortType.CreateAt, DecorationSortType.Genre, DecorationSortType.Name], seen);

        // Order turns the direction and keeps the sort type, which is Name after the fifth press.
        model.Order();
        Assert.Equal((SortOrderType.Descending, "CBAed"), (memory.SortOrderType, Read(model)));
        using var later = await OpenAsync(memory);
        Assert.Equal("CBAed", Read(later));
        // d and e are of one room and kind.
        later.Sort();
        // Sorting by room starts from the list as shown, where e already precedes d, and a tie
        // keeps that order. Starting from the pieces as they came would give "de".
        Assert.EndsWith("ed", Read(later));
    }

    static string Read(EventDecorationListModel model) => string.Concat(model.DecorationItemIconModels.Select(icon => icon.EventDecoration.Decoration.Name));

    static async Task<EventDecorationListModel> OpenAsync(Memory memory)
    {
        // The numbers created and obtained are days after the common date, and a capital letter
        // makes the piece an owned one.
        EventDecoration Piece(string name, int room, byte genre, int created, int obtained) =>
            new(1, new() { Name = name, RoomNumber = (RoomType)room, Genre = genre, CreateAt = day.AddDays(created), LastObtainedAt = day.AddDays(obtained) }, 1, char.IsUpper(name[0]));
        // The pieces are neither sorted nor grouped, so an order that is not applied shows up in
        // the result.
        EventDecorationInfo info = new(0, [Piece("d", 3, 3, 0, 0), Piece("A", 1, 3, 1, 9), Piece("e", 3, 3, 0, 0), Piece("B", 2, 1, 2, 2), Piece("C", 2, 2, 3, 3)], 0);
        // The two nulls are services that these tests do not reach. A test that goes further into
        // the model needs real ones.
        EventDecorationListModel model = new(new(1, info), null!, null!, memory);
        await model.PrepareAsync();
        return model;
    }

    sealed class Memory : IEventDecorationListRepository
    {
        public DecorationSortType SortType { get; set; }
        public SortOrderType SortOrderType { get; set; }

        /// <summary>
        /// The model was given its decorations when it was made, so asking for them again fails the
        /// test.
        /// </summary>
        public Task<EventDecorationInfo> GetUserDecorationsAsync(int eventId) => throw new InvalidOperationException("The caller had them already.");
        public DecorationSortType GetDecorationListSortType() => SortType;
        public SortOrderType GetDecorationListSortOrderType() => SortOrderType;
        public void SaveDecorationListSortType(DecorationSortType sortType) => SortType = sortType;
        public void SaveDecorationListSortOrderType(SortOrderType sortOrderType) => SortOrderType = sortOrderType;
    }
}
