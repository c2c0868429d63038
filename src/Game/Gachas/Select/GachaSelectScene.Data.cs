namespace Hidamari.Game.Gachas.Select;

/// <summary>Shows the gachas that are open.</summary>
public sealed partial class GachaSelectScene
{
    public sealed class Input
    {
        /// <summary>The group that is shown first; none for the first of all.</summary>
        public int? InitialSelectedGachaGroupId { get; set; }
    }
}
