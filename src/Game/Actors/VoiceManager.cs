/*
 * Holds the entry points for starting and stopping voices; each body is empty, so a call returns
 * at once and changes nothing. Callers reach it through the singleton, as the fever routine does
 * with VoiceVelmoraStart at its end.
 */
namespace SpiltInk;

/// <summary>The voices.</summary>
public class VoiceManager : Singleton<VoiceManager>
{
    public void VoiceStart()
    {
    }

    public void VoiceStop()
    {
    }

    public void VoicePunchStart()
    {
    }

    public void VoiceKickStart()
    {
    }

    public void VoiceFemalePunchStart()
    {
    }

    public void VoiceFemaleKickStart()
    {
    }

    public void VoiceDragonPunchStart()
    {
    }

    public void VoiceLightningBallStart()
    {
    }

    public void VoiceRoadRollerStart()
    {
    }

    public void VoiceKamehameStart()
    {
    }

    public void VoiceGodFingerStart()
    {
    }

    public void VoiceBossSuccessStart()
    {
    }

    public void VoiceFailStart()
    {
    }

    public void VoiceVelmoraStart()
    {
    }
}
