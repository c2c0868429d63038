/*
 * An empty static class: it holds no state and runs nothing.
 */
namespace Hidamari.LocalServer;
internal static class Placeholder;
