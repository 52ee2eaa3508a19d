import { type CSSProperties, type MouseEvent, useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import type { CommonWebProps, prepareHtml as PhonePrepare } from "./CommonWebComponent";
import { cleanHtml } from "./cleanHtml";
import { fitMaps, LINKS } from "./links";
import { plainText } from "./plainText";
import { richTextCss, richTextVariables, wideFilmCss } from "./richTextStyle";
import { useSilence } from "./useSilence.web";
import { WebPage } from "./WebPage";

/** HTML as part of the page, after it was cleaned. */
export function CommonWebComponent(props: CommonWebProps) {
  if (props.uri) return <WebPage source={{ uri: props.uri }} />;
  // With `needClearView` each text gets a view of its own: an old one reports nothing if the new text is as high.
  return <Fragment key={props.needClearView ? props.html : ""} {...props} />;
}

const ROOT = ".rich-text";
const CSS = `${ROOT} { display: flow-root; }${richTextCss(ROOT)}${wideFilmCss(ROOT)}`;

function Fragment({
  html = "",
  htmlBackgroundColor,
  isTyped,
  imgIsNeedPreview,
  needClearView,
  showCalculatedHeight,
  style,
  webViewStyle,
  webCalculatedHeightCallBack,
  onCallBackRef,
}: CommonWebProps) {
  const content = useRef<HTMLDivElement>(null);
  useSilence(() => content.current);

  useLayoutEffect(() => {
    if (needClearView) webCalculatedHeightCallBack?.(0);
  }, []);
  useLayoutEffect(() => {
    content.current?.replaceChildren(takeClean(html, isTyped));
  }, [html, isTyped]);

  const open = (event: MouseEvent<HTMLDivElement>) => {
    const target = event.target as Element;
    if (target.closest(LINKS)) {
      // Otherwise the tap would also choose the option in which the link stands.
      event.stopPropagation();
      return;
    }
    const pictures = [...event.currentTarget.querySelectorAll("img")];
    const index = pictures.indexOf(target as HTMLImageElement);
    if (!imgIsNeedPreview || index === -1) return;
    // Otherwise the page's own listener would open this picture alone.
    event.stopPropagation();
    const images = pictures.map(({ src }) => ({ url: src }));
    routeTo("bigImage", { fullScreenShow: true, images, index });
  };
  return (
    <View
      ref={onCallBackRef}
      style={[styles.frame, showCalculatedHeight ? webViewStyle : [styles.page, style], styles.top]}
      onLayout={({ nativeEvent }) => webCalculatedHeightCallBack?.(nativeEvent.layout.height)}
    >
      <style href="rich-text" precedence="default">
        {CSS}
      </style>
      {/* biome-ignore-start lint/a11y: who can't tap sees the pictures in the text as well */}
      <div
        ref={content}
        className="rich-text"
        style={richTextVariables({ htmlBackgroundColor }) as CSSProperties}
        onClick={open}
        onPointerOver={({ currentTarget }) => fitMaps(currentTarget)}
      />
      {/* biome-ignore-end lint/a11y: see above */}
    </View>
  );
}

/** Texts that will be shown next, cleaned while the learner still reads something else. */
let coming = new Map<string, DocumentFragment | null>();

function takeClean(html: string, isTyped = false): DocumentFragment | string {
  const cleaned = (!isTyped && coming.get(html)) || cleanHtml(html, isTyped);
  // Good for one time: its nodes move into the page.
  coming.delete(html);
  return cleaned ?? "";
}

/** Cleaning takes time, so texts are cleaned before they are shown. */
export const prepareHtml: typeof PhonePrepare = (fragments) => {
  const markedUp = fragments.filter((html) => html && plainText(html) === null);
  coming = new Map(markedUp.map((html) => [html, cleanHtml(html)]));
};

const styles = StyleSheet.create({
  // A table wider than the page, or a text higher than `maxHeight`, can be moved.
  frame: {
    overflow: "auto" as "scroll",
    // What the fragment places on the screen stays inside its box. On the fragment itself this would stop the moving.
    ...({ contain: "layout" } as object),
  },
  page: { flex: 1 },
  top: { marginTop: 0 },
});
