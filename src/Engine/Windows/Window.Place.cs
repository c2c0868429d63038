using SDL;
using static SDL.SDL3;

namespace Hidamari.Engine.Windows;

/// <summary>Where the window stands among the screens of the player.</summary>
unsafe partial class Window
{
    const float StageShape = 9 / 16f;

    /// <summary>What is smaller can be neither read nor hit, and would come back as small.</summary>
    const int LeastWidth = 270, LeastHeight = 480;

    WindowPlace? lastSeen, comes;

    /// <summary>It is still to be shown.</summary>
    public bool IsComing => comes != null;

    /// <summary>The next start opens it there again.</summary>
    public WindowPlace Place => lastSeen ?? Look();

    WindowPlace Look()
    {
        int x, y, width, height, titleBar;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        if (!SDL_GetWindowBordersSize(window, &titleBar, null, null, null)) titleBar = WindowPlace.UsualTitleBar;
        return new(x, y, width, height, SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED), titleBar);
    }

    /// <summary>For good. The desktop takes its frame away, which moves it.</summary>
    public void Hide()
    {
        lastSeen = Look();
        SDL_HideWindow(window);
    }

    /// <summary>Screens come and go: what no longer fits the one that is nearest opens there as if for the first time.</summary>
    static WindowPlace Fit(WindowPlace? last)
    {
        var display = SDL_GetPrimaryDisplay();
        if (last != null)
        {
            var area = new SDL_Rect { x = last.X, y = last.Y, w = last.Width, h = last.Height };
            display = SDL_GetDisplayForRect(&area);
        }
        SDL_Rect free;
        if (!SDL_GetDisplayUsableBounds(display, &free) || free.h <= 0) return new(Centre(display), Centre(display), 540, 960);
        if (last is { IsMaximised: false, Width: >= LeastWidth, Height: >= LeastHeight } && last.Width <= free.w && last.Height + last.TitleBar <= free.h)
            return last with { X = Math.Clamp(last.X, free.x, free.x + free.w - last.Width), Y = Math.Clamp(last.Y, free.y + last.TitleBar, free.y + free.h - last.Height) };
        // In portrait, with room for its title bar.
        var height = Math.Min(free.h * .92f, free.w * .92f / StageShape);
        return new(Centre(display), Centre(display), (int)(height * StageShape), (int)height, last is { IsMaximised: true });
    }

    /// <summary>Once there is something to see, at the place at which it stays.</summary>
    public void Appear()
    {
        var place = comes!;
        comes = null;
        SDL_SetWindowMinimumSize(window, LeastWidth, LeastHeight);
        SDL_SetWindowPosition(window, place.X, place.Y);
        if (place.IsMaximised) SDL_MaximizeWindow(window);
        SDL_ShowWindow(window);
    }

    static int Centre(SDL_DisplayID display) => (int)(SDL_WINDOWPOS_CENTERED_MASK | (uint)display);
}
