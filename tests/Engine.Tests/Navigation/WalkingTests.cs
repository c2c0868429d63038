/*
 * Lets agents walk over a small slanted grid and checks where they go and whether they arrive. A
 * test first opens and blocks cells, then closes the floor, and only then builds the crowd on it
 * and places agents. Setting a destination asks for a path, and stepping the world makes the
 * agents move. Places are written in cells and turned into world positions by At.
 */
using System.Numerics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Navigation;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Tests.Navigation;

public sealed class WalkingTests : IDisposable
{
    readonly World world = new();
    readonly NavFloor floor = new(new(Vector2.Zero, new(.5f, .288675f), new(-.5f, .288675f), 60, 60));
    public void Dispose() => world.Dispose();

    NavAgent Agent(NavCrowd crowd, float x, float y, int priority = 50)
    {
        var agent = new NavAgent { Crowd = crowd, Priority = priority, Avoidance = NavAvoidance.Low };
        new SceneObject("walker") { agent }.Place(null).Transform.Position = At(x, y);
        return agent;
    }

    /// <summary>
    /// Columns and rows are not at right angles in the world, so tests give cells and leave the
    /// conversion to the grid.
    /// </summary>
    Vector3 At(float x, float y, float z = 0) => new(floor.Grid.ToWorld(new(x, y)), z);

    [Fact]
    public void A_walker_goes_round_walls_and_over_links_only()
    {
        floor.Open(0, 0, 60, 30);
        floor.Open(0, 40, 60, 20, -5);
        // The wall leaves only the rows from 25 to 29 open, and the two floors do not touch, so
        // the stairs are the one way across.
        floor.Block(20, 0, 4, 25);
        floor.Add(new(At(50, 28), At(50, 42, -5), "stairs"));
        floor.Close();
        using var crowd = new NavCrowd(floor, world);
        var agent = Agent(crowd, 5, 5);
        // The goal is given at height 0 although the floor there lies at -5; the walker must end
        // on the floor.
        agent.Destination = At(5, 50);
        var crossed = false;
        // The first round runs in any case, as a path may not be asked for before the world steps.
        for (var i = 0; i < 3600 && (agent.IsPathPending || i == 0 || agent.HasPath); i++)
        {
            world.Step();
            var p = agent.Transform.Position;
            // On a link the walker is between the floors, so the check for walkable ground holds
            // only off it.
            if (agent.Link is { } link) { crossed = true; Assert.Equal("stairs", link.Owner); }
            else Assert.True(floor.IsWalkable(new Vector2(p.X, p.Y)), $"off the floor at {floor.Grid.ToCell(new(p.X, p.Y))}");
        }
        Assert.True(crossed);
        Assert.True(Vector3.Distance(At(5, 50, -5), agent.Transform.Position) < .2f);

        agent.Destination = At(5, 5);
        for (var i = 0; i < 5; i++) world.Step();
        Assert.False(agent.HasPath);   // the stairs lead one way
    }

    [Fact]
    public void Thirty_walkers_that_all_cross_each_other_all_arrive()
    {
        floor.Open(0, 0, 60, 60);
        floor.Block(25, 10, 10, 40);
        floor.Close();
        using var crowd = new NavCrowd(floor, world);
        var random = new Random(5);
        // Starts alternate between two opposite rows, and priorities are 10, 50 and 90 in turn.
        // ToArray matters: a lazy sequence would make new agents and draw new numbers each time it
        // is read.
        var agents = Enumerable.Range(0, 30).Select(i => Agent(crowd, random.Next(3, 57), i % 2 == 0 ? 4 : 55, i % 3 * 40 + 10)).ToArray();
        var goals = agents.Select((_, i) => At(random.Next(3, 57), i % 2 == 0 ? 55 : 4)).ToArray();
        for (var i = 0; i < agents.Length; i++) agents[i].Destination = goals[i];
        for (var i = 0; i < 60 * 40; i++) world.Step();
        Assert.All(agents.Zip(goals), pair => Assert.True(Vector3.Distance(pair.First.Transform.Position, pair.Second) < .3f));
    }

    [Fact]
    public void Walkers_go_round_a_sleeper_but_are_never_shut_in()
    {
        floor.Open(0, 0, 60, 60);
        floor.Close();
        using var crowd = new NavCrowd(floor, world);
        var (sleeper, agent) = (Agent(crowd, 30, 30), Agent(crowd, 5, 30));
        (sleeper.Covers, agent.Avoidance) = (2.5f, NavAvoidance.None);
        // The straight way leads through the sleeper at (30, 30). The walker avoids nobody, so it
        // is Covers that must keep it 2.5 away, less a small tolerance.
        Assert.True(Nearest(At(55, 30)) > 2.4f);

        // All the way round.
        for (var i = 0; i < 12; i++) Agent(crowd, 55 + 8 * MathF.Cos(i), 30 + 8 * MathF.Sin(i)).Covers = 3;
        Nearest(At(20, 30));
        Assert.True(Vector3.Distance(agent.Transform.Position, At(20, 30)) < .2f);

        float Nearest(Vector3 goal)
        {
            agent.Destination = goal;
            var nearest = float.MaxValue;
            for (var i = 0; i < 900 && (agent.IsPathPending || agent.HasPath); i++)
            {
                world.Step();
                var apart = floor.Grid.ToCell(new(agent.Transform.Position.X, agent.Transform.Position.Y)) - new Vector2(30, 30);
                // Counts the distance in cells and scales it by the length of a column, about
                // .577.
                nearest = Math.Min(nearest, apart.Length() * floor.Grid.Column.Length());
            }
            return nearest;
        }
    }
}
