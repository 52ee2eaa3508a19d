import { createClock } from "./clock.ts";
import type { CannedAnswer, LoggedRequest } from "./control.ts";
import { createData, type Data } from "./data/index.ts";
import type { DialectName } from "./dialects.ts";

export interface SchoolState {
  data: Data;
  requests: LoggedRequest[];
  answers: CannedAnswer[];
  /** The manner in which it writes its answers, if not its own. */
  dialect?: DialectName;
}

export const freshState = (): SchoolState => ({
  data: createData(createClock()),
  requests: [],
  answers: [],
  dialect: undefined,
});
