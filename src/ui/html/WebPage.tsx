import { NavigationContext } from "@react-navigation/native";
import {
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { AppState, BackHandler, View } from "react-native";
import { WebView, type WebViewMessageEvent, type WebViewProps } from "react-native-webview";
import { readRecord } from "../../core/beans";
import { isAppLink } from "../../core/host/appLinks";
import { openAppLink } from "../../core/host/openLink";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { EmptyStateView } from "../states/EmptyStateView";
import { isWebAddress } from "./webAddress";

/** `goBack` and `reload`, among others. */
export type WebPageHandle = WebView<object>;

interface Props extends Omit<WebViewProps, "ref" | "source"> {
  ref?: Ref<WebPageHandle>;
  source: { uri: string } | { html: string; baseUrl?: string };
  /** Links lead on inside a text, which otherwise tells the app of them. */
  followsLinks?: boolean;
}

/** A phone's web view as the app uses it; a page that fails to load offers to try again. */
export function WebPage({ ref, source, followsLinks, ...props }: Props) {
  const view = useRef<WebPageHandle>(null);
  useImperativeHandle(ref, () => view.current as WebPageHandle);
  const { life, onDeath } = useLife();
  const followFullScreen = useFullScreen(view);
  const isText = "html" in source;
  useSilence(view, isText);
  if ("uri" in source && !isWebAddress(source.uri))
    return <EmptyStateView emptyText="无法打开该链接" />;
  return (
    <WebView<object>
      key={life}
      onRenderProcessGone={onDeath}
      onContentProcessDidTerminate={onDeath}
      originWhitelist={["*"]}
      bounces={false}
      thirdPartyCookiesEnabled
      mixedContentMode="always"
      allowFileAccess
      androidLayerType="hardware"
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isAppLink(url)) void openAppLink(url);
        // A foreign page in place of a text would seem to be the school's. Android tells of no other frames.
        const leadsAway = isText && !followsLinks && isTopFrame !== false && isWebAddress(url);
        return LOADS.test(url) && !leadsAway;
      }}
      // Without these, Android offers no full screen for films, and speaks of downloads in English.
      allowsFullscreenVideo
      downloadingMessage="正在下载"
      lackPermissionToDownloadMessage="没有存储权限，无法下载"
      // Otherwise a link that asks for a window of its own opens nothing on Android.
      setSupportMultipleWindows={false}
      renderLoading={() => <View />}
      renderError={() => <LoadError onPress={() => view.current?.reload()} />}
      {...props}
      injectedJavaScript={TELL_FULL_SCREEN}
      onMessage={(event) => {
        followFullScreen(event);
        props.onMessage?.(event);
      }}
      source={source}
      ref={view}
    />
  );
}

const TELL_FULL_SCREEN = `document.addEventListener("fullscreenchange", function () {
  var isFull = Boolean(document.fullscreenElement);
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: "fullscreen", isFull: isFull }));
}); true;`;

/** Films and sounds are silent while another page covers this one. */
function useSilence(page: RefObject<WebPageHandle | null>, isText: boolean): void {
  // A dialog's text stands outside of all pages.
  const navigation = useContext(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener("blur", () =>
        page.current?.injectJavaScript(isText ? PAUSE + END_FRAMES : PAUSE),
      ),
    [navigation, page, isText],
  );
}

const PAUSE = `document.querySelectorAll("video, audio").forEach(function (film) { film.pause(); }); true;`;

/** The films of other sites in a text can't be paused, but they can be loaded anew. */
const END_FRAMES = `document.querySelectorAll("iframe").forEach(function (film) {
  film.replaceWith(film.cloneNode());
}); true;`;

/** While a film fills the screen, Android's back key ends that, and doesn't leave the page. */
function useFullScreen(page: RefObject<WebPageHandle | null>) {
  const [isFull, setFull] = useState(false);
  useEffect(() => {
    if (!isFull) return undefined;
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      page.current?.injectJavaScript("document.exitFullscreen(); true;");
      // A page that has ended meanwhile doesn't report it, and would keep the back key for ever.
      setFull(false);
      return true;
    });
    return () => subscription.remove();
  }, [isFull, page]);
  return ({ nativeEvent }: WebViewMessageEvent) => {
    const message = readRecord(nativeEvent.data);
    if (message?.type === "fullscreen") setFull(message.isFull === true);
  };
}

/** A page that ends sooner (ms) in front of the learner has crashed by itself. Loaded anew it would crash again. */
const SHORT_LIFE = 5000;

/**
 * A phone short of memory ends web pages, mostly while the app is away, and leaves them white. This loads them anew
 * when the learner comes back.
 */
function useLife() {
  const [life, setLife] = useState(() => Date.now());
  const onDeath = () => {
    if (AppState.currentState !== "active") {
      const subscription = AppState.addEventListener("change", (state) => {
        if (state !== "active") return;
        subscription.remove();
        setLife(Date.now());
      });
    } else if (Date.now() - life > SHORT_LIFE) setLife(Date.now());
  };
  return { life, onDeath };
}

/** What a web view can show. A link to anything else would replace the page by an error. */
const LOADS = /^(https?|about|data|blob):/i;

const LoadError = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.error}>
    <Text style={globalStyles.normalText}>数据加载失败，请确认网络连接</Text>
    <Touchable style={styles.button} onPress={onPress}>
      <Text style={globalStyles.normalText}>重新加载</Text>
    </Touchable>
  </View>
);

const styles = ScaledStyleSheet.create({
  error: {
    ...globalStyles.center,
    position: "absolute",
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: "#fff",
  },
  button: {
    marginTop: 10,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: "#FF5D26",
    borderRadius: 10,
  },
});
