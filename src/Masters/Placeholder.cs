/*
 * Declares one empty static class, which has no members and does no work.
 */
namespace Hidamari.Masters;
internal static class Placeholder;
