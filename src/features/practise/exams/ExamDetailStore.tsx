import type { Id } from "../../../core/beans";
import { schoolNow } from "../../../core/dates/timeManager";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { makeStore } from "../../../core/makeStore";
import { routeTo } from "../../../core/router/RouterManager";
import { YesOrNoEnum } from "../../../school/common/constants";
import { noteAttempt } from "../../../school/exam/attempts";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ExamInfoBean } from "../../../school/exam/examBeans";
import {
  ExamFinishConditionEnum as Condition,
  ExamDetailRefreshKey,
  ExamStatusEnum,
} from "../../../school/exam/examVocabulary";
import { globalStore } from "../../../school/globalStore";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { VipApi } from "../../../school/vip/VipApi";
import { refuseEntry } from "../../../ui/exam/examEntry";

const CLOSED: number[] = [ExamStatusEnum.UnStart, ExamStatusEnum.NoTime, ExamStatusEnum.EndTime];
const BARS_SIGN_UP: number[] = [
  Condition.NotComplete,
  Condition.NotPublish,
  Condition.CourseExpire,
];
/** What members pay is asked for by kind. */
const EXAMS = 3;
/** The server's words for an attempt that was begun. */
const GO_ON = "继续考试";

/** One exam, and the learner's way into it. */
export class ExamDetailStore {
  exam?: ExamInfoBean = undefined;
  /** 1 when members pay nothing for exams. */
  vipType = 0;
  private hasEnded = false;
  /** Nobody can sign up any more. */
  isOver = false;
  /** The newest answer of the school, which may still be on its way. */
  private newest?: Promise<ExamInfoBean>;

  /** `reportId` is the attempt to go on with, 0 for none. */
  constructor(
    private readonly id: Id,
    private reportId: Id,
  ) {
    makeStore(this);
  }

  load(): Promise<ExamInfoBean> {
    VipApi.getVipType(EXAMS).then(this.setVipType, () => {});
    const askedAt = schoolNow();
    const newest = ExamApi.getExamInfoDetail(this.id).then((exam) => {
      if (newest === this.newest) this.show(exam, askedAt);
      return exam;
    });
    this.newest = newest;
    return newest;
  }

  private setVipType(vipType: number): void {
    this.vipType = vipType;
  }

  private show(exam: ExamInfoBean, askedAt: number): void {
    this.exam = exam;
    this.isOver = isOver(exam);
    // The school counts whole seconds, and takes the first one after the end for time that is left.
    const sinceEnd = askedAt - exam.end_time;
    if (sinceEnd < 0 || sinceEnd >= 1) this.hasEnded = false;
  }

  /** Whether the action of the page can't be taken now. */
  get isClosed(): boolean {
    return this.hasEnded || CLOSED.includes(this.exam?.exam_button ?? 0);
  }

  /** The exam has opened or closed. One that has closed can't be begun any more, even before the school says so. */
  passMoment(): void {
    const { exam_button, end_time = 0 } = this.exam ?? {};
    this.hasEnded = exam_button === ExamStatusEnum.Join && end_time > 0 && end_time <= schoolNow();
    this.isOver = this.exam !== undefined && isOver(this.exam);
  }

  enter = errand(async (here) => {
    const { exam } = this;
    if (!exam) return;
    if (this.isClosed) {
      // The exam may have opened since, while the page couldn't reach the school.
      if (exam.exam_button === ExamStatusEnum.UnStart) await this.load();
      if (this.isClosed) showToast("不可进入~");
      return;
    }
    // Back from an exam that was just handed in, the page may still offer to go on with it.
    const newest = await this.newest?.catch(this.load);
    if (newest?.exam_title !== exam.exam_title) return;
    const isBegun = exam.exam_title === GO_ON;
    if (!isBegun) {
      const condition = await ExamApi.getExamCondition(exam.id, 0);
      if (condition.isFinishCondition !== Condition.Complete) {
        here(() => refuseEntry(exam, condition));
        return;
      }
    }
    const known = this.reportId;
    const report_id = known || (await here(() => begin(exam.id)));
    here(() => {
      // The attempt may be over when the learner comes back. Then the school tells which one is next.
      this.reportId = 0;
      const is_record = known || isBegun ? 1 : undefined;
      if (report_id) routeTo("practiseTestQuestion", { report_id, id: exam.id, is_record });
      else showToast("出现未知错误");
    });
  });

  signUp = errand(async (here) => {
    const { exam } = this;
    if (!exam || !globalStore.accountStore.checkLogin("push", true)) return;
    const condition = await ExamApi.getExamCondition(exam.id, 0);
    if (BARS_SIGN_UP.includes(condition.isFinishCondition)) {
      here(() => refuseEntry(exam, condition));
      return;
    }
    if (isFree(exam)) {
      // Also without an answer: the learner may be signed up all the same.
      await ExamApi.getApplyPublicTest(exam.id).finally(() =>
        sendEvent(ExamDetailRefreshKey, true),
      );
      showToast("报名成功！");
    } else {
      const params = { id: exam.id, type: ShopTypeEnum.EXAM, isEntityGoods: false };
      here(() => routeTo("payConfirm", params));
    }
  });
}

const isOver = ({ test_time_type, end_time }: ExamInfoBean) =>
  test_time_type === 1 && end_time > 0 && end_time <= schoolNow();

async function begin(id: Id): Promise<Id> {
  try {
    const report = await ExamApi.createReport(id);
    noteAttempt(report, id);
    return report;
  } finally {
    // An attempt may have begun though no answer came.
    sendEvent(ExamDetailRefreshKey, true);
  }
}

/** A seat in an exam room is chosen at checkout, also where it costs nothing. */
const isFree = ({ in_offline_test, price, is_vip, vip_price }: ExamInfoBean) =>
  in_offline_test !== YesOrNoEnum.YES &&
  (price <= 0 || (is_vip === YesOrNoEnum.YES && vip_price <= 0));
