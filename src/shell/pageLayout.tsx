import { isIOS } from "../core/platform/platform";
import { AboveKeyboard } from "../ui/kit/AboveKeyboard";
import { type PageProps, ScreenFrame } from "../ui/page/ScreenFrame";

/** What stands around every page of the stack. A function, since the navigator calls it as one. */
export const pageLayout = (props: PageProps) => {
  const page = <ScreenFrame {...props} />;
  // An iPhone's web view makes room for the keyboard by itself.
  const isWebPage = props.route.name === "web" || props.route.name === "webView";
  return isIOS() && isWebPage ? page : <AboveKeyboard>{page}</AboveKeyboard>;
};
