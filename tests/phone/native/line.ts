import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import type { Later } from "./engine.ts";

/** The phone's line to the demo school, which answers whatever the address. */
export class Line {
  /** How long (ms) an answer takes. */
  delay = 0;
  readonly school: SchoolInMemory;
  private readonly later: Later;

  constructor(school: SchoolInMemory, later: Later) {
    this.school = school;
    this.later = later;
  }

  /** Takes as long as an answer. */
  async travel(): Promise<void> {
    if (this.delay) await new Promise<void>((arrive) => this.later(arrive, this.delay));
  }
}
