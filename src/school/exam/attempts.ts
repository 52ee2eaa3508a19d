import type { Id } from "../../core/beans";
import { tabStorage } from "../../core/storage/tabStorage";
import { globalStore } from "../globalStore";
import { ExamApi } from "./ExamApi";

/**
 * Which exam an attempt belongs to. An address may name any other one beside it, and some schools tell only once it is
 * handed in: so the tab remembers the attempt that the learner has entered last.
 */

const ENTERED = "ENTERED_EXAM";
const pairOf = (reportId: Id, examId: Id) =>
  [globalStore.accountStore.user_id, reportId, examId].join(" ");

export const noteAttempt = (reportId: Id, examId: Id): void =>
  void tabStorage.set(ENTERED, pairOf(reportId, examId));

export async function isAttemptAt(examId: Id, reportId: Id): Promise<boolean> {
  if (tabStorage.get(ENTERED) === pairOf(reportId, examId)) return true;
  const { test_id } = await ExamApi.getReport(reportId, { isQuiet: true });
  return test_id === examId;
}
