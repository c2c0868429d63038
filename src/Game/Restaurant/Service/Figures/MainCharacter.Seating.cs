using Hidamari.Game.Field;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Service.Figures;

partial class MainCharacter
{
    Seat? assignedSeat;

    public void Sit(Seat seat, bool animate = true)
    {
        body.Agent.Cancel();
        if (seat.SeatData.SeatType == SeatType.Sofa) SitToSofaAsync(seat, animate).Forget();
        else SitDownAsync(seat, animate).Forget();
    }

    Task SitDownAsync(Seat seat, bool animate)
    {
        body.Agent.SetAvoidanceType(false);
        body.Agent.SetPriority(MainCharacterAgentPriority.Low);
        return TakeAsync(seat, () => body.Rig.SitAsync(seat, animate));
    }

    Task SlideAsync(Seat seat) => TakeAsync(seat, () => body.Rig.SitMoveAsync(seat, animate: true));

    async Task TakeAsync(Seat seat, Func<Task> move)
    {
        seat.Customer = this;
        assignedSeat = seat;
        seat.IsSitting = true;
        SetIncludeFurniture(seat.FurnitureModelBase);
        body.Agent.Agent.Forward = seat.Face.ToVector();
        body.Rig.UpdateRotate();
        await move();
        seat.IsSitting = false;
    }

    /// <summary>The inner seat of a bench is reached over the outer one. Who comes second sends the first one further in and stays outside.</summary>
    async Task SitToSofaAsync(Seat seat, bool animate)
    {
        if (!animate || seat.PremiseSeat is not { } outer)
        {
            // On a free seat at once: who comes back to a meal must be there when the bowls are looked for.
            if (seat.IsUsed) await Engine.Frames.Wait.Until(() => !seat.IsUsed || IsDestroyed);
            if (!IsDestroyed) await SitDownAsync(seat, animate);
            return;
        }
        var staysOutside = outer.IsUsed;
        if (staysOutside)
        {
            await Engine.Frames.Wait.Until(() => !outer.IsSitting || IsDestroyed);
            if (IsDestroyed) return;
            outer.Customer?.SlideAsync(seat).Forget();
        }
        await SitDownAsync(outer, animate: true);
        if (staysOutside || IsDestroyed) return;
        outer.Customer = null;
        await SlideAsync(seat);
    }

    /// <summary>Ends when the guest stands, also when it never sat.</summary>
    public async Task StandUpAsync()
    {
        if (assignedSeat is not { } seat) return;
        if (seat is { SeatData.SeatType: SeatType.Sofa, PremiseSeat: { } outer })
        {
            await Engine.Frames.Wait.Until(() => !outer.IsUsed || IsDestroyed);
            if (IsDestroyed) return;
            seat.Customer = null;
            await SlideAsync(outer);
            if (IsDestroyed) return;
            seat = outer;
        }
        seat.IsSitting = true;
        await body.Rig.StandUpAsync(seat);
        (seat.IsSitting, seat.Customer) = (false, null);
        if (IsDestroyed) return;
        assignedSeat = null;
        SetIncludeFurniture(null);
        body.Agent.SetAvoidanceType(true);
        body.Agent.SetPriority(MainCharacterAgentPriority.Normal);
    }
}
