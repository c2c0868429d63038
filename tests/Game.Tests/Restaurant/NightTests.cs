/*
 * Runs the whole restaurant into the night and watches what the cats do there: that they change
 * actions, look right, finish games and answer a touch. The tests move simulated time with the
 * diner's Run and RunTo, push actions in through React, and read the result from the cat's current
 * action record. That record's identity matters as much as its id, since a new record of the same
 * kind counts as a new action.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Engine.Input;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Game.Restaurant.Night;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Kitchen;
using System.Numerics;

namespace Hidamari.Game.Tests.Restaurant;

[Trait("speed", "slow")]
public sealed class NightTests : IDisposable
{
    readonly OpenRestaurant diner = new();

    public void Dispose() => diner.Dispose();

    IReadOnlyList<NightTimeMainCharacter> Cats => diner.Get<NightTimeMainCharacterManager>().Cats;

    /// <summary>
    /// Needs a cat that has an action; by day there may be none, so callers check or wait for the
    /// night first.
    /// </summary>
    static int Doing(NightTimeMainCharacter cat) => cat.Model.CurrentNightActionData!.NightActionData.Id;

    [Fact]
    public void No_cat_is_ever_stuck_and_all_go_back_to_work()
    {
        // In frames, at 60 a second: a hundred seconds with the same action count as stuck.
        const int longest = 100 * 60;
        diner.RunTo(TimeCycle.Night);
        // For each cat, the record seen last and for how many frames in a row it has stayed.
        var since = new Dictionary<NightTimeMainCharacter, (CharacterNightActionData? What, int Frames)>();
        var done = new HashSet<int>();
        diner.Run(595, () =>
        {
            foreach (var cat in Cats)
            {
                var (what, frames) = since.GetValueOrDefault(cat);
                var now = cat.Model.CurrentNightActionData;
                // Compared by reference, so a cat that starts the same kind of action anew begins
                // again at 0.
                since[cat] = ReferenceEquals(now, what) ? (now, frames + 1) : (now, 0);
                if (since[cat].Frames == longest) Assert.Fail($"{cat.Body.Model.GetName} does {Doing(cat)} for ever.");
                if (now != null) done.Add(Doing(cat));
            }
        });
        // At least nine different actions must turn up, or the cats could pass by swapping between
        // a few.
        Assert.True(done.Count > 8, $"All they did was {string.Join(", ", done)}.");
        Assert.All(Cats, cat => Assert.EndsWith("bare", Look(cat)));

        diner.RunTo(TimeCycle.Day);
        diner.Run(3);
        Assert.All(Cats, cat => Assert.DoesNotContain("bare", Look(cat)));
        var staff = diner.Get<RestaurantStaff>();
        // Works both ways: a cat on the staff must be visible, and one that is off duty must be
        // hidden.
        Assert.All(Cats, cat => Assert.Equal(staff.All.Any(one => one.Body.Model == cat.Body.Model), cat.Body.View.Object.Active));
        Assert.All(staff.All, one => Assert.True(one.Body.Agent.DistanceTo(one.Body.View.Transform.Position) < 1, $"{one.Body.Model.GetName} is not at work."));
    }

    [Fact]
    public void The_camera_follows_a_cat_through_the_dusk_and_lets_go_of_one_that_has_left()
    {
        var camera = diner.World.Scenes.Find<CameraController>()!;
        var cat = diner.Get<RestaurantStaff>().All[0].Body.View;
        camera.SetTarget(cat.LayoutPosition);
        diner.RunTo(TimeCycle.Night);
        diner.Run(20);
        var to = cat.LayoutPosition.Position.AsVector2();
        Assert.True(Vector2.Distance(camera.CameraPosition.AsVector2(), to) < 8, $"The camera is at {camera.CameraPosition}, the cat at {to}.");

        // The cat is gone for a second, then comes back nine units away. A camera that still held
        // it would move after it; the position must stay exactly the same.
        cat.Object.Active = false;
        diner.Run(1);
        var left = camera.CameraPosition;
        cat.Transform.Position += new Vector3(9, 0, 0);
        cat.Object.Active = true;
        diner.Run(1);
        Assert.Equal(left, camera.CameraPosition);
    }

    /// <summary>
    /// The name of the facing that is drawn now tells the night look from the day look, as the
    /// night names end in "bare".
    /// </summary>
    static string Look(NightTimeMainCharacter cat)
    {
        var player = cat.Body.View.CurrentMainRig.Object.GetBelow<Figure>()!.Player;
        return player.Data.FacingNames[player.Facing];
    }

    [Theory]
    [InlineData(ScriptableNightActionType.RunAroundAlone, false)]
    [InlineData(ScriptableNightActionType.RunAround, true)]
    [InlineData(ScriptableNightActionType.Wave, true)]
    public void Games_end_for_everybody_also_when_one_is_called_away(ScriptableNightActionType game, bool isForTwo)
    {
        diner.RunTo(TimeCycle.Night);
        // Both rounds play in the same restaurant: first the game runs out by itself, then it is
        // broken off by a touch.
        foreach (var isCalledAway in new[] { false, true })
        {
            var (host, guest) = (Cats[0], Cats[1]);
            // One record is shared by both players, so the checks below can ask whether each still
            // holds this very game.
            var record = new CharacterNightActionData(diner.Get<INightModeActionRepository>().GetNightActionData((int)game),
                diner.Get<MainMapAreaAllocator>().GetMainMapArea(MainAreaConstant.NIGHT_AREA_ID), isForTwo ? new(host, guest) : null);
            NightTimeMainCharacter[] players = isForTwo ? [host, guest] : [host];
            LeaveDoors(players);
            foreach (var player in players) player.React(record);
            diner.Run(1);
            Assert.All(players, player => Assert.Same(record, player.Model.CurrentNightActionData));
            diner.Run(4);
            // Asked again, as the cats have moved for four seconds and one in a doorway would not
            // take the touch.
            LeaveDoors(players);
            // The last player is the guest in a game for two and the host in a game alone. In the
            // first case the host must be freed as well, though nobody touched it.
            if (isCalledAway) ((PlayableCharacterModel)players[^1].Body.Model).OnTouchCharacter();
            // Two seconds are far less than a game's own length may take, so an end by then comes
            // from the touch.
            diner.Run(isCalledAway ? 2 : 50);
            Assert.All(players, player => Assert.NotSame(record, player.Model.CurrentNightActionData));
        }
    }

    /// <summary>Who steps through a door answers nobody until it is through.</summary>
    void LeaveDoors(NightTimeMainCharacter[] cats)
    {
        while (cats.Any(cat => cat.Body.Links.IsOnOffMesh || cat.Body.Links.IsJumping)) diner.Run(.1);
    }

    [Fact]
    public void A_touched_cat_answers_unless_it_sleeps_or_just_did()
    {
        var cat = Cats[0];
        var touched = (int)ScriptableNightActionType.TouchReaction;
        cat.Model.CharacterModel.OnTouchCharacter();
        Assert.Null(cat.Model.CurrentNightActionData);   // it is at work

        // Nobody is there to close the report of the day, behind which it would wait.
        diner.World.Scenes.Find<TurnChangeAnimator>(includeInactive: true)!.Enabled = false;
        diner.RunTo(TimeCycle.Night);
        Do(SleepingActionType.Sleeping);
        Assert.NotEqual(touched, Touch());
        Do(0);
        Assert.Equal(touched, Touch());
        // The second touch comes about a second after the first and is not answered. After four
        // more seconds the third one is.
        Do(0);
        Assert.NotEqual(touched, Touch());
        diner.Run(4);
        Do(0);
        Assert.Equal(touched, Touch());

        // Replaces whatever the cat does, without a partner, and gives it half a second to begin.
        void Do(SleepingActionType action)
        {
            cat.React(new(diner.Get<INightModeActionRepository>().GetNightActionData((int)action), null));
            diner.Run(.5);
        }

        int Touch()
        {
            // Where the player sees it, with no like of an event before it.
            diner.Get<SuddenGoodSignEventController>().ResetIcons(isEvent: true);
            // The camera goes to the cat first, and the pixel is worked out after that; the other
            // way round the press would miss.
            var (camera, at) = (diner.Get<CameraController>(), cat.Body.View.LayoutPosition.Position);
            camera.SetCameraPosition(at);
            var pixel = camera.Camera.WorldToWindow(new(at.X, at.Y + 2));
            // Press and release get a frame each, so that they arrive as two separate events of a
            // tap.
            foreach (var action in new[] { PointerAction.Down, PointerAction.Up })
            {
                diner.World.Input.Add(new InputEvent.Pointer(0, action, pixel));
                diner.Run(1 / 60.0);
            }
            diner.Run(.5);
            return Doing(cat);
        }
    }
}
