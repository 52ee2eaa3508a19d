import type { ComponentType } from "react";

/** What a file of the gallery exports by default: its components in their states, by name. */
export type Family = Record<string, ComponentType>;

export interface Shelf {
  name: string;
  entries: Family;
  /** Why the family's file couldn't be loaded. */
  error?: string;
}
