/*
 * Shows the posters of one share in a pager, above a panel of targets to share to. ShareStore is
 * made once from the route's parameters and loaded by LoadedView; the posters then appear and
 * register their views by place. A press on a target captures the view of the current page and
 * sends the picture by event, together with the target. Pager, dots and panel all go by the
 * store's page, so they agree on which poster is meant.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { View, type ViewInstance } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { staysAtSchool } from "../../school/config/waysOut";
import { Pager } from "../../ui/kit/Pager";
import { Touchable } from "../../ui/kit/Touchable";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { type PosterShot, ShareView } from "../../ui/share/ShareView";
import { SHARE_SHOT_IMGAE, type ShareTarget } from "../../ui/share/shareTargets";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { LoadedView } from "../../ui/states/LoadedView";
import { capturePng } from "./capturePng";
import { CloseButton, SharePosterItem } from "./SharePosterItem";
import { ShareStore } from "./ShareStore";

/** Posters of what is shared, to be sent as a picture. */
export default observer(function ShareScreen(props: ScreenProps<"share">) {
  const [store] = useState(() => new ShareStore(readParams(props)));
  // Filled by the ref callbacks below, by place. It is kept in a ref because a change of views
  // needs no new drawing.
  const posters = useRef<(ViewInstance | null)[]>([]).current;
  // Reading page here makes the observer draw again when it changes, so share gets the poster now
  // on show.
  const { shareImages, page } = store;
  const { bottom } = useSafeAreaInsets();

  /** The pictures taken of the posters, by place. New with each drawing of the page, which may change the posters. */
  const shots = new Map<number, string>();
  const share = async (item: ShareTarget) => {
    const poster = posters[page];
    // There is no view while the posters load, before a poster has its size, or when there are
    // none; the press then does nothing.
    if (!poster) return;
    // A failed capture counts as no picture: nothing is sent or kept, so the next press tries
    // again.
    const url = shots.get(page) ?? (await capturePng(poster).catch(() => undefined));
    if (!url) return;
    shots.set(page, url);
    sendEvent(SHARE_SHOT_IMGAE, { item, url } satisfies PosterShot);
  };

  return wrapWithBottomSafe(
    <>
      <View style={styles.stage}>
        <LoadedView load={store.load}>
          {() =>
            store.shareImages.length === 0 ? (
              <EmptyStateView />
            ) : (
              <Pager index={store.page} onRest={store.setPage} preload>
                {store.shareImages.map((poster, index) => (
                  <SharePosterItem
                    // biome-ignore lint/suspicious/noArrayIndexKey: a poster is known by its place
                    key={index}
                    ref={(view) => {
                      // React passes null when the view goes away, which keeps share from
                      // capturing a view that is gone.
                      posters[index] = view;
                    }}
                    data={poster}
                    codeUrl={store.base64Code}
                    isPunchClock={store.params.isPunchClock}
                  />
                ))}
              </Pager>
            )
          }
        </LoadedView>
        {shareImages.length === 0 ? <CloseButton /> : null}
        {shareImages.length > 1 ? <Dots store={store} /> : null}
      </View>
      <ShareView
        isPoster
        shareInfo={store.shownPoster}
        clickCallBack={share}
        shareStyle={[styles.panel, { paddingBottom: bottom }]}
      />
    </>,
    // The panel itself keeps clear of the line at the bottom of an iPhone.
    { isBottomSafe: false },
    true,
    styles.page,
  );
});

/** A dot for each poster. A press shows it. */
const Dots = observer(function Dots({ store }: { store: ShareStore }) {
  // Labels count from 1 but pages from 0: the dot of page 1 reads 第2张海报.
  return (
    <View style={styles.dots}>
      {store.shareImages.map((_, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a poster is known by its place
          key={index}
          style={styles.dot}
          hitSlop={{ top: 14, bottom: 14 }}
          onPress={() => store.setPage(index)}
          label={`第${index + 1}张海报`}
        >
          <View style={[styles.point, index === store.page && styles.shown]} />
        </Touchable>
      ))}
    </View>
  );
});

function readParams(screen: ScreenProps<"share">) {
  const params = globalRouter.getParams(screen);
  const { punchClock, shareUrl = "" } = params;
  // An address, which anybody can write, holds texts alone. The school's posters invite to the school.
  const isTrusted = typeof punchClock === "boolean" || staysAtSchool(shareUrl);
  // With String() both true and the text "true" choose the clock-in poster. For other shares an
  // empty shareUrl makes the store load nothing, and the page shows its empty state.
  return {
    isPunchClock: String(punchClock) === "true",
    shareId: String(params.id ?? ""),
    shareUrl: isTrusted ? shareUrl : "",
    abstract: params.abstract ?? "",
    shareTitle: params.shareTitle ?? "",
  };
}

/**
 * Before scaling, a dot is 6 + 2 × 5 = 16 high. At bottom -19 it lies 3 to 19 below the stage,
 * within the margin of 22, so a smaller margin would push the dots into the panel.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  stage: { flex: 1, marginHorizontal: 15, marginTop: 15, marginBottom: 22 },
  dots: { position: "absolute", bottom: -19, alignSelf: "center", flexDirection: "row" },
  dot: { padding: 5 },
  point: { width: 6, height: 6, borderRadius: 3, backgroundColor: globalColors.splitLineDark },
  shown: { backgroundColor: globalColors.mainColor },
  panel: { ...formColumn, minHeight: 120 },
});
