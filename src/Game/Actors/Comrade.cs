namespace SpiltInk;

/// <summary>A companion on the battlefield.</summary>
public class Comrade : Component
{
}
