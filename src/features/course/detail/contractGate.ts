import { showAlert } from "../../../core/dialogs/dialogs";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";

/** The state of a course's contract: the learner must sign it, or somebody else. */
const TO_SIGN = 0;
const WAITING = 2;

/** Whether the contract of a course stands in the way of its lessons; then it leads to the signing. */
export function isHeldByContract({ contract_sign }: CourseInfoBean): boolean {
  if (contract_sign === WAITING) {
    void showAlert(
      "检测到有其他参与方未签署，当前合同未生效。若您已签署，请耐心等待！",
      "电子合同签署提醒",
    );
  }
  return contract_sign === WAITING || contract_sign === TO_SIGN;
}
