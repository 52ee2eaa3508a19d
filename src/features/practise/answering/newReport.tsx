import { useEffect } from "react";
import type { Id, PlainRecord } from "../../../core/beans";
import { Refusal } from "../../../core/http/Refusal";
import { itn } from "../../../core/text/dictionary";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";

/** The id of a new report, 0 when there is nothing to practise, or why the school refuses one. */
type Report = Id | Refusal;

/** For pages that open a report when they load. However often they load, it is only one. */
export function openReportOnce(kind: PlainRecord): () => Promise<Report> {
  let opening: Promise<Report> | undefined;
  return async () => {
    opening ??= PractiseApi.getReport(kind);
    try {
      const report = await opening;
      if (report instanceof Refusal) opening = undefined;
      return report;
    } catch (failure) {
      opening = undefined;
      throw failure;
    }
  };
}

/** In place of an answering page: tells why there is nothing to answer, and leads back. */
export function NoReport({ report, type }: { report: Report; type: Id }) {
  useEffect(() => {
    PracticeHelper.checkReportId(report, type, true);
  }, [report, type]);
  const reason = report instanceof Refusal ? "FreeIsNoOpenVipContinue" : "noQuestionDo";
  return <EmptyStateView emptyText={itn(reason)} />;
}
