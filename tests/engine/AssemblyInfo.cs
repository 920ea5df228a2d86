// The engine is one scene with one clock, so its tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
