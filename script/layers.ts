// Refuses imports that go up (shell → features → ui → core) or past a feature's two doors.
import { globSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path/posix";

const ROOMS = ["core", "ui", "features", "shell"];

interface Place {
  room: number;
  /** The feature's own folder; the demos are one feature. */
  feature: string | undefined;
  /** What follows the feature's folder. */
  inside: string;
}

function placeOf(path: string): Place {
  const [, room = "", ...rest] = path.split("/");
  if (room === "demos") return { room: 2, feature: room, inside: rest.join("/") };
  if (room !== "features") return { room: ROOMS.indexOf(room), feature: undefined, inside: "" };
  return { room: 2, feature: rest[0], inside: rest.slice(1).join("/") };
}

function objection(from: string, to: string): string | undefined {
  if (to.startsWith("public/")) return undefined;
  if (!to.startsWith("src/")) return "the app imports only what is in src";
  const [source, target] = [placeOf(from), placeOf(to)];
  if (target.room > source.room) return `${ROOMS[source.room]} can't import ${ROOMS[target.room]}`;
  if (!target.feature || target.feature === source.feature) return undefined;
  const door = source.room === 3 ? "register" : "index";
  const opened = target.inside.replace(/\.ts$/, "") || "index";
  return opened === door ? undefined : `only ${target.feature}'s ${door}.ts may be imported here`;
}

let refused = 0;
for (const file of globSync("src/**/*.{ts,tsx}", { exclude: ["**/*.test.*", "**/test[A-Z]*"] })) {
  const text = readFileSync(file, "utf8");
  for (const [, path = ""] of text.matchAll(/\b(?:from|import|require)\b[\s(]*"(\.[^"]*)"/g)) {
    const reason = objection(file, join(dirname(file), path));
    if (!reason) continue;
    refused++;
    console.error(`${file}: "${path}": ${reason}`);
  }
}
if (refused) process.exitCode = 1;
