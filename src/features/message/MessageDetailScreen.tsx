import { useEffect } from "react";
import { View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { MessageApi, MessageClassify, MessageClassifyEnum } from "./MessageApi";
import { MessageDetailItem } from "./MessageDetailItem";
import { MessageOtherItem } from "./MessageOtherItem";

const ANSWERS: string[] = [MessageClassifyEnum.COURSE_COMMENT, MessageClassifyEnum.MESSAGE_COMMENT];

/** All messages of one kind: notices, or answers to what the learner has written. */
export default function MessageDetailScreen(props: ScreenProps<"messageDetail">) {
  const { classify = "" } = globalRouter.getParams(props);
  const isAnswers = ANSWERS.includes(classify);
  const title = (isAnswers && MessageClassify[classify]) || itn("messageNotice");
  useEffect(() => globalRouter.setTitle(props, title), []);
  const Item = isAnswers ? MessageOtherItem : MessageDetailItem;
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={title} />
      <RefreshListView
        isColumn
        isNeedSlogan={false}
        placeHolderProps={{ emptyText: "暂无消息" }}
        onFetch={(page) => MessageApi.getDetail(classify, page)}
        renderItem={({ item }) => <Item message={item} />}
        contentContainerStyle={styles.list}
      />
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  list: { paddingHorizontal: 15 },
});
