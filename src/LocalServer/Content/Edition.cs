using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Content;

/// <summary>One published version of the content, as far as the game server needs it.</summary>
sealed record Edition(string Version, MemoryDatabase Masters, GameRules Rules, IReadOnlyList<Notice> Notices);
