// More threads than cores: tours wait for a free screen, and must not keep the other tests waiting.
[assembly: CollectionBehavior(MaxParallelThreads = 32)]
