using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Hidamari.Engine.Windows;

/// <summary>The game's window with its events and its graphics. Belongs to the thread that opened it.</summary>
public sealed unsafe partial class Window : IDisposable
{
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly List<InputEvent> input = [];
    readonly List<WindowEvent> events = [];
    readonly EventReader reader;

    Window(SDL_Window* window, SDL_GLContextState* context, WindowPlace? comes)
    {
        this.window = window;
        this.context = context;
        this.comes = comes;
        reader = new(input, events);
        Graphics = new(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
        Measure();
    }

    public GraphicsDevice Graphics { get; }

    /// <summary>Size in pixels.</summary>
    public int Width => Graphics.Width;
    /// <inheritdoc cref="Width"/>
    public int Height => Graphics.Height;

    /// <summary>The part of the picture that nothing of the system covers, in pixels from the lower left corner.</summary>
    public Rect SafeArea
    {
        get
        {
            SDL_Rect safe;
            if (!SDL_GetWindowSafeArea(window, &safe)) return new(0, 0, Width, Height);
            var density = reader.Density;
            return new(safe.x * density, Height - (safe.y + safe.h) * density, safe.w * density, safe.h * density);
        }
    }

    /// <summary>What the player did between the last two polls, in order.</summary>
    public IReadOnlyList<InputEvent> Input => input;

    /// <summary>What happened to the window in that time.</summary>
    public IReadOnlyList<WindowEvent> Events => events;

    /// <summary>Nobody sees it before <see cref="Appear"/>.</summary>
    /// <exception cref="NoDisplayException">There is no screen to show it on, or nothing that can draw it.</exception>
    public static Window Open(WindowOptions options)
    {
        // Both must be known before the window is made: the game itself shows what is being typed, and fingers come as fingers.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        // The click that brings the window forward already means a button.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        if (options.IsHidden && OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        SDL_SetHint(SDL_HINT_APP_NAME, options.Title);
        SDL_SetHint(SDL_HINT_APP_ID, "hidamari-diner"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) throw NoDisplayException.NoScreen(SDL_GetError());

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        var place = options.Width > 0 ? new(0, 0, options.Width, options.Height) : Fit(options.Left);
        var look = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        var window = SDL_CreateWindow(options.Title, place.Width, place.Height, look);
        var context = window == null ? null : SDL_GL_CreateContext(window);
        if (context == null)
        {
            var reason = SDL_GetError();
            if (window != null) SDL_DestroyWindow(window);
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
            throw NoDisplayException.NoOpenGl(reason);
        }
        SDL_GL_SetSwapInterval(options.IsHidden ? 0 : 1);
        return new(window, context, options.IsHidden ? null : place);
    }

    /// <summary>Gathers what happened since the last call. Once a frame.</summary>
    public void Poll()
    {
        input.Clear();
        events.Clear();
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            // Before any event that follows, since places are counted from the bottom.
            if (e.Type == SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED) Measure();
            IsUncovered |= e.Type is SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN or SDL_EventType.SDL_EVENT_WINDOW_RESTORED;
            reader.Read(e);
        }
    }

    void Measure()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width <= 0 || height <= 0) return;
        var density = SDL_GetWindowPixelDensity(window);
        (reader.Width, reader.Height, reader.Density) = (width, height, density > 0 ? density : 1);
        if (width == Width && height == Height) return;
        (Graphics.Width, Graphics.Height) = (width, height);
        events.Add(new WindowEvent.Resized(width, height));
    }

    /// <summary>The desktop may have forgotten what the window shows.</summary>
    public bool IsUncovered { get; private set; } = true;

    /// <summary>Shows what was drawn; waits for the screen.</summary>
    public void Present()
    {
        IsUncovered = false;
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        Graphics.Dispose();
        if (cursor != null) SDL_DestroyCursor(cursor);
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
