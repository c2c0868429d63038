/*
 * Declares one static class without members, so it holds no state and cannot be instantiated.
 */
namespace Hidamari.ContentPack;
internal static class Placeholder;
