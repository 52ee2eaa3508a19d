// What the builds put into the source: the settings in place of process.env.NAME, and pictures.
declare namespace NodeJS {
  interface ProcessEnv extends Readonly<Record<keyof typeof import("./settings.json"), string>> {
    readonly NODE_ENV: "development" | "production" | "test";
  }
  interface Process {
    env: ProcessEnv;
  }
}
declare var process: NodeJS.Process;

declare module "*.png" {
  const picture: import("react-native").ImageSourcePropType;
  export default picture;
}
declare module "*.gif" {
  const picture: import("react-native").ImageSourcePropType;
  export default picture;
}
