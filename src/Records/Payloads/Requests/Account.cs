using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>Signs in with the token of the login service.</summary>
public class pLoginData
{
    public string accessToken = "";

    [JsonConstructor]
    pLoginData()
    {
    }

    public pLoginData(string accessToken) => this.accessToken = accessToken;
}

/// <summary>Checks, sets or changes the player's name.</summary>
public class pNameData
{
    public string playerName = "";

    [JsonConstructor]
    pNameData()
    {
    }

    public pNameData(string playerName) => this.playerName = playerName;
}

/// <summary>Saves the tutorial step reached.</summary>
public class pTutorialSaveData : SerializationBase
{
    public int tutorial;
}

/// <summary>The receipt of a pre-registration.</summary>
public class pPreorderData
{
    public string receiptData = "";
}

/// <summary>Marks a mail as read.</summary>
public class pMailReadData
{
    public string id = "";
}
