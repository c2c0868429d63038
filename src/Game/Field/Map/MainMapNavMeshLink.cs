namespace Hidamari.Game.Field.Map;

/// <summary>How a figure crosses a link.</summary>
public enum MainMapLinkType { Normal, Jump, Warp, Door }

/// <summary>What the game knows about a link between two floors; the owner of the navigation's own link.</summary>
public sealed record MainMapNavMeshLink(MainMapLinkType LinkType = MainMapLinkType.Normal, float Speed = 1);
