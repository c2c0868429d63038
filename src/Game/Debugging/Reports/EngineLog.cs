using Hidamari.Engine.Logging;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>One captured line of the program's log.</summary>
/// <param name="Frame">Of lines from other threads the last one that was known there.</param>
public sealed record EngineLog(string Condition, string StackTrace, LogKind LogType, DateTimeOffset DateTime, int Frame);

/// <summary>Facts below one headline.</summary>
public readonly record struct ClassLog(string Name, MemberLog[] MemberLogs);

public sealed record MemberLog(string Name, string Value);
