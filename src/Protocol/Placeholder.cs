/*
 * Declares an empty static class with no members or state.
 */
namespace Hidamari.Protocol;
internal static class Placeholder;
