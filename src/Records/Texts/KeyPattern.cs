namespace XemDataFormat;

/// <summary>Spells out keys that stand for a series, such as "w[001-060]_name" or "group_[1,2,5-7]".</summary>
public static class KeyPattern
{
    public static IEnumerable<string> Expand(string pattern)
    {
        var open = pattern.IndexOf('[');
        var close = open < 0 ? -1 : pattern.IndexOf(']', open);
        if (close < 0)
        {
            return [pattern];
        }

        var head = pattern[..open];
        var tails = Expand(pattern[(close + 1)..]).ToList();
        return pattern[(open + 1)..close].Split(',')
            .SelectMany(Numbers)
            .SelectMany(number => tails.Select(tail => head + number + tail));
    }

    static IEnumerable<string> Numbers(string range)
    {
        var ends = range.Split('-');
        var first = int.Parse(ends[0], CultureInfo.InvariantCulture);
        var last = int.Parse(ends[^1], CultureInfo.InvariantCulture);
        var format = "D" + ends[0].Length;
        return Enumerable.Range(first, last - first + 1).Select(n => n.ToString(format, CultureInfo.InvariantCulture));
    }
}
