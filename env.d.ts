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

// Of the array methods since ES2022, the phones' engine has these for certain, and olderBrowsers.ts brings them to
// browsers; so src knows no others.
interface ReadonlyArray<T> {
  findLast(fits: (value: T, index: number, all: readonly T[]) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number, all: readonly T[]) => unknown): number;
}
interface Array<T> {
  findLast(fits: (value: T, index: number, all: T[]) => unknown): T | undefined;
  findLastIndex(fits: (value: T, index: number, all: T[]) => unknown): number;
}
