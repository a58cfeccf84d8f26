namespace SpiltInk.Tests;

public sealed class ExtensionTests : GameTest
{
    [Fact]
    public void Waits_are_shared_by_their_exact_time_and_condition()
    {
        Func<bool> condition = () => true;
        Assert.Same(YieldInstructionCache.WaitForSeconds(0.2f), YieldInstructionCache.WaitForSeconds(0.2f));
        Assert.NotSame(YieldInstructionCache.WaitForSeconds(0.2f), YieldInstructionCache.WaitForSeconds(0.25f));
        Assert.Same(YieldInstructionCache.WaitUntil(condition), YieldInstructionCache.WaitUntil(condition));
    }

    [Fact]
    public void Dice_keep_to_their_bounds()
    {
        for (var i = 0; i < 1000; i++)
        {
            Assert.False(ExtensionRange.IsWithInBound(0));
            Assert.True(ExtensionRange.IsWithInBound(100));
            Assert.True(ExtensionRange.IsWithInBound(1f));
        }
        var numbers = Enumerable.Range(0, 50).ToList();
        Assert.Same(numbers, numbers.Shuffle());
        Assert.NotEqual(Enumerable.Range(0, 50), numbers);
        Assert.Equal(Enumerable.Range(0, 50), numbers.Order());
    }

    [Theory]
    [InlineData("monday")]
    [InlineData("1")]
    [InlineData("")]
    public void Only_the_exact_name_of_a_member_is_read(string name)
    {
        Assert.Equal(DayOfWeek.Monday, ExtensionEnum<DayOfWeek>.ParsingString("Monday"));
        Assert.Throws<ArgumentException>(() => ExtensionEnum<DayOfWeek>.ParsingString(name));
    }
}
