using System.Security.Cryptography;

namespace SpiltInk.Server;

/// <summary>The state with which a player begins.</summary>
internal static class NewPlayer
{
    const int Presets = 5;
    const int OpenPresets = 3;

    public static PlayerState Make(Tables tables, ServerOptions options, DateTime now)
    {
        var system = tables.System;
        var (skill, weapon, costume, relic, skin) =
            (system.sysSkill![0].id, system.sysWeapon![0].id, system.sysCostume![0].id, system.sysRelic![0].id, system.sysSkin![0].id);
        var player = new PlayerState
        {
            playUser = new cPlay
            {
                playerID = Convert.ToHexString(RandomNumberGenerator.GetBytes(8)),
                playerName = "",
                peerage = system.sysPeerage![0].id,
                weapon = weapon,
                weaponView = weapon,
                costume = costume,
                costumeView = costume,
                skin = skin,
                tutorial = options.FirstTutorialStep,
                lastTime = now,
            },
            playRecordTotal = new cPlayRecordTotal { missionLv = options.FirstMission },
            playSkill = new cSkillPlay([new cSkillPlaySub(skill, have: true, level: 1)]),
            playWeapon = new cWeaponPlay([new cWeaponPlaySub(weapon, have: true, count: 0, level: 1)]),
            playCostume = new cCostumePlay([new cCostumePlaySub(costume, have: true, count: 0, level: 1)]),
            playRelic = new cRelicPlay([new cRelicPlaySub(relic, have: true, count: 0, level: 1)]),
            playSkin = new cSkinPlay([new cSkinPlaySub(skin)]),
            playComradePreset = [.. Enumerable.Range(1, Presets).Select(n => new pComradePresetPlay { order = n, isEnabled = n <= OpenPresets })],
            resets = new ResetTimes { daily = now, weekly = now },
        };
        GameDay.FillEntries(player, tables);
        if (options.Begin is { } point)
        {
            FarPlayer.Make(player, tables, point, now);
            if (options.BeginsRich)
            {
                FarPlayer.Enrich(player.playCurrency);
            }
        }

        return player;
    }
}
