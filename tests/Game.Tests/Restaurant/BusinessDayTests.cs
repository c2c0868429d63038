/*
 * Runs a restaurant through days and nights in simulated time and checks what a player would see
 * of it. Run passes seconds and can call back on each frame, RunTo goes on to the next day or
 * night, and Reopen starts the game again from its records some seconds later. FloorWatch and
 * ClosingTime write what they notice into the shared findings, which must stay empty. A snapshot
 * has to be saved before Reopen if the running day is to go on.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Snapshots;
using System.Numerics;

namespace Hidamari.Game.Tests.Restaurant;

[Trait("speed", "slow")]
public sealed class BusinessDayTests : IDisposable
{
    readonly OpenRestaurant diner = new();
    readonly Findings findings = new();

    public void Dispose() => diner.Dispose();

    CustomerAreaManager Customers => diner.Get<CustomerAreaManager>();

    [Fact]
    public void The_floor_lies_in_the_light_of_its_hour_from_the_first_moment()
    {
        // Nothing has run yet, so these are the pictures of the very first moment. Tiles without a
        // sprite have no name and are left out.
        var shown = diner.World.Scenes.Find<FieldBackground>()!.Object.AllBelow<SpriteRenderer>().Select(tile => tile.Sprite?.Name).OfType<string>().ToArray();
        Assert.Contains(shown, picture => picture.Contains("day_"));
        Assert.DoesNotContain(shown, picture => picture.Contains("night_"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(10)]
    [InlineData(20)]
    public void A_player_sees_guests_at_once_and_everybody_of_a_whole_day_is_served(int storeLevel)
    {
        if (storeLevel > 1)
        {
            // The level is written into the records, and the restaurant takes it up only when it
            // is opened again.
            new ServerBooks(diner.Records).RaiseStore(storeLevel);
            diner.Reopen(secondsLater: 1);
        }
        using var floor = new FloorWatch(diner.Services, findings).Begin();
        using var closing = new ClosingTime(diner.Services, findings).Listen();
        diner.Run(10);
        Assert.Contains(Customers.Characters, guest => guest.Body.View.Object.Active);
        diner.Run(50);
        Assert.NotEqual(0, floor.Served);

        // At night the hall is cleared: no guests, no table in use, and the day's takings back at
        // zero.
        diner.RunTo(TimeCycle.Night);
        Assert.Empty(Customers.Characters);
        Assert.All(Customers.Tables, table => Assert.Equal(TableState.Empty, table.State));
        Assert.Equal(0, diner.Get<DailySalesManager>().TotalCoin.CurrentValue);

        diner.RunTo(TimeCycle.Day);
        var quietFrames = 0;
        // A day lasts 600 seconds, so this stops one second before the next night, and just one
        // day has closed by then.
        diner.Run(599, () =>
        {
            closing.Look(floor.Served);
            if (Customers.Characters.Count(IsInFirstView) < 3) quietFrames++;
        });
        // At 60 frames a second the limit of 150 * 60 is 9000 frames: for less than 150 seconds of
        // the day may fewer than three guests be in view.
        Assert.True(quietFrames < 150 * 60, $"The player looked at a nearly empty hall for {quietFrames / 60} seconds of the day.");
        Assert.Equal(1, closing.Days);
        Assert.True(findings.Count == 0, $"{findings}");
    }

    [Fact]
    public void Who_passes_another_is_shown_twice_for_a_moment_only()
    {
        // Counts for how many frames in a row a picture has been enabled. Three frames on and one
        // off give 1, 2, 3, 0, and the step from 0 to 1 is one passing.
        var shown = new Dictionary<FigureRenderer, int>();
        var passings = 0;
        diner.Run(60, () =>
        {
            foreach (var picture in diner.World.Scenes.Find<FieldObjectView>()!.CharacterRoot.AllBelow<FigureRenderer>(includeInactive: true))
            {
                // A figure's picture with ground is its ordinary one. The pictures without it are
                // the second showing that this test is about.
                if (picture.HasGround) continue;
                if (picture.Enabled && shown.GetValueOrDefault(picture) == 0) passings++;
                shown[picture] = picture.Enabled ? shown.GetValueOrDefault(picture) + 1 : 0;
                // One passing may follow another, but a picture that stays is a ghost.
                Assert.True(shown[picture] < 30, $"{picture.Name} is shown twice for half a second.");
            }
        });
        Assert.NotEqual(0, passings);
    }

    /// <summary>Nobody has moved the camera.</summary>
    bool IsInFirstView(MainCharacter guest)
    {
        // The camera's size is half the height of the view, and the width is 9/16 of the height.
        // At size 12 a guest is in view less than 6.75 to the side and less than 12 up or down.
        var camera = diner.World.Scenes.Find<CameraController>()!;
        var away = Vector3.Abs(guest.Body.Agent.Position - camera.CameraPosition) / camera.CameraSize;
        return guest.Body.View.Object.Active && away is { X: < 9 / 16f, Y: < 1 };
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void A_day_goes_on_where_the_player_left_it_and_the_next_one_begins_anew(int storeLevel)
    {
        if (storeLevel > 1)
        {
            new ServerBooks(diner.Records).RaiseStore(storeLevel);
            // Day and night take 600 seconds each, so 1200 seconds later is the same hour of the
            // next day.
            diner.Reopen(secondsLater: 1200);
        }
        // From its first guest on nobody is late.
        diner.RunTo(TimeCycle.Night);
        diner.RunTo(TimeCycle.Day);
        diner.Run(200);
        var (seated, progress) = (Seated(), Customers.Progress);
        // Whoever is on the way to the till has paid when the player comes back.
        var takings = Takings + Customers.Tables.Where(table => table.State == TableState.Used).Sum(table => table.Price);
        Assert.NotEqual(0, takings);
        Assert.NotEmpty(seated);
        // Saved by hand, because Reopen goes on from the last snapshot.
        diner.World.Scenes.Find<MainAreaManager>()!.SaveRestaurantSnapshot();

        diner.Reopen(secondsLater: 5);
        // Whoever stood in line may have a table by now.
        Assert.Empty(seated.Except(Seated()));
        // Progress rises by one for each group that gets a table. With 4 groups seated at progress
        // 9, one more from the line makes 5 seated and progress 10.
        Assert.Equal(progress + Seated().Length - seated.Length, Customers.Progress);
        Assert.Equal(takings, Takings);
        // The watch is bound to the services of the reopened restaurant and ends with this block,
        // before the next Reopen replaces them.
        using (var floor = new FloorWatch(diner.Services, findings).Begin())
        {
            diner.Run(90);
            Assert.NotEqual(0, floor.Served);
            Assert.True(findings.Count == 0, $"{findings}");
        }

        // To the middle of the next day: its first guests did not come yesterday.
        diner.World.Scenes.Find<MainAreaManager>()!.SaveRestaurantSnapshot();
        // The day is about 200 + 5 + 90 = 295 seconds old here, and 1200 more lead to the same
        // point of the next one.
        diner.Reopen(secondsLater: 1200);
        Assert.NotEmpty(Seated());
        progress = Customers.Progress;
        diner.Run(30);
        Assert.NotEqual(progress, Customers.Progress);
    }

    decimal Takings => diner.Get<DailySalesManager>().TotalCoin.CurrentValue;

    /// <summary>A table that is kept for guests at the door has no group yet.</summary>
    string[] Seated() => [.. Customers.Tables.Where(table => table.CustomerGroupId != 0 && table.State is not (TableState.Empty or TableState.Used))
        .Select(table => $"{table.TableId}: {table.CustomerGroupId} eats {string.Join(", ", table.MainMenuList.Select(menu => menu.Name))}")];
}
