import { useMemo } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { UrlHelper } from "../../core/host/UrlHelper";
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
  const html = useMemo(() => UrlHelper.completeHtml(nodes ?? ""), [nodes]);
  if (!html) return null;
  return (
    <CommonWebComponent
      {...props}
      html={html}
      showCalculatedHeight
      webCalculatedHeightCallBack={onContentHtmlHeight}
    />
  );
}
