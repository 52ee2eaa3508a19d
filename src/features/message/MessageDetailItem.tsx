/*
 * Draws one notice as a time and a card, with up to two things to press. The card itself leads to
 * the target that `pushTarget` finds for the notice's template, and a link inside leads to
 * whatever `openMessageLink` makes of the link's type. The two are independent: a notice may have
 * either, both or neither.
 */
import { StyleSheet, View } from "react-native";
import { formatTimeByType } from "../../core/dates/format";
import { openLink } from "../../core/host/openLink";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { MainRouterHelper } from "../../school/navigation/MainRouterHelper";
import { pushTarget } from "../../school/navigation/pushTargets";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { MessageLinkTypeEnum as LinkType, type MessageBean } from "./MessageApi";

/** A notice. A press opens the same page as its push message; its link may open another one. */
export function MessageDetailItem({ message }: { message: MessageBean }) {
  const { content, created_at, message_link_title, template_id, course_id, teacher_id } = message;
  // A template without a target yields the empty array, so `route` and `params` are both undefined
  // and the card can't be pressed.
  const [route, params] =
    pushTarget({ template_type: template_id, id: course_id, teacher_id }) ?? [];
  // A target that is merely the message list doesn't count: such a card gets neither the press
  // area nor the arrow.
  const isOpenable = route !== undefined && route !== "messageList";
  // The press area fills the card and comes first, so the text and the arrow lie over it. They let
  // touches through: "none" takes a view and its children out of the touch handling, while
  // "box-none" takes out only the container and leaves the link pressable. Without these settings,
  // a press on the text would not reach the area below. The link is drawn only when it has a
  // title.
  return (
    <View style={styles.message}>
      <Text style={styles.time}>{formatTimeByType(created_at)}</Text>
      <View style={styles.card}>
        {isOpenable ? (
          <Touchable
            style={StyleSheet.absoluteFill}
            label={`查看 ${content}`}
            onPress={() => MainRouterHelper.pushMessageRouter(route, params, "push")}
          />
        ) : null}
        {/* A press beside the link goes to the card. */}
        <View style={styles.about} pointerEvents="box-none">
          <View pointerEvents="none">
            <Text style={styles.content}>{content}</Text>
          </View>
          {message_link_title ? (
            <Touchable style={styles.link} onPress={() => openMessageLink(message)}>
              <Image picture="module_message_ic_link" style={styles.linkIcon} />
              <Text style={styles.linkTitle}>{message_link_title}</Text>
            </Touchable>
          ) : null}
        </View>
        {isOpenable ? (
          <View pointerEvents="none">
            <Image picture="module_common_ic_arrow_right" style={styles.arrow} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The content is an id for the first three types, an address for CUSTOM, and unused for LIBRARY.
 * Type 2 with the content "15" opens `goodsDetail` with the id "15". The types are distinct
 * numbers, so at most one line acts, and the default type 0 does nothing.
 */
function openMessageLink({ message_link_type, message_link_content }: MessageBean): void {
  const id = message_link_content;
  if (message_link_type === LinkType.COURSE_DETAIL) routeTo("courseDetail", { id });
  if (message_link_type === LinkType.GOODS_DETAIL) routeTo("goodsDetail", { id });
  if (message_link_type === LinkType.NEWS_DETAIL) routeTo("newsDetail", { id });
  if (message_link_type === LinkType.CUSTOM) openLink(message_link_content);
  if (message_link_type === LinkType.LIBRARY) routeTo("library");
}

/**
 * The link's padding of 8 above and below enlarges the area to press. Its margin of -6 takes most
 * of that back at the bottom, so the card grows by only 2 there.
 */
const styles = ScaledStyleSheet.create({
  message: { marginTop: 15 },
  time: {
    marginBottom: 10,
    fontSize: 12,
    lineHeight: 17,
    textAlign: "center",
    color: globalColors.quietColor,
  },
  card: {
    ...globalStyles.rowItemCenter,
    paddingHorizontal: 15,
    paddingVertical: 14,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  about: { flex: 1, alignItems: "flex-start" },
  content: globalStyles.contentLine,
  link: { ...globalStyles.rowItemCenter, gap: 5, marginBottom: -6, paddingVertical: 8 },
  linkIcon: { width: 10, height: 10 },
  linkTitle: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 17,
    color: globalColors.mainTextColor,
  },
  arrow: { width: 7, height: 12, marginLeft: 12 },
});
