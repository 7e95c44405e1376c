// More threads than cores: tours wait for a free screen, and must not keep the other tests waiting.
[assembly: Xunit.v3.Parallelization(MaxThreads = 32)]

// Else the order follows from the folder of the clone, and what passes in one fails in another.
[assembly: Xunit.TestClassOrderer(typeof(Tests.ByName))]

namespace Tests
{
    public sealed class ByName : Xunit.v3.ITestClassOrderer
    {
        public IReadOnlyCollection<T?> OrderTestClasses<T>(IReadOnlyCollection<T?> classes) where T : notnull, Xunit.Sdk.ITestClass =>
            [.. classes.OrderBy(static it => it?.TestClassName, StringComparer.Ordinal)];
    }
}
