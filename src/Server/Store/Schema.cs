using System.Text;
using System.Text.Json;

namespace SpiltInk.Server;

/// <summary>The tables of the database, and the steps that bring an older file up to date.</summary>
internal static class Schema
{
    /// <summary>Never change a step that has been in use; add one.</summary>
    static readonly Action<Transaction>[] Steps = [AddAccounts, AddPlayers, AddMails, AddStore, AddSettings, AddAnswered, KeepOneDevice, LeaveRoundsToDevices, AddChat, SplitStates, AddAttempts, AddBoards, FindOrders, GoOnWithGuide, RememberByDevice];

    public static int Latest => Steps.Length;

    public static void Update(Database database)
    {
        using var work = database.Begin().GetAwaiter().GetResult();
        work.Run($"create table if not exists schema (version integer not null)");
        var version = (int)work.Number($"select coalesce(max(version), 0) from schema");
        if (version > Latest)
        {
            throw new IOException($"{Database.FileName} was written by a newer server (version {version}, this one knows {Latest}).");
        }

        for (; version < Latest; version++)
        {
            Steps[version](work);
            work.Run($"insert into schema values ({version + 1})");
        }

        work.Commit();
    }

    static void AddAccounts(Transaction work) => work.Run($"""
        create table account (id text primary key, banned integer not null default 0) without rowid;
        create table sign_in (kind integer, name text, key blob not null, account text not null, primary key (kind, name)) without rowid;
        create index sign_in_account on sign_in (account);
        create table token (id text primary key, hash blob not null, account text not null, ended integer not null default 0) without rowid;
        create index token_account on token (account);
        """);

    static void AddPlayers(Transaction work) => work.Run($"""
        create table player (
            id text primary key,
            account text not null unique,
            device text not null default '',
            name text unique,
            state blob not null);
        create table device (id text primary key, player text not null) without rowid;
        """);

    static void AddMails(Transaction work) => work.Run($"""
        create table mail (
            id integer primary key autoincrement,
            player text not null,
            header text not null,
            title text not null,
            reward_type integer not null,
            reward_value text not null,
            expires_at integer not null);
        create index mail_player on mail (player);
        """);

    static void AddStore(Transaction work) => work.Run($"""
        create table coupon (id text primary key, hash blob not null, first_day integer not null, last_day integer not null, uses_left integer not null, rewards blob not null) without rowid;
        create table coupon_use (coupon text, player text, primary key (coupon, player)) without rowid;
        create table paid_order (id text primary key, player text not null, product text not null, attempt text not null, paid_at integer not null, is_delivered integer not null default 0) without rowid;
        create index paid_order_player on paid_order (player) where is_delivered = 0;
        """);

    static void AddSettings(Transaction work) => work.Run($"""
        create table setting (name text primary key, value text not null) without rowid;
        """);

    static void AddAnswered(Transaction work) => work.Run($"""
        create table answered (player text, number integer, id text not null, path text not null, body blob not null, reply blob not null, primary key (player, number)) without rowid;
        create unique index answered_id on answered (player, id);
        """);

    /// <summary>A player's latest device is enough, and nobody fills the disk with others.</summary>
    static void KeepOneDevice(Transaction work) => work.Run($"""
        delete from device where not exists (select 1 from player where player.id = device.player and player.device = device.id);
        create unique index device_player on device (player);
        """);

    /// <summary>Devices send now what the server made of a typed secret until then.</summary>
    static void LeaveRoundsToDevices(Transaction work)
    {
        var keys = SignInKeys.Of(work);
        var typed = work.All(
            $"select kind, name, key from sign_in where kind <> {(int)SignInKind.Guest}",
            row => (kind: (SignInKind)row.GetInt32(0), name: row.GetString(1), key: row.GetFieldValue<byte[]>(2)));
        foreach (var (kind, name, key) in typed)
        {
            work.Run($"update sign_in set key = {keys.Key(kind, name, Convert.ToHexString(key))} where kind = {(int)kind} and name = {name}");
        }
    }

    static void AddChat(Transaction work) => work.Run($"""
        create table chat_line (id integer primary key autoincrement, channel text not null, sender text not null, line blob not null);
        create index chat_line_channel on chat_line (channel);
        """);

    /// <summary>What a request leaves as it is need not be written again.</summary>
    static void SplitStates(Transaction work)
    {
        work.Run($"create table player_record (player text, name text, value blob not null, primary key (player, name)) without rowid");
        foreach (var id in work.All($"select id from player", row => row.GetString(0)))
        {
            using var state = work.First($"select state from player where id = {id}", row => JsonDocument.Parse(row.GetFieldValue<byte[]>(0)));
            foreach (var record in state!.RootElement.EnumerateObject())
            {
                work.Run($"insert into player_record values ({id}, {record.Name}, {Encoding.UTF8.GetBytes(record.Value.GetRawText())})");
            }
        }

        work.Run($"alter table player drop column state");
    }

    static void AddAttempts(Transaction work) => work.Run($"""
        create table purchase_attempt (id text primary key, player text not null, shop_row integer not null) without rowid;
        create index purchase_attempt_player on purchase_attempt (player);
        """);

    /// <summary>Scores and powers are numbers in bytes that sort; whoever left his values can be fought.</summary>
    static void AddBoards(Transaction work) => work.Run($"""
        create table player_card (player text primary key, power blob not null, card blob not null, spec blob) without rowid;
        create index player_card_power on player_card (power);
        create table board_row (board integer, season integer, player text, score blob not null, since integer not null, primary key (board, season, player)) without rowid;
        create index board_row_score on board_row (board, season, score desc, since);
        """);

    static void FindOrders(Transaction work) => work.Run($"create index paid_order_attempt on paid_order (attempt)");

    /// <summary>
    /// Whoever began before there was a guide counted as one whom it had led to its end, and heard of nothing that opened
    /// on his way. Nobody else has its last step before area 7.
    /// </summary>
    static void GoOnWithGuide(Transaction work) => work.Run($"""
        with led (player, user) as (
            select player, cast(value as text) from player_record where name = 'playUser' and cast(value as text) ->> 'tutorial' = 31),
        reached (player, user, area) as (
            select player, user, (user ->> 'clearArea') + (user ->> 'clearStage' >= 20) from led)
        update player_record set value = cast(json_set(user, '$.tutorial', '[22, 23, 25, 26, 28, 29]' ->> (area - 1)) as blob)
        from reached where reached.player = player_record.player and name = 'playUser' and area < 7
        """);

    static void RememberByDevice(Transaction work) => work.Run($"alter table answered add device text not null default ''; update answered set device = player.device from player where player.id = answered.player");
}
