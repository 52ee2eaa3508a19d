// The builds put the settings in place of process.env.NAME.
declare namespace NodeJS {
  interface ProcessEnv extends Readonly<Record<keyof typeof import("./settings.json"), string>> {
    readonly NODE_ENV: "development" | "production" | "test";
  }
  interface Process {
    env: ProcessEnv;
  }
}
declare var process: NodeJS.Process;
