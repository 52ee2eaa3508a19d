import defaults from "../settings.json" with { type: "json" };

/** Addresses to which the app adds a path. */
const BASES = ["BASE_URL", "SITE_DIRECTORY_URL", "WECHAT_AUTH_URL", "QQ_IDENTITY_URL"];

const withSlash = (address: string) => address.replace(/[^/]$/, "$&/");

/** The build settings: the values of settings.json, each replaced by the environment variable of its name. */
export const settings: Record<string, string> = Object.fromEntries(
  Object.entries(defaults).map(([name, standard]) => {
    const value = process.env[name] ?? standard;
    return [name, BASES.includes(name) ? withSlash(value) : value];
  }),
);
