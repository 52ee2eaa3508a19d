import { onlyNewest } from "../../core/answersInOrder";
import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { globalRouter } from "../../core/router/RouterManager";
import { StudyApi } from "./StudyApi";

const press = onlyNewest();

/**
 * Whether a pressed lesson of a course may open now. The school can bar a learner, and while it is slow to answer the
 * learner may press another lesson or leave.
 */
export async function mayPlay(courseId: Id): Promise<boolean> {
  const isNewest = press();
  const isOnPage = globalRouter.followPage();
  try {
    const isBarred = await StudyApi.playLimit(courseId);
    if (!isNewest() || !isOnPage()) return false;
    if (isBarred) showToast("您已被限制访问，请联系管理员");
    return !isBarred;
  } catch (failure) {
    if (isNewest() && isOnPage()) showFailure(failure);
    return false;
  }
}
