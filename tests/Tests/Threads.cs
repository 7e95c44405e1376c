// More threads than cores: tours wait for a free screen, and must not keep the other tests waiting.
[assembly: Xunit.v3.Parallelization(MaxThreads = 32)]
