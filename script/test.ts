// Runs every check, shows the output of those that fail, and counts the tests.
import { spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

const reports = mkdtempSync(join(tmpdir(), "school-tests-"));
const total = { passed: 0, failed: 0 };

interface Tests {
  args?: string[];
  env?: Record<string, string>;
  /** The tests that passed and failed, out of the report that the run has written. */
  count: (report: string) => [passed: number, failed: number];
}

/** Runs an npm script. One that ends badly counts as a failure, even where no test failed. */
async function check(script: string, tests?: Tests): Promise<boolean> {
  const started = Date.now();
  const child = spawn("npm", ["run", "--silent", script, "--", ...(tests?.args ?? [])], {
    stdio: ["ignore", "pipe", "pipe"],
    env: { ...process.env, ...tests?.env },
  });
  let output = "";
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding("utf8").on("data", (text: string) => {
      output += text;
    });
  }
  const ok = await new Promise<boolean>((done) => child.on("close", (code) => done(code === 0)));
  const seconds = ((Date.now() - started) / 1000).toFixed(1);

  const [passed, failed] = tests ? countTests(script, tests) : [0, 0];
  total.passed += passed;
  total.failed += ok ? failed : Math.max(failed, 1);

  console.log(
    `${ok ? "✓" : "✗"} ${script}, ${seconds} s${tests ? `, ${passed} tests passed` : ""}`,
  );
  if (!ok || /^ +\d+ flaky$/m.test(output)) console.log(`\n${output.trim()}\n`);
  return ok;
}

function countTests(script: string, { count }: Tests): [number, number] {
  try {
    return count(readFileSync(join(reports, script), "utf8"));
  } catch {
    // The run broke off before it could write its report.
    return [0, 0];
  }
}

async function checkPhone(platform: "android" | "ios"): Promise<void> {
  const script = `test:${platform}`;
  await check(script, {
    env: { REPORT: join(reports, script) },
    count(report) {
      const { passed, failed } = JSON.parse(report);
      return [passed, failed];
    },
  });
}

// Builds and tests take turns, since both need much memory.
const [android, ios] = await Promise.all([
  check("build:android"),
  check("build:ios"),
  check("build:web"),
  check("types"),
  check("lint"),
]);
await Promise.all([
  android && checkPhone("android"),
  ios && checkPhone("ios"),
  check("test", {
    args: ["--json", `--outputFile=${join(reports, "test")}`],
    count(report) {
      const run = JSON.parse(report);
      // A file that doesn't load has no test that could fail.
      return [run.numPassedTests, run.numFailedTests + run.numRuntimeErrorTestSuites];
    },
  }),
]);
// Alone, since they fail on a busy machine. A test that passes at its second try is shown, but fails nothing.
await check("test:browser", {
  args: ["--reporter=list,json", "--retries=1"],
  env: { WEB_ROOT: "dist/web", PLAYWRIGHT_JSON_OUTPUT_FILE: join(reports, "test:browser") },
  count(report) {
    const { stats } = JSON.parse(report);
    return [stats.expected + stats.flaky, stats.unexpected];
  },
});

rmSync(reports, { recursive: true });
console.log(`\n${total.passed} passed, ${total.failed} failed`);
if (total.failed) process.exitCode = 1;
