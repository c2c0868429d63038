/*
 * Builds the felt logo and the clip that brings it in. Build gives its plan to an animator that
 * the caller owns, stacks one picture for each layer under "Parts", and lets the steam loop on a
 * second animator. The entrance finds its layers by path, "Parts/" and the sprite's name, so the
 * names of the objects and the paths of the tracks must agree. TitleView plays the clip by its
 * name.
 */
namespace Hidamari.Game.Startup.Title;

/// <summary>The felt logo: its plate falls into place, then the letters hop in one after the other, and the bowl steams.</summary>
static class Logo
{
    const float Size = .87f, LetterDelay = .09f;

    public static SceneObject Build(Animator animator)
    {
        animator.Plan = AnimatorPlan.Of(new("Hidden"), new("TitleLogoIn", Entrance()));
        var parts = new SceneObject("Parts", Place.Center(0, 0));
        foreach (var layer in TitleSprites.Logo)
            parts.Add(new SceneObject(layer.Sprite, Place.Center(layer.MiddleX, layer.MiddleY, layer.Width, layer.Height)) { Pictures.Of(layer.Sprite) });
        // This loop moves and fades the steam, while the entrance only scales it, so the two
        // animators never write the same value.
        parts.Find(TitleSprites.Steam.Sprite)!.Add(new Animator
        {
            Plan = AnimatorPlan.Of(new AnimatorState("Steam", new Clip("Steam", 2.6f, loops: true)
            {
                ClipTrack.MoveY("", (0, -4), (1.3f, 8), (2.6f, -4)), ClipTrack.Alpha("", (0, .7f), (1.3f, 1), (2.6f, .7f)),
            })),
        });
        parts.Transform.LocalScale = new(Size, Size, 1);
        return new SceneObject("Logo", Place.Top(0, 362, 0, 0)) { animator, parts };
    }

    static Clip Entrance()
    {
        // A repeated first value holds a layer back: the bowl stays at zero until 1.05 and only
        // then springs up.
        var clip = new Clip("TitleLogoIn", 2.2f)
        {
            ClipTrack.Alpha("Parts", (0, 0), (.12f, 1)),
            ClipTrack.Scale("Parts/" + TitleSprites.Plate.Sprite, (0, .2f), (.3f, 1.07f), (.44f, .98f), (.56f, 1)),
            ClipTrack.Scale("Parts/" + TitleSprites.Bowl.Sprite, (0, 0), (1.05f, 0), (1.25f, 1.15f), (1.4f, 1)),
            ClipTrack.Scale("Parts/" + TitleSprites.Steam.Sprite, (0, 0), (1.35f, 0), (1.6f, 1)),
            ClipTrack.Alpha("Parts/" + TitleSprites.Ribbon.Sprite, (0, 0), (1.3f, 0), (1.45f, 1)),
            ClipTrack.ScaleX("Parts/" + TitleSprites.Ribbon.Sprite, (0, .3f), (1.3f, .3f), (1.5f, 1.05f), (1.62f, 1)),
        };
        for (var i = 0; i < TitleSprites.Letters.Count; i++)
        {
            // The first letter starts at .4 and rests at .78; the sixth starts at .85 and rests at
            // 1.23. With 2.2 seconds in the clip, sixteen letters can finish.
            var (path, start) = ("Parts/" + TitleSprites.Letters[i].Sprite, .4f + i * LetterDelay);
            clip.Add(ClipTrack.Scale(path, (0, 0), (start, 0), (start + .16f, 1.2f), (start + .28f, .94f), (start + .38f, 1)));
            clip.Add(ClipTrack.MoveY(path, (0, 0), (start, -40), (start + .16f, 22), (start + .3f, 0)));
        }
        return clip;
    }
}
