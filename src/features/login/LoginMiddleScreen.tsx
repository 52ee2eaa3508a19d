import { itn } from "../../core/text/dictionary";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";

/** Only browsers are sent here. */
export default function LoginMiddleScreen() {
  return wrapWithSafe(<HeaderView title={itn("login")} />);
}
