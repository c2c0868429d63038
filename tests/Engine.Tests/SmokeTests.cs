/*
 * Asserts one sum twice, the second time under the trait speed=slow.
 */
namespace Hidamari.Engine.Tests;
public class SmokeTests
{
    [Fact] public void Adds() => Assert.Equal(2, 1 + 1);
    [Fact, Trait("speed", "slow")] public void Slow() => Assert.Equal(2, 1 + 1);
}
