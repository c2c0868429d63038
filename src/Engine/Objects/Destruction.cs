namespace Hidamari.Engine.Objects;

/// <summary>What is to go at the end of the frame.</summary>
sealed class Destruction
{
    readonly Queue<Action> waiting = new();

    public void Add(Action destroy) => waiting.Enqueue(destroy);

    public void Run()
    {
        while (waiting.TryDequeue(out var destroy)) destroy();
    }
}
