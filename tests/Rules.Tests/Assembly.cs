// The rules have one world with one clock and one set of tables.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
