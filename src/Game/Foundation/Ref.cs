namespace SpiltInk;

/// <summary>A box for one value that several holders share.</summary>
public class Ref<T>
{
    public T? Value { get; set; }
}
