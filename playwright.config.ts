import { defineConfig } from "@playwright/test";
import { workers } from "./script/workers.ts";
import { browserPath } from "./tests/chromium.ts";

export default defineConfig({
  testDir: "tests",
  globalSetup: "./tests/build.ts",
  fullyParallel: true,
  workers,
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
