import { YesOrNoEnum } from "../common/constants";

export const LeaveStatusEnum = {
  NORMAL: 0,
  /** Asked for, and waiting for the head teacher. */
  TOREAD: 1,
  AGREE: 2,
  REFUSE: 3,
  CANCEL: 4,
  CALCELSTUDY: 5,
} as const;
export type LeaveStatusEnum = (typeof LeaveStatusEnum)[keyof typeof LeaveStatusEnum];

const TEXTS: Record<number, string> = {
  [LeaveStatusEnum.TOREAD]: "已请假，待审批",
  [LeaveStatusEnum.AGREE]: "已请假",
  [LeaveStatusEnum.REFUSE]: "请假驳回",
};

const BUTTONS: Record<number, string> = {
  [LeaveStatusEnum.NORMAL]: "去请假",
  [LeaveStatusEnum.REFUSE]: "重新请假",
};

/** What a lesson of a class says of leave; nothing where leave is out of the question. */
export function leaveState(
  status: number,
  allow: number,
): { text: string; button: string } | undefined {
  if (!allow || (status === LeaveStatusEnum.NORMAL && allow === YesOrNoEnum.NO)) return undefined;
  return { text: TEXTS[status] ?? "", button: BUTTONS[status] ?? "" };
}
