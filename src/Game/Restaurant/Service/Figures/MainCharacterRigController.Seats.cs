using System.Numerics;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Service.Figures;

partial class MainCharacterRigController
{
    /// <summary>Slides the picture onto the seat while the figure sits down.</summary>
    public Task SitAsync(Seat seat, bool animate) =>
        TakePlaceAsync(seat, seat.SeatData.SeatType == SeatType.TutorialCounterLeft ? "tutorial_sit" : "sit", animate);

    /// <summary>Along a bench.</summary>
    public Task SitMoveAsync(Seat seat, bool animate) => TakePlaceAsync(seat, "sit_move", animate);

    async Task TakePlaceAsync(Seat seat, string animationName, bool animate)
    {
        var place = seat.SitPositionOf(model.GetCharacterId);
        var sits = View.GetSitPosition();
        var offset = View.LayoutPositionOffset + new Vector3(place.X - sits.X, place.Y - sits.Y, 0);
        if (animate)
        {
            EnableSetDirectionInUpdate = false;
            if (animationName == "sit" && IsFar(offset))
            {
                await SlideAsync(offset * Edge, animationName);
                animationName = "sit_move";
            }
            await SlideAsync(offset, animationName);
            EnableSetDirectionInUpdate = true;
        }
        else View.LayoutPositionOffset = offset;
        ChangeStyles(PhysicalState.Sitting, WalkingStyle.Bipedal, MoveStyle.None);
        SetIdleAnimation();
    }

    /// <summary>Back to where the figure really is.</summary>
    public async Task StandUpAsync(Seat seat)
    {
        var animationName = seat.SeatData.SeatType == SeatType.TutorialCounterLeft ? "tutorial_stand_up" : "stand_up";
        EnableSetDirectionInUpdate = false;
        if (IsFar(Vector3.Zero)) await SlideAsync(View.LayoutPositionOffset * Edge, "sit_move");
        await SlideAsync(Vector3.Zero, animationName);
        EnableSetDirectionInUpdate = true;
        ChangeStyles(PhysicalState.Standing, WalkingStyle.Bipedal, MoveStyle.Walk);
    }

    public void ResetSitPosition() => View.LayoutPositionOffset = Vector3.Zero;

    /// <summary>No hop leads farther than this; who sits deep in a bench hops onto its edge first, which lies at this share of the way.</summary>
    const float Hop = 4.6f, Edge = .4f;

    bool IsFar(Vector3 offset) => Vector3.Distance(View.LayoutPositionOffset, offset) > Hop;

    Task SlideAsync(Vector3 to, string animationName)
    {
        SlidePicture(to, animationName);
        return PlayAsync(animationName);
    }

    void SlidePicture(Vector3 to, string animationName)
    {
        var (view, from) = (View, View.LayoutPositionOffset);
        // While the body squashes before and after its hop, the feet stay where they are.
        const float LeavesAt = .2f, LandsAt = .7f;
        Tween.Run(view, view.GetAnimationDuration(animationName) * (LandsAt - LeavesAt), t => view.LayoutPositionOffset = Vector3.Lerp(from, to, t), Ease.InOutSine,
            delay: view.GetAnimationDuration(animationName) * LeavesAt);
    }

    /// <summary>Then sits on. The wait for the meal's end is not tied to it.</summary>
    public async Task EatAsync(SeatType seatType)
    {
        var isOver = await PlayAsync(seatType switch
        {
            SeatType.Sofa => "eat_box",
            SeatType.TutorialCounterLeft or SeatType.TutorialCounterRight => "eat_tutorial",
            _ => "eat_counter",
        });
        if (isOver) SetIdleAnimation();
    }
}
