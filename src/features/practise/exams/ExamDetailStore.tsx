import { makeAutoObservable, observableRef } from "mobx";
import type { Id } from "../../../core/beans";
import { showBottomModal, showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { showFailure } from "../../../core/http/showFailure";
import { oneAtATime } from "../../../core/oneAtATime";
import { routeTo } from "../../../core/router/RouterManager";
import { YesOrNoEnum } from "../../../school/common/constants";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ExamConditionBean, ExamInfoBean } from "../../../school/exam/examBeans";
import {
  ExamFinishConditionEnum as Condition,
  ExamDetailRefreshKey,
  ExamStatusEnum,
} from "../../../school/exam/examVocabulary";
import { globalStore } from "../../../school/globalStore";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { VipApi } from "../../../school/vip/VipApi";
import { ExamCondition } from "../../../ui/exam/ExamCondition";
import { checkConditionAlert } from "../../../ui/exam/examEntry";

const CLOSED: number[] = [ExamStatusEnum.UnStart, ExamStatusEnum.NoTime, ExamStatusEnum.EndTime];
/** The server's words for an attempt that was begun. */
const GO_ON = "继续考试";

/** One exam, and the learner's way into it. */
export class ExamDetailStore {
  exam?: ExamInfoBean = undefined;
  /** 1 when members pay nothing for exams. */
  vipType = 0;
  private hasEnded = false;

  /** `reportId` is the attempt to go on with, 0 for none. */
  constructor(
    private readonly id: Id,
    private reportId: number,
  ) {
    makeAutoObservable(this, { exam: observableRef }, { autoBind: true });
  }

  async load(): Promise<void> {
    const [vipType, exam] = await Promise.all([
      VipApi.getVipType(3).catch(() => 0),
      ExamApi.getExamInfoDetail(this.id),
    ]);
    this.show(vipType, exam);
  }

  private show(vipType: number, exam: ExamInfoBean): void {
    this.vipType = vipType;
    this.exam = exam;
    this.hasEnded = false;
  }

  /** Whether the action of the page can't be taken now. */
  get isClosed(): boolean {
    return this.hasEnded || CLOSED.includes(this.exam?.exam_button ?? 0);
  }

  /** The exam opens or closes while the learner looks at it. Nobody begins any more, even before the school says so. */
  passMoment(): void {
    const { exam_button, end_time = 0 } = this.exam ?? {};
    this.hasEnded =
      exam_button === ExamStatusEnum.Join && end_time > 0 && end_time * 1000 <= Date.now();
  }

  act = () => this.once(this.enter);

  apply = () => this.once(this.signUp);

  /** A second press while the first one is under way does nothing. */
  private once = oneAtATime(async (action: (exam: ExamInfoBean) => Promise<void>) => {
    if (this.exam) await action(this.exam).catch(showFailure);
  });

  private async enter(exam: ExamInfoBean): Promise<void> {
    if (this.isClosed) {
      showToast("不可进入~");
      return;
    }
    const isBegun = exam.exam_title === GO_ON;
    if (!isBegun) {
      const condition = await ExamApi.getExamCondition(exam.id, 0);
      if (condition.isFinishCondition === Condition.NotComplete) return ask(exam, condition);
      if (condition.isFinishCondition !== Condition.Complete) return checkConditionAlert(condition);
    }
    const known = this.reportId;
    // It may be handed in when the learner comes back: then the school knows the next one.
    this.reportId = 0;
    const report_id = known || (await createReport(exam.id));
    if (!report_id) showToast("出现未知错误");
    else {
      const is_record = known || isBegun ? 1 : undefined;
      routeTo("practiseTestQuestion", { report_id, id: exam.id, is_record });
    }
  }

  private async signUp(exam: ExamInfoBean): Promise<void> {
    if (!globalStore.accountStore.checkLogin("push", true)) return;
    const condition = await ExamApi.getExamCondition(exam.id, 0);
    const { isFinishCondition } = condition;
    if (isFinishCondition === Condition.NotComplete) return ask(exam, condition);
    if (isFinishCondition === Condition.NotPublish || isFinishCondition === Condition.CourseExpire)
      return checkConditionAlert(condition);
    if (isFree(exam)) {
      await ExamApi.getApplyPublicTest(exam.id);
      showToast("报名成功！");
      sendEvent(ExamDetailRefreshKey, true);
    } else {
      routeTo("payConfirm", { id: exam.id, type: ShopTypeEnum.EXAM, isEntityGoods: false });
    }
  }
}

async function createReport(examId: number): Promise<number> {
  const id = await ExamApi.createReport(examId);
  sendEvent(ExamDetailRefreshKey, true);
  return id;
}

const ask = (exam: ExamInfoBean, condition: ExamConditionBean) =>
  void showBottomModal(<ExamCondition name={exam.name} condition={condition} />);

/** A seat in an exam room is chosen at checkout, also where it costs nothing. */
const isFree = ({ in_offline_test, price, is_vip, vip_price }: ExamInfoBean) =>
  in_offline_test !== YesOrNoEnum.YES &&
  (price <= 0 || (is_vip === YesOrNoEnum.YES && vip_price <= 0));
