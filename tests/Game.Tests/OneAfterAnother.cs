// The game's state is process-wide.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
