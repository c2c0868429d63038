using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Objects;

/// <summary>The running components, each in the lists of the steps that it has, in the order in which they were switched on.</summary>
sealed class ComponentSteps
{
    readonly StepList updates = new(), fixedSteps = new(), lateUpdates = new(), focus = new();
    readonly Queue<Component> toStart = new();

    public void Add(Component component)
    {
        var kind = ComponentKind.Of(component);
        if (!component.HasStarted) toStart.Enqueue(component);
        if (kind.Updates) updates.Add(component);
        if (kind.StepsFixed) fixedSteps.Add(component);
        if (kind.UpdatesLate) lateUpdates.Add(component);
        if (kind.HearsFocus) focus.Add(component);
    }

    public void Remove(Component component)
    {
        var kind = ComponentKind.Of(component);
        if (kind.Updates) updates.Remove(component);
        if (kind.StepsFixed) fixedSteps.Remove(component);
        if (kind.UpdatesLate) lateUpdates.Remove(component);
        if (kind.HearsFocus) focus.Remove(component);
    }

    public void RunUpdates()
    {
        while (toStart.TryDequeue(out var component))
        {
            if (component.HasStarted || !component.IsRunning) continue;   // switched off again meanwhile: it starts when it comes back
            component.HasStarted = true;
            Guarded.Run(static c => c.CallStart(), component);
        }
        updates.Run(static c => c.CallUpdate());
    }

    public void RunFixed() => fixedSteps.Run(static c => c.CallFixedStep());
    public void RunLate() => lateUpdates.Run(static c => c.CallLateUpdate());
    public void TellFocusLost() => focus.Run(static c => c.CallFocusLost());

    /// <summary>Keeps its order while members come and go in the middle of a round; newcomers wait for the next round.</summary>
    sealed class StepList
    {
        readonly List<Component?> members = [];
        readonly Dictionary<Component, int> places = new(ReferenceEqualityComparer.Instance);
        int gaps;
        bool running;

        public void Add(Component component)
        {
            places[component] = members.Count;
            members.Add(component);
        }

        public void Remove(Component component)
        {
            if (!places.Remove(component, out var place)) return;
            members[place] = null;
            gaps++;
        }

        public void Run(Action<Component> step)
        {
            if (running) return;
            running = true;
            var count = members.Count;
            for (var i = 0; i < count; i++)
            {
                // A component that was switched on this frame gets its start first, in the next frame.
                if (members[i] is { HasStarted: true } component) Guarded.Run(step, component);
            }
            running = false;
            if (gaps > 16 && gaps > members.Count / 4) CloseGaps();
        }

        void CloseGaps()
        {
            members.RemoveAll(static m => m is null);
            for (var i = 0; i < members.Count; i++) places[members[i]!] = i;
            gaps = 0;
        }
    }
}
