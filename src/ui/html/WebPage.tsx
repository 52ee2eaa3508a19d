import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { WebView, type WebViewProps } from "react-native-webview";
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
}

/** A phone's web view as the app uses it; a page that fails to load offers to try again. */
export function WebPage({ ref, source, ...props }: Props) {
  const view = useRef<WebPageHandle>(null);
  useImperativeHandle(ref, () => view.current as WebPageHandle);
  if ("uri" in source && !isWebAddress(source.uri))
    return <EmptyStateView emptyText="无法打开该链接" />;
  return (
    <WebView<object>
      originWhitelist={["*"]}
      bounces={false}
      thirdPartyCookiesEnabled
      mixedContentMode="always"
      allowFileAccess
      androidLayerType="hardware"
      // Else a link that asks for a window of its own opens nothing on Android.
      setSupportMultipleWindows={false}
      renderLoading={() => <View />}
      renderError={() => <LoadError onPress={() => view.current?.reload()} />}
      {...props}
      source={source}
      ref={view}
    />
  );
}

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
