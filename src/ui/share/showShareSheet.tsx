import { showBottomModal } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { ShareView, type ShareViewProps } from "./ShareView";

/** Opens the share sheet once its content has come. */
export const showShareSheet = errand(async (here, content: Promise<ShareViewProps>) => {
  const sheet = await content;
  here(() => showBottomModal(<ShareView {...sheet} />));
});
