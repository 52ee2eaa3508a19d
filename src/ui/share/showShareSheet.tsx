import { showBottomModal } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { globalRouter } from "../../core/router/RouterManager";
import { ShareView, type ShareViewProps } from "./ShareView";

/** Opens the share sheet once its content has come, unless the learner has left the page by then. */
export async function showShareSheet(content: Promise<ShareViewProps>): Promise<void> {
  const isOnPage = globalRouter.followPage();
  const sheet = await content.catch(showFailure);
  if (sheet && isOnPage()) showBottomModal(<ShareView {...sheet} />);
}
