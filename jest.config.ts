import { workers } from "./script/workers.ts";

// `*.test.ts(x)` runs as on Android; `*.test.ios.ts(x)` and `*.test.web.ts(x)` as on those.
const project = (platform: string, testMatch: string) => ({
  preset: `jest-expo/${platform}`,
  roots: ["<rootDir>/src", "<rootDir>/demo-school"],
  testMatch: [testMatch],
  setupFiles: ["<rootDir>/jest.setup.ts"],
  // Only the clock stands still in a test with fake timers; answers of the school arrive all the same.
  fakeTimers: { doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] },
  transformIgnorePatterns: [
    "/node_modules/(?!(@?react-native|@?expo|@react-navigation|@shopify|standard-navigation|mobx|@noble))",
    "/node_modules/@react-native/babel-preset/",
  ],
});

// The demo school stands in Beijing, and so do its learners.
process.env.TZ = "Asia/Shanghai";

export default {
  maxWorkers: workers,
  // A busy machine takes its time to load the first screen, and to end.
  testTimeout: 90_000,
  // A worker keeps much of what its tests have loaded.
  workerIdleMemoryLimit: "1GB",
  workerGracefulExitTimeout: 20_000,
  projects: [
    project("android", "**/*.test.ts?(x)"),
    project("ios", "**/*.test.ios.ts?(x)"),
    { ...project("web", "**/*.test.web.ts?(x)"), testEnvironment: "<rootDir>/jest.browser.ts" },
  ],
};
