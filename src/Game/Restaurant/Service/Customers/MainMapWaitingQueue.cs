using Hidamari.Client.Domain.Customers;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures;

namespace Hidamari.Game.Restaurant.Service.Customers;

/// <param name="CharacterList">In the order of the guests.</param>
public sealed record WaitingGroup(CustomerGroupData CustomerGroupData, IReadOnlyList<MainCharacter> CharacterList)
{
    public int SeatsNum => CustomerGroupData.CustomerGroup.SeatsNum;
}

/// <summary>
/// The line at the entrance. Only single guests stand in it, and pass larger groups, which come in when their table is free.
/// </summary>
/// <param name="length">Most guests in line.</param>
public sealed class MainMapWaitingQueue(GuestPlan plan, int length)
{
    /// <summary>Seconds between two who come in.</summary>
    const float SpawnInterval = .5f;

    readonly List<WaitingGroup> waitingQueue = [], spawningQueue = [];
    float deltaTime;

    /// <summary>Those in line, the head first.</summary>
    public List<WaitingGroup> WaitingQueue => waitingQueue;

    /// <summary>Those who are still outside.</summary>
    public List<WaitingGroup> SpawningQueue => spawningQueue;

    /// <summary>Nobody has come in since the last moment for it.</summary>
    public bool CanSpawn { get; private set; }

    /// <summary>Told for each group that becomes visible.</summary>
    public Action? CameIn { get; set; }

    public bool IsMaxQueue => waitingQueue.Count >= Math.Min(length, plan.Queue.Points.Count);

    /// <summary>Once a frame.</summary>
    public void OnUpdate()
    {
        if (deltaTime < SpawnInterval)
        {
            deltaTime += World.Current.Clock.Delta;
            return;
        }
        deltaTime = 0;
        CanSpawn = true;
        if (IsMaxQueue || Next(static group => group.SeatsNum == 1) is not { } next) return;
        CanSpawn = false;
        spawningQueue.Remove(next);
        foreach (var guest in next.CharacterList) guest.Body.SetActive(true);
        CameIn?.Invoke();
        waitingQueue.Add(next);
        RepointQueue();
    }

    /// <summary>Of those outside. Nobody should meet themselves, so whoever is in the restaurant comes in again only after leaving it.</summary>
    public WaitingGroup? Next(Predicate<WaitingGroup> canEnter) => spawningQueue.Find(group => canEnter(group) && !IsInside(group));

    /// <summary>Whether any of them is in the restaurant.</summary>
    public Predicate<WaitingGroup> IsInside { get; set; } = static _ => false;

    /// <summary>They wait unseen.</summary>
    public void EnqueueSpawn(WaitingGroup group)
    {
        foreach (var guest in group.CharacterList) guest.Body.SetActive(false);
        spawningQueue.Add(group);
    }

    /// <summary>In the next place, without having come in.</summary>
    public void Stand(WaitingGroup group)
    {
        foreach (var guest in group.CharacterList)
        {
            guest.Body.Agent.Warp(plan.Queue.At(waitingQueue.Count));
            guest.Body.Rig.UpdateRotate();
            guest.None();
            guest.Body.Agent.SetFreeze(true);
        }
        waitingQueue.Add(group);
    }

    /// <summary>A table is free: the others close up.</summary>
    public void DequeueGroup(WaitingGroup group)
    {
        waitingQueue.Remove(group);
        RepointQueue();
    }

    /// <summary>Past the line. Whoever lets them in has a table for them.</summary>
    public void LetIn(WaitingGroup group)
    {
        spawningQueue.Remove(group);
        CanSpawn = false;
        CameIn?.Invoke();
    }

    void RepointQueue()
    {
        var place = 0;
        foreach (var group in waitingQueue)
            foreach (var guest in group.CharacterList)
                SendTo(guest, plan.Queue.At(place++));
    }

    /// <summary>Who stands in line is not pushed by those who pass.</summary>
    static void SendTo(MainCharacter guest, Mark place)
    {
        guest.Body.Agent.SetFreeze(false);
        guest.Move(place, redirect: true).Then(() =>
        {
            guest.None();
            guest.Body.Agent.SetFreeze(true);
        });
    }

    public void SetTimeCycle()
    {
        waitingQueue.Clear();
        spawningQueue.Clear();
        deltaTime = 0;
    }
}
