import { observer } from "mobx-react-lite";
import { type Ref, useEffect, useMemo, useRef, useState } from "react";
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import type { WebViewMessageEvent } from "react-native-webview";
import { listFrom, type PlainRecord } from "../../core/beans";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { getBaseH5Url } from "../../school/config/webAddress";
import { globalStore } from "../../school/globalStore";
import { followLink } from "./followLink";
import { pageSource, pageTemplate, readMessage } from "./pageTemplate";
import type { RichTextLook } from "./richTextStyle";
import { WebPage } from "./WebPage";

export interface CommonWebProps extends RichTextLook {
  /** A fragment of HTML. */
  html?: string;
  /** A whole page in place of it. */
  uri?: string;
  /** A learner has written it, so films and pages of other sites are left out. */
  isTyped?: boolean;
  /** Takes `webViewStyle` in place of `style`. */
  showCalculatedHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  webViewStyle?: StyleProp<ViewStyle>;
  /** A tap on a picture opens it large. */
  imgIsNeedPreview?: boolean;
  /** Drops the height to 0 until another fragment has been measured. */
  needClearView?: boolean;
  /**
   * Other things stand below it. On a phone they would be seen first, and be pushed away when the height is known, so a
   * window's height is kept until then.
   */
  hasMoreBelow?: boolean;
  webCalculatedHeightCallBack?: (height: number) => void;
  onCallBackRef?: Ref<ViewInstance>;
}

const strings = (value: unknown): string[] => (Array.isArray(value) ? value.map(String) : []);

/** A browser cleans HTML ahead of showing it. */
export const prepareHtml = (_fragments: readonly string[]): void => {};

/** HTML in a web view that is as high as its content. In a browser the HTML is part of the page: see the twin. */
export const CommonWebComponent = observer(function CommonWebComponent(props: CommonWebProps) {
  const { html = "", uri, htmlBackgroundColor, imgIsNeedPreview, isTyped } = props;
  const { hasMoreBelow, needClearView, showCalculatedHeight, webCalculatedHeightCallBack } = props;
  const [height, setHeight] = useState(10);
  const [isMeasured, setMeasured] = useState(false);
  const window = useWindowDimensions();
  /** An agreement's links lead on inside it. */
  const [followsLinks] = useState(() => globalRouter.getCurrentRoute()?.name === "agreement");
  /** Where the pictures and links stand that can be tapped: left, top, right and bottom. */
  const places = useRef<number[][]>([]);

  const base = getBaseH5Url();
  const h5Address = globalStore.configStore.configs.other_setting?.h5_address ?? "";
  const source = useMemo(() => {
    if (uri) return { uri };
    const look = { htmlBackgroundColor, isPreviewed: imgIsNeedPreview, followsLinks, isTyped };
    return pageSource(pageTemplate(html, { base, h5Address, ...look }));
  }, [uri, html, base, h5Address, htmlBackgroundColor, imgIsNeedPreview, followsLinks, isTyped]);

  useEffect(() => {
    if (needClearView) changeHeight(0);
  }, [html]);

  const changeHeight = (next: number) => {
    setHeight(next);
    webCalculatedHeightCallBack?.(next);
  };

  const openPicture = ({ imgArr, index }: PlainRecord) => {
    if (!imgIsNeedPreview) return;
    const images = strings(imgArr).map((url) => ({ url }));
    routeTo("bigImage", { fullScreenShow: true, images, index: Number(index) || 0 });
  };

  const onMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    const message = readMessage(nativeEvent.data);
    if (message?.type === "imgClick") openPicture(message);
    if (message?.type === "hrefClick") {
      const at = Number(message.index);
      followLink(strings(message.hrefArr)[at], strings(message.titleArr)[at]);
    }
    if (message?.type === "places") places.current = listFrom(message.places).filter(Array.isArray);
    if (message?.type === "setHeight" && Number(message.height) >= 0) {
      changeHeight(Number(message.height));
      setMeasured(true);
    }
  };

  /** React Native also gives touches in a web view to what is around it: a tap on a picture would choose its option. */
  const isOwnTouch = ({ nativeEvent: { locationX: x, locationY: y } }: GestureResponderEvent) =>
    places.current.some(
      ([left = 0, top = 0, right = 0, bottom = 0]) =>
        left <= x && x <= right && top <= y && y <= bottom,
    );

  const style = showCalculatedHeight ? props.webViewStyle : props.style;
  const { maxHeight } = StyleSheet.flatten(style) ?? {};
  const cappedHeight = typeof maxHeight === "number" ? Math.min(maxHeight, height) : height;
  return (
    <View
      ref={props.onCallBackRef}
      style={[
        styles.container,
        style,
        { height: cappedHeight, marginTop: 0 },
        hasMoreBelow && !isMeasured && { minHeight: window.height },
      ]}
      onStartShouldSetResponder={isOwnTouch}
    >
      <WebPage
        source={source}
        followsLinks={followsLinks}
        style={{ backgroundColor: htmlBackgroundColor || "transparent" }}
        onMessage={onMessage}
        // The players of film sites don't start without it.
        domStorageEnabled={!isTyped && /<iframe/i.test(html)}
        sharedCookiesEnabled={false}
        cacheMode="LOAD_CACHE_ELSE_NETWORK"
        allowsInlineMediaPlayback
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        // Android would enlarge these texts alone by the phone's font scale.
        textZoom={100}
        // Without it, what surrounds a shortened text on Android scrolls in its place.
        nestedScrollEnabled={cappedHeight < height}
      />
    </View>
  );
});

const styles = StyleSheet.create({ container: { flex: 1, justifyContent: "center" } });
