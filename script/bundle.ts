// Makes the script and pictures that a phone's host loads: node script/bundle.ts android
import { execFileSync } from "node:child_process";
import { mkdirSync, rmSync } from "node:fs";

const platform = process.argv[2];
if (platform !== "android" && platform !== "ios") {
  console.error("Usage: node script/bundle.ts android|ios");
  process.exit(1);
}

const folder = `dist/${platform}`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });

const options = {
  platform,
  dev: "false",
  bytecode: "true",
  "entry-file": "index.ts",
  "bundle-output": `${folder}/index.bundle`,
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
