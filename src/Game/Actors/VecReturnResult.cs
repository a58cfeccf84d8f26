namespace SpiltInk;

/// <summary>Where a bone is, if the figure has it.</summary>
public readonly record struct VecReturnResult(bool onSucces, Vector3 vec);
