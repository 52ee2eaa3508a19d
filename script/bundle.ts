// Makes the script and pictures that a phone's host loads: node script/bundle.ts android
import { execFileSync } from "node:child_process";
import { mkdirSync, rmSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";

const platform = process.argv[2];
if (platform !== "android" && platform !== "ios") {
  console.error("Usage: node script/bundle.ts android|ios");
  process.exit(1);
}

const folder = `dist/${platform}`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
mkdirSync("dist/scripts", { recursive: true });

// The tests of the phones run this text and find the sources by its map; the host gets it as bytecode.
const script = `dist/scripts/${platform}.js`;
const options = {
  platform,
  dev: "false",
  "entry-file": "index.ts",
  "bundle-output": script,
  "sourcemap-output": `${script}.map`,
  "assets-dest": folder,
};
execFileSync(
  "expo",
  ["export:embed", ...Object.entries(options).flatMap(([name, value]) => [`--${name}`, value])],
  {
    stdio: "inherit",
    env: {
      ...process.env,
      NODE_ENV: "production",
      EXPO_OFFLINE: "1",
      EXPO_NO_TELEMETRY: "1",
      EXPO_UNSTABLE_HEADLESS: "1",
    },
  },
);

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: "osx-bin/hermesc",
  linux: "linux64-bin/hermesc",
  win32: "win64-bin/hermesc.exe",
};
const { resolve } = createRequire(import.meta.resolve("react-native/package.json"));
const hermes = join(dirname(resolve("hermes-compiler/package.json")), "hermesc");
execFileSync(join(hermes, compilers[process.platform] ?? ""), [
  "-emit-binary",
  "-O",
  "-w",
  "-out",
  `${folder}/index.bundle`,
  script,
]);
