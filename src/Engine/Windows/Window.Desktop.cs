using Hidamari.Engine.Graphics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Hidamari.Engine.Windows;

public enum Cursor { Arrow, Hand, Text, Move }

/// <summary>What the window asks of the desktop around it.</summary>
unsafe partial class Window
{
    SDL_Cursor* cursor;
    Cursor shownCursor;

    public string Title
    {
        get => SDL_GetWindowTitle(window) ?? "";
        set => SDL_SetWindowTitle(window, value);
    }

    /// <summary>In the list of what is open.</summary>
    /// <param name="picture">A square one, as PNG.</param>
    public void ShowIcon(Stream picture)
    {
        using var codec = SKCodec.Create(picture);
        using var icon = SKBitmap.Decode(codec, codec.Info.WithColorType(SKColorType.Rgba8888).WithAlphaType(SKAlphaType.Unpremul));
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public Cursor Cursor
    {
        get => shownCursor;
        set
        {
            if (value == shownCursor) return;
            shownCursor = value;
            var old = cursor;
            cursor = SDL_CreateSystemCursor(value switch
            {
                Cursor.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                Cursor.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                Cursor.Move => SDL_SystemCursor.SDL_SYSTEM_CURSOR_MOVE,
                _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
            });
            SDL_SetCursor(cursor);
            if (old != null) SDL_DestroyCursor(old);
        }
    }

    /// <summary>Begins to send typed text, with the input method's window beside the given place.</summary>
    /// <param name="field">In pixels, from the lower left corner.</param>
    /// <param name="caret">Pixels from the left end of the field.</param>
    public void StartText(Rect field, float caret)
    {
        MoveText(field, caret);
        SDL_StartTextInput(window);
    }

    public void MoveText(Rect field, float caret)
    {
        var density = reader.Density;
        var area = new SDL_Rect
        {
            x = (int)(field.X / density), y = (int)((Height - field.Top) / density), w = (int)(field.Width / density), h = (int)(field.Height / density),
        };
        SDL_SetTextInputArea(window, &area, (int)(caret / density));
    }

    public void StopText() => SDL_StopTextInput(window);
}
