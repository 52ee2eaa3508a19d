/**
 * Refuses imports that go up (shell → features → ui → school → core) or past a feature's two doors, and folders of a
 * floor that need each other in a circle.
 */
import { globSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path/posix";

const FLOORS = ["core", "school", "ui", "features", "shell"];
const FEATURES = FLOORS.indexOf("features");
const SHELL = FLOORS.indexOf("shell");

interface Place {
  floor: number;
  /** A folder of the floor; none for a file that stands beside the folders. The demos are one feature. */
  folder: string | undefined;
  /** What follows the folder. */
  inside: string;
}

function placeOf(path: string): Place {
  const [, floor = "", ...rest] = path.split("/");
  if (floor === "demos") return { floor: FEATURES, folder: floor, inside: rest.join("/") };
  const folder = rest.length > 1 || floor === "features" ? rest[0] : undefined;
  return { floor: FLOORS.indexOf(floor), folder, inside: rest.slice(1).join("/") };
}

function objection(from: string, to: string): string | undefined {
  if (to.startsWith("public/")) return undefined;
  if (!to.startsWith("src/")) return "the app imports only what is in src";
  const [source, target] = [placeOf(from), placeOf(to)];
  if (target.floor > source.floor)
    return `${FLOORS[source.floor]} can't import ${FLOORS[target.floor]}`;
  if (target.floor !== FEATURES || (source.floor === FEATURES && target.folder === source.folder))
    return undefined;
  const door = source.floor === SHELL ? "register" : "index";
  const opened = target.inside.replace(/\.ts$/, "") || "index";
  return opened === door ? undefined : `only ${target.folder}'s ${door}.ts may be imported here`;
}

/** For each folder, as "floor/folder", the folders of its floor that it needs, each with one import that says so. */
const needs = new Map<string, Map<string, string>>();

function noteNeed(from: string, to: string): void {
  const [source, target] = [placeOf(from), placeOf(to)];
  if (source.floor !== target.floor || !source.folder || !target.folder) return;
  if (source.folder === target.folder) return;
  const name = (folder: string) => `${FLOORS[source.floor]}/${folder}`;
  const known = needs.get(name(source.folder)) ?? new Map<string, string>();
  needs.set(name(source.folder), known.set(name(target.folder), `${from} needs ${to}`));
}

/** The way from a folder back to itself, if there is one. */
function circle(start: string, at = start, seen = new Set<string>()): string[] | undefined {
  for (const [next, reason] of needs.get(at) ?? []) {
    if (next === start) return [reason];
    if (seen.has(next)) continue;
    const rest = circle(start, next, seen.add(next));
    if (rest) return [reason, ...rest];
  }
  return undefined;
}

const refusals: string[] = [];
const IMPORT = /\b(from|import|require)\b[\s(]*"(\.[^"]*)"/g;
/** Types vanish from the built app, so folders may share them freely. */
const ONLY_TYPES =
  /^(?:import|export) type\b[^;]*;$|^import \{(?:\s*type \w+(?: as \w+)?,?)+\s*\} from "[^"]*";$/gm;

for (const file of globSync("src/**/*.{ts,tsx}", { exclude: ["**/*.test.*", "**/test[A-Z]*"] })) {
  const text = readFileSync(file, "utf8");
  const pathsIn = (source: string) =>
    [...source.matchAll(IMPORT)].map(([, , path = ""]) => join(dirname(file), path));
  for (const path of pathsIn(text)) {
    const reason = objection(file, path);
    if (reason) refusals.push(`${file}: "${path}": ${reason}`);
  }
  for (const path of pathsIn(text.replaceAll(ONLY_TYPES, ""))) noteNeed(file, path);
}

const told = new Set<string>();
for (const folder of needs.keys()) {
  const way = circle(folder);
  if (!way || way.some((step) => told.has(step))) continue;
  for (const step of way) told.add(step);
  refusals.push(`Folders in a circle:\n  ${way.join("\n  ")}`);
}

for (const refusal of refusals) console.error(refusal);
if (refusals.length > 0) process.exitCode = 1;
