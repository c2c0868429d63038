// A program has one device, one set of master data and one log: a game would take what a test beside it does to them for its own.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
