namespace SpiltInk;

/// <summary>The scene between two runs: puts everything that outlives scenes back to its start.</summary>
public class RestartManager : Component
{
}
