/*
 * Shows a web address in a titled page and, for courseware, lets the learner download or preview
 * the file. The route's parameters are read once and handed to the buttons, while the web page
 * reports its navigation into the state that decides what going back means. Whether a file is
 * there is asked of the host each time and not stored here, so the buttons can differ until the
 * next drawing.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { showToast } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { isIOS } from "../../core/platform/platform";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SVLDownloadHelper } from "../../school/play/SVLDownloadHelper";
import { WebPage, type WebPageHandle } from "../../ui/html/WebPage";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { leavePage } from "../../ui/page/HeaderView";
import { SloganView } from "../../ui/page/SloganView";
import { TitledPage } from "../../ui/page/TitledPage";
import { useBackKey } from "../../ui/page/useBackKey";
import { signInCookies } from "./signInCookies";
import { isEbookReader, type WebPageParams, webPageParams } from "./webPageParams";

/** A web address inside the app. For courseware it also offers the download. */
export default observer(function WebViewScreen(props: ScreenProps<"web">) {
  // Read only at the first drawing: later changes of the route's parameters don't reach this
  // screen.
  const [params] = useState(() => webPageParams(props));
  const page = useRef<WebPageHandle>(null);
  // The whole state: each change of the page draws the screen anew, which then sees whether the file is downloaded.
  const [{ canGoBack }, setPageState] = useState({ canGoBack: false });
  // The preview belongs to iOS; elsewhere `needMenu` has no effect here.
  const hasMenu = isIOS() && params.needMenu;

  useEffect(() => {
    // Runs once, when the screen opens. The preview needs the file on the device, so it is fetched
    // without a press unless the host has it already.
    if (hasMenu && !isDownloaded(params)) download(params);
  }, []);

  // The title bar's arrow and the back key share this function. With `canGoBack` true the page
  // goes one step back in its own history; otherwise the screen is left, and `leavePage` gets the
  // parameters because `jumpToHome` matters there.
  const goBack = () => {
    if (canGoBack) page.current?.goBack();
    else leavePage(params);
  };
  useBackKey(goBack);

  return (
    <TitledPage
      title={params.title}
      onBack={goBack}
      rightView={hasMenu ? <PreviewButton params={params} /> : null}
    >
      <WebPage
        ref={page}
        source={{ uri: params.uri }}
        injectedJavaScriptBeforeContentLoaded={signInCookies()}
        onNavigationStateChange={setPageState}
      />
      {isEbookReader(params.uri) ? null : <SloganView needShowSchool />}
      {params.needDownload ? <DownloadButton params={params} /> : null}
    </TitledPage>
  );
});

/**
 * The host answers at once, without a promise, so this can be called while drawing. A file is
 * known by its address together with its `datum_id`.
 */
const isDownloaded = ({ uri, datum_id }: WebPageParams) =>
  NativeAction.isValidateCompleteItemWithFileUrl(uri, datum_id);

/**
 * The route's `id` goes out as the course, and the period is 0 for each file opened from here.
 */
const download = (file: WebPageParams) =>
  SVLDownloadHelper.downloadFile({
    fileUrl: file.uri,
    fileName: file.title,
    datum_id: file.datum_id,
    className: file.className,
    courseId: file.id,
    periodId: 0,
    wareType: file.warkType,
    fileType: file.fileType,
    secFileName: file.secFileName,
  });

/** Opens the document in a viewer that can print and share it, once the host has fetched it. */
function PreviewButton({ params }: { params: WebPageParams }) {
  // Asks at the press and not while drawing, so a download that ended in the meantime counts.
  const preview = async () => {
    if (!isDownloaded(params)) {
      showToast("课件下载中...");
      return;
    }
    try {
      // The `await` has to stand inside the `try`; without it a rejected promise would pass the
      // `catch` by and the learner would see no message.
      await NativeAction.openDocumentPreview(params.uri, params.title);
    } catch (error) {
      showToast(error instanceof Error ? error.message : String(error));
    }
  };
  return (
    <Touchable onPress={preview} label="预览">
      <Image picture="module_common_ic_share_init" style={styles.share} />
    </Touchable>
  );
}

function DownloadButton({ params }: { params: WebPageParams }) {
  // One answer sets both colour and text, so the two can't contradict each other within a drawing.
  const isDone = isDownloaded(params);
  return (
    <Touchable
      style={[styles.download, isDone && styles.downloaded]}
      onPress={() => download(params)}
    >
      <Text style={styles.label}>{isDone ? "课件已下载" : "下载课件"}</Text>
    </Touchable>
  );
}

/**
 * The download button floats over the page, 80 above the bottom. Its radius of 22 is half its
 * height of 44, which makes the ends round.
 */
const styles = ScaledStyleSheet.create({
  share: { width: 25, height: 25 },
  download: {
    ...globalStyles.center,
    position: "absolute",
    bottom: 80,
    alignSelf: "center",
    width: 180,
    height: 44,
    borderRadius: 22,
    backgroundColor: globalColors.mainColor,
  },
  downloaded: { backgroundColor: globalColors.supportColor },
  label: { fontSize: 15, color: "#fff" },
});
