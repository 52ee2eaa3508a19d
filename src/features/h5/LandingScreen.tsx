/*
 * Shows a landing page for one visit, that is, a page id and the channel the visitor came through.
 * Opening it reports the visit and loads the page, whose picture scrolls beneath a fixed button.
 * The button opens a form in a bottom sheet, and the form submits under the same visit. A separate
 * modal host on this screen takes the captcha that sending an SMS code may need.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { showBottomModal } from "../../core/dialogs/dialogs";
import { isIOS, isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { Button } from "../../ui/kit/Button";
import { ModalHost } from "../../ui/kit/ModalHost";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { LandingApi, type LandingPageBean } from "./LandingApi";
import { LandingFormSheet } from "./LandingFormSheet";
import { LandingFormStore, SmsPopupModalKey, type Visit } from "./LandingFormStore";
import { LandingPicture } from "./LandingPicture";

/** An advertisement of the school: a tall picture, and a button behind which visitors leave their number. */
export default observer(function LandingScreen(props: ScreenProps<"landing">) {
  // Read once, so counting, loading and submitting agree on the id and the channel even if the
  // parameters change later.
  const [visit] = useState(() => readVisit(props));
  const school = globalStore.configStore.configs.system_webConfig?.web_title ?? "";

  useEffect(() => {
    // A failed count is ignored, since the page works without it.
    LandingApi.addCount(visit.id, visit.channel).catch(() => {});
  }, []);
  // The configuration may arrive after the first render, so the title is set again when the name
  // changes.
  useEffect(() => globalRouter.setTitle(props, school), [school]);

  const { width: windowWidth, height } = useWindowDimensions();
  // The picture goes down to an iPhone's edge; only the button keeps clear of the line there.
  const line = useSafeAreaInsets().bottom;
  const space = isIOS() && { marginBottom: line };
  const isWide = isDesktop();
  // Off the desktop the shorter side counts: a phone on its side with a window of 844 by 390 gets
  // a column of 390, as it does upright.
  const width = isWide ? 750 : Math.min(windowWidth, height);

  // Each opening makes a new store, while the texts come from the draft named after the page's id.
  // `close` may refer to itself because it is called only after the modal was opened.
  const openForm = (page: LandingPageBean) => {
    const form = new LandingFormStore(page, visit);
    const close = showBottomModal(<LandingFormSheet form={form} close={() => close()} />, {
      style: { maxWidth: width },
    });
  };
  return (
    <TitledPage title={school}>
      <LoadedView load={() => LandingApi.getDetail(visit.id)}>
        {(page) => (
          <View style={[styles.column, { maxWidth: width }]}>
            <ScrollView>
              <LandingPicture url={page.background_image} />
            </ScrollView>
            <Button
              type="primary"
              style={[styles.button, isWide && styles.wideButton, space]}
              onPress={() => openForm(page)}
            >
              {page.btn_title}
            </Button>
          </View>
        )}
      </LoadedView>
      <ModalHost listenerKey={SmsPopupModalKey} />
    </TitledPage>
  );
});

/** Stands for the channel of a visitor who came without one. */
const NO_CHANNEL = "0";

/**
 * Both values become strings: an id of 7 turns into "7" and a missing one into "". An empty
 * channel is replaced like a missing one.
 */
function readVisit(screen: ScreenProps<"landing">): Visit {
  const { id = "", channel } = globalRouter.getParams(screen);
  return { id: String(id), channel: String(channel || NO_CHANNEL) };
}

/**
 * `isWeb` comes first so that the user agent is read only in a browser.
 */
const isDesktop = () =>
  isWeb() && !/iPhone|iPad|Android|Windows Phone/.test(globalThis.navigator.userAgent);

const styles = ScaledStyleSheet.create({
  column: {
    ...globalStyles.flex,
    width: "100%",
    alignSelf: "center",
    backgroundColor: "#fff",
    boxShadow: "0 0 24px rgba(0, 0, 0, 0.08)",
  },
  button: {
    position: "absolute",
    right: 17,
    bottom: 16,
    left: 17,
    height: 44,
    borderRadius: 22,
    // It floats over pictures of any colour.
    boxShadow: "0 6px 20px rgba(0, 0, 0, 0.25)",
  },
  wideButton: { right: 34, left: 34 },
});
