import defaults from "../settings.json" with { type: "json" };

/** The build settings: the values of settings.json, each replaced by the environment variable of its name. */
export const settings: Record<string, string> = Object.fromEntries(
  Object.entries(defaults).map(([name, value]) => [name, process.env[name] ?? value]),
);
