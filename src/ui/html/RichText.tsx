import type { StyleProp, ViewStyle } from "react-native";
import { checkEmpty } from "../../core/text/checkEmpty";
import { CommonWebComponent, type CommonWebProps } from "./CommonWebComponent";

interface Props
  extends Pick<
    CommonWebProps,
    "hasMoreBelow" | "htmlBackgroundColor" | "imgIsNeedPreview" | "isTyped" | "needClearView"
  > {
  /** HTML from the server. What a learner has typed goes into a `Text`, unless the server has made HTML of it. */
  nodes?: string | null;
  webViewStyle?: StyleProp<ViewStyle>;
  onContentHtmlHeight?: (height: number) => void;
}

/** A fragment of HTML at the height of its content. */
export default function RichText({ nodes, onContentHtmlHeight, ...props }: Props) {
  if (checkEmpty(nodes)) return null;
  return (
    <CommonWebComponent
      {...props}
      html={nodes}
      showCalculatedHeight
      webCalculatedHeightCallBack={onContentHtmlHeight}
    />
  );
}
