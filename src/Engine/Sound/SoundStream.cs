using Microsoft.Xna.Framework.Audio;

namespace Inkwell;

/// <summary>Plays a long clip round and round from its file, so that little of it lies in memory and no frame waits for the disk.</summary>
sealed class SoundStream
{
    const int PiecesAhead = 3;

    readonly SoundClip clip;
    readonly byte[] piece;
    Task<int> read;
    int frame;

    public SoundStream(SoundClip clip, float from)
    {
        this.clip = clip;
        piece = new byte[clip.Rate * clip.FrameSize];
        frame = (int)(from * clip.Rate);
        Voice = new DynamicSoundEffectInstance(clip.Rate, (AudioChannels)clip.Channels);
        read = Task.Run(Read);
    }

    public DynamicSoundEffectInstance Voice { get; }

    /// <summary>Hands over what has been read; called in every frame.</summary>
    public void Feed()
    {
        if (read.IsCompletedSuccessfully && read.Result > 0 && Voice.PendingBufferCount < PiecesAhead)
        {
            Voice.SubmitBuffer(piece, 0, read.Result);
            read = Task.Run(Read);
        }
    }

    int Read()
    {
        try
        {
            var length = clip.Read(piece, frame);
            frame += length / clip.FrameSize;
            if (frame >= clip.Frames)
            {
                frame = 0;
            }
            return length;
        }
        catch (IOException error)
        {
            Log.Warning($"sound {clip.Name} ends early: {error.Message}");
            return 0;
        }
    }
}
