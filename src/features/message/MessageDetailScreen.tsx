/*
 * Lists the messages of the kind named in the route's parameters. That kind decides three things:
 * the title, the component that draws an item, and what `MessageApi.getDetail` asks for page by
 * page as the list requests it.
 */
import { useEffect } from "react";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { MessageApi, MessageClassify, MessageClassifyEnum } from "./MessageApi";
import { MessageDetailItem } from "./MessageDetailItem";
import { MessageOtherItem } from "./MessageOtherItem";

/**
 * Typed as plain strings so that `includes` accepts any `classify` from the route.
 */
const ANSWERS: string[] = [MessageClassifyEnum.COURSE_COMMENT, MessageClassifyEnum.MESSAGE_COMMENT];

/** All messages of one kind: notices, or answers to what the learner has written. */
export default function MessageDetailScreen(props: ScreenProps<"messageDetail">) {
  // Without the parameter the kind is "", which counts as notices and is sent to the school as it
  // is.
  const { classify = "" } = globalRouter.getParams(props);
  const isAnswers = ANSWERS.includes(classify);
  // Only answers are titled by their kind; "course" has a name in the table too, but gets the
  // general title.
  const title = (isAnswers && MessageClassify[classify]) || itn("messageNotice");
  // Runs once after mounting, with the title of the first render.
  useEffect(() => globalRouter.setTitle(props, title), []);
  const Item = isAnswers ? MessageOtherItem : MessageDetailItem;
  return (
    <TitledPage title={title}>
      <RefreshListView
        isColumn
        isNeedSlogan={false}
        placeHolderProps={{ emptyText: "暂无消息" }}
        onFetch={(page) => MessageApi.getDetail(classify, page)}
        renderItem={({ item }) => <Item message={item} />}
        contentContainerStyle={styles.list}
      />
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  list: { paddingHorizontal: 15 },
});
