/*
 * Shows the learner's feedback as a list that reloads when another one has been sent, with a
 * button that leads to the form. The wanted entry is looked for in the first load that succeeds,
 * and the scroll waits until the list can have drawn its rows.
 */
import { useRef } from "react";
import { readId } from "../../../core/beans";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { SettingApi } from "../SettingApi";
import { FeedbackItem } from "./FeedbackItem";
import { MyFeedbackRefresh } from "./MyFeedbackRefresh";

/** The learner's feedback with the school's answers. Opened from a message, it scrolls to the entry in question. */
export default function MyFeedbackScreen(props: ScreenProps<"myFeedback">) {
  const list = useRef<RefreshListHandle>(null);
  // A ref, because forgetting the id later must not cause a render.
  const wanted = useRef(globalRouter.getParams(props).id);
  const load = async (page: number) => {
    const feedbacks = await SettingApi.getMyFeedback(page);
    // `readId` brings the parameter into the form of the ids in the list. An id that isn't there
    // gives -1.
    const index = feedbacks.list.findLastIndex(({ id }) => id === readId(wanted.current));
    // Forgotten after one successful load, so a later refresh doesn't pull the learner back to the
    // entry. If the request fails, this line isn't reached and the next try still scrolls.
    wanted.current = undefined;
    // Index 0 is at the top anyway, and -1 means not found. The delay is needed because the list
    // gets these rows only after this function has returned. By then the page may be closed, hence
    // the `?.`.
    if (index > 0) setTimeout(() => list.current?._scrollToIndex(index), 500);
    return feedbacks;
  };
  return (
    <TitledPage isBottomSafe>
      <RefreshListView
        ref={list}
        isColumn
        enableLoadMore={false}
        placeHolderProps={{ emptyText: "暂无反馈" }}
        onFetch={load}
        refreshKeys={MyFeedbackRefresh}
        renderItem={({ item }) => <FeedbackItem feedback={item} />}
        contentContainerStyle={styles.list}
      />
      <FooterButton title={itn("feedback")} onSubmit={() => routeTo("feedback")} />
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 16 },
});
