/*
 * Starts the demo school's server on PORT, or 8080 without one, prints its address, and closes it
 * on SIGINT or SIGTERM; a failed start sets exit code 1.
 */
import { startServer } from "./server.ts";

const port = Number(process.env.PORT ?? 8080);

try {
  const server = await startServer({ port, host: process.env.HOST, webRoot: "dist/web" });
  console.log(`The demo school is open: ${server.url}`);
  console.log(
    "Sign in as 13800000001 with the password Abc-1234 (SMS code 123456, picture code 1234).",
  );
  for (const signal of ["SIGINT", "SIGTERM"] as const)
    process.once(signal, () => void server.close());
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
