import { availableParallelism } from "node:os";
import { defineConfig } from "@playwright/test";
import { browserPath } from "./tests/chromium.ts";

export default defineConfig({
  testDir: "tests",
  globalSetup: "./tests/build.ts",
  fullyParallel: true,
  // A page keeps one core busy. "75%" would also count those that a container may not use.
  workers: Math.max(1, Math.floor(availableParallelism() * 0.75)),
  forbidOnly: Boolean(process.env.CI),
  // A busy machine takes its time to draw a page.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: "list",
  use: {
    launchOptions: { executablePath: browserPath() },
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    locale: "zh-CN",
    timezoneId: "Asia/Shanghai",
    screenshot: "only-on-failure",
  },
});
