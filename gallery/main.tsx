/// <reference types="vite/types/importMeta.d.ts" />
import { createRoot } from "react-dom/client";
import { taskStartManager } from "../src/core/tasks";
import { startUp } from "../src/shell/startUp";
import { Gallery } from "./frame/Gallery";
import type { Family, Shelf } from "./frame/shelves";

/** Each file beside this one is a family of components; see kit.tsx. */
const files = import.meta.glob<{ default: Family }>(["./*.tsx", "!./main.tsx"]);

async function load([file, read]: [string, () => Promise<{ default: Family }>]): Promise<Shelf> {
  const name = file.slice("./".length, -".tsx".length);
  try {
    return { name, entries: (await read()).default };
  } catch (error) {
    // The other families shall stay open while somebody works on this one.
    return { name, entries: {}, error: String(error) };
  }
}

startUp();
const [shelves] = await Promise.all([
  Promise.all(Object.entries(files).map(load)),
  taskStartManager.start(),
]);
createRoot(document.querySelector("#root") as HTMLElement).render(<Gallery shelves={shelves} />);
