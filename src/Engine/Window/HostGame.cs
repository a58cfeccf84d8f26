using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>The framework's side of the window: size, pace, pauses and drawing.</summary>
sealed class HostGame : Game
{
    /// <summary>Longer than this without a frame, and the machine was asleep.</summary>
    static readonly TimeSpan SleepGap = TimeSpan.FromSeconds(5);

    /// <summary>Nobody sees a minimised game, so it goes on in long frames.</summary>
    const double UnseenFrame = 0.05;

    /// <summary>A slow frame counts no longer than this, so that nothing jumps.</summary>
    const double LongestFrame = 1 / 3.0;

    readonly GraphicsDeviceManager graphics;
    readonly WindowOptions options;
    readonly Action start;
    WindowMemory memory;
    readonly Stopwatch clock = Stopwatch.StartNew();
    WindowInput? input;
    bool hasIcon;
    bool isMinimised;
    double lastFrame;
    DateTime lastTime = Time.Device();
    DateTime lastMoment = DateTime.UtcNow;

    public HostGame(WindowOptions options, Action start)
    {
        this.options = options;
        this.start = start;
        memory = WindowMemory.Read(options);
        graphics = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = memory.Width,
            PreferredBackBufferHeight = memory.Height,
            HardwareModeSwitch = false,
            IsFullScreen = memory.IsFullScreen,
            SynchronizeWithVerticalRetrace = false,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        Window.AllowUserResizing = true;
        Window.Title = options.Title;
    }

    public Renderer? Renderer { get; private set; }

    public bool HasStarted { get; private set; }

    public Queue<WindowHost.Shot> Shots { get; } = new();

    public void ToggleFullScreen()
    {
        if (graphics.IsFullScreen)
        {
            TakeRememberedSize();
        }
        else
        {
            memory = memory with { Width = Window.ClientBounds.Width, Height = Window.ClientBounds.Height };
            graphics.PreferredBackBufferWidth = GraphicsDevice.Adapter.CurrentDisplayMode.Width;
            graphics.PreferredBackBufferHeight = GraphicsDevice.Adapter.CurrentDisplayMode.Height;
        }
        graphics.IsFullScreen = !graphics.IsFullScreen;
        graphics.ApplyChanges();
    }

    protected override void LoadContent()
    {
        KeepOnScreen();
        // The first picture after the window has got its size may still be cut to the old one: an empty one takes its place.
        GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.Black);
        GraphicsDevice.Present();
        Sdl.Attach(Window.Handle);
        Renderer = new Renderer(GraphicsDevice);
        Assets.Uploader ??= new GraphicsUploader(GraphicsDevice);
        input = new WindowInput(Window, ToggleFullScreen);
        SoundDevice.Open();
        HasStarted = true;
        start();
        lastFrame = clock.Elapsed.TotalSeconds;
    }

    protected override void Update(GameTime gameTime)
    {
        if (WindowHost.Haste > 0 && !WindowHost.KeepsTime)
        {
            Hurry();
            return;
        }
        LookWhetherSeen();
        WaitForFrame();
        var now = clock.Elapsed.TotalSeconds;
        var elapsed = now - lastFrame;
        // The stopwatch stands still while the machine sleeps, the calendar doesn't.
        if (DateTime.UtcNow - lastMoment > SleepGap && !Engine.Paused)
        {
            PauseSince(lastTime);
        }
        Engine.SetPaused(false);
        lastFrame = now;
        lastTime = Time.Device();
        lastMoment = DateTime.UtcNow;
        input!.Read(GraphicsDevice.Viewport.Width, GraphicsDevice.Viewport.Height);
        Engine.Step((float)Math.Min(elapsed, LongestFrame));
        EndWhenAsked();
    }

    protected override void Draw(GameTime gameTime)
    {
        if (Engine.Paused || isMinimised)
        {
            return;
        }
        var (width, height) = (GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        while (Shots.TryDequeue(out var shot))
        {
            Take(shot, width, height);
        }
        Renderer!.DrawWindow(width, height);
        if (!hasIcon)
        {
            ShowIcon();
        }
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        if (HasStarted)
        {
            Engine.SetPaused(true);
            WindowHost.TellClosing();
            memory.Write(options, graphics.IsFullScreen, Window.ClientBounds.Width, Window.ClientBounds.Height);
        }
        base.OnExiting(sender, args);
    }

    /// <summary>The remembered size may come from a larger screen, and a window can't be moved by corners that nobody sees.</summary>
    void KeepOnScreen()
    {
        var screen = GraphicsDevice.Adapter.CurrentDisplayMode;
        if (options.Size != null || (memory.Width <= screen.Width && memory.Height <= screen.Height))
        {
            return;
        }
        memory = WindowMemory.Usual with { IsFullScreen = memory.IsFullScreen };
        if (!graphics.IsFullScreen)
        {
            TakeRememberedSize();
            graphics.ApplyChanges();
        }
    }

    void TakeRememberedSize()
    {
        graphics.PreferredBackBufferWidth = memory.Width;
        graphics.PreferredBackBufferHeight = memory.Height;
    }

    /// <summary>Reading the icon's page takes a moment, which the first picture needn't wait for.</summary>
    void ShowIcon()
    {
        hasIcon = true;
        if (options.Icon is { } address && Assets.Sprite(address) is { } icon)
        {
            Engine.Guard(() => Sdl.SetIcon(icon), "window icon");
        }
    }

    void Take(WindowHost.Shot shot, int width, int height)
    {
        Engine.Guard(() => Renderer!.Save(shot.Path, shot.Width > 0 ? shot.Width : width, shot.Height > 0 ? shot.Height : height), $"picture {shot.Path}");
        Engine.Guard(() => shot.Done?.Invoke(), "after a picture");
    }

    /// <summary>Lets time pass without waiting for it, up to the next picture that is asked for.</summary>
    void Hurry()
    {
        for (var frame = 0; frame < WindowHost.Haste && Shots.Count == 0 && !Engine.QuitAsked; frame++)
        {
            Engine.Step((float)WindowHost.FrameTime);
            Assets.FinishLoading();
        }
        lastFrame = clock.Elapsed.TotalSeconds;
        lastTime = Time.Device();
        lastMoment = DateTime.UtcNow;
        EndWhenAsked();
    }

    /// <summary>A minimised game plays on, undrawn and silent.</summary>
    void LookWhetherSeen()
    {
        if (Sdl.IsMinimised() == isMinimised)
        {
            return;
        }
        isMinimised = !isMinimised;
        Mixer.Mute(isMinimised);
        if (isMinimised)
        {
            // Nobody tells a minimised window that the finger was lifted.
            Inkwell.Input.Cancel();
        }
    }

    void EndWhenAsked()
    {
        if (Engine.QuitAsked)
        {
            Exit();
        }
    }

    /// <summary>The machine slept: the game hears of a pause that began with the last frame.</summary>
    static void PauseSince(DateTime began)
    {
        var device = Time.Device;
        Time.Device = () => began;
        Engine.SetPaused(true);
        Time.Device = device;
    }

    void WaitForFrame()
    {
        var due = lastFrame + (isMinimised ? UnseenFrame : WindowHost.FrameTime);
        var wait = due - clock.Elapsed.TotalSeconds;
        if (wait > 0.002)
        {
            Thread.Sleep(TimeSpan.FromSeconds(wait - 0.001));
        }
        while (clock.Elapsed.TotalSeconds < due)
        {
            Thread.Yield();
        }
    }
}
