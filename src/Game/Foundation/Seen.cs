namespace SpiltInk;

/// <summary>What was shown last, for rows that are refreshed many times a second: a text is only made when its value has changed.</summary>
struct Seen<T>
{
    T last;
    bool isKnown;

    /// <summary>True when the value is another one than the last time.</summary>
    public bool Renews(T value)
    {
        if (isKnown && EqualityComparer<T>.Default.Equals(last, value))
        {
            return false;
        }
        (last, isKnown) = (value, true);
        return true;
    }
}
