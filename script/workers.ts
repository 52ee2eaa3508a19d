import { availableParallelism, totalmem } from "node:os";

// Where no container sets a limit, Node gives 0 or a huge number.
const gigabytes = Math.min(process.constrainedMemory() || Infinity, totalmem()) / 2 ** 30;

/** How many workers a tool may start: each takes a core and up to 1.5 GB. A quarter of the cores and 3 GB stay free. */
export const workers = Math.max(
  1,
  Math.floor(Math.min(availableParallelism() * 0.75, (gigabytes - 3) / 1.5)),
);
