/*
 * Declares an empty static class that has no behavior.
 */
namespace Hidamari.Game;
internal static class Placeholder;
