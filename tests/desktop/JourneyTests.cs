/*
 * Makes a test case of each journey's name and uses the fault that Journeys reports, if any, as
 * the failure message.
 */
namespace Desktop.Tests;

public class JourneyTests(Journeys journeys) : IClassFixture<Journeys>
{
    public static TheoryData<string> Names => [.. Journeys.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Ends_as_it_should(string journey)
    {
        var fault = await journeys.FaultOf(journey);
        Assert.True(fault is null, fault);
    }
}
