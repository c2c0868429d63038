/*
 * Declares a static class without members, which cannot be instantiated or inherited.
 */
namespace Hidamari.Engine;
internal static class Placeholder;
