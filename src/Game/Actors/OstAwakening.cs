namespace SpiltInk;

/// <summary>The ring of light round a hero who has awakened: one effect a level, of which at most one plays.</summary>
static class OstAwakening
{
    /// <summary>Shows the effect of an awakening's key and hides the others; weak devices show none.</summary>
    public static void Show(ParticleSystem[] effects, int key)
    {
        var isLow = Storage.Saves.Get(Global.SAVE_LowSystemMode, false);
        for (var i = 0; i < effects.Length; i++)
        {
            effects[i].Object.SetActive(!isLow && key == IdPreset.Awaken_Awaken1 + i);
        }
    }
}
