import { createClock } from "./clock.ts";
import type { CannedAnswer, LoggedRequest } from "./control.ts";
import { createData, type Data } from "./data/index.ts";

export interface SchoolState {
  data: Data;
  requests: LoggedRequest[];
  answers: CannedAnswer[];
}

export const freshState = (): SchoolState => ({
  data: createData(createClock()),
  requests: [],
  answers: [],
});
