import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";

/** Whether the learner chooses the school. A browser shows that of its address. */
export const choosesSchool = (): boolean => !isWeb() && NativeAction.isSaasSchool();
