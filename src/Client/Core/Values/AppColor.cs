/*
 * Parses the shared colours from their hex notation once, when the class is first initialised; the
 * fields are read-only, so no screen can replace a colour for the others.
 */
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Core.Values;

/// <summary>The palette that all screens share.</summary>
public static class AppColor
{
    public static readonly Color
        Enz = Color.Hex("#650205"), Brown = Color.Hex("#56211D"), NormalRed = Color.Hex("#BC0205"), StrongRed = Color.Hex("#FF0505"),
        DarkCream = Color.Hex("#F2C089"), LightCream = Color.Hex("#FAE6C3"), Orange = Color.Hex("#F57128"), Gray = Color.Hex("#626262"),
        LightGray = Color.Hex("#ABABAB"), Blue = Color.Hex("#075ED4"), White = Color.White;
}
