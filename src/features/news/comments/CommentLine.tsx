/*
 * Draws one comment or reply: who wrote it, its text, and two small buttons to answer it or to
 * open the action sheet. The full form adds the avatar and the time and indents the text below the
 * name; the short form leaves these out. Both share the author line and the body. Text areas
 * ignore touches, so a press on them reaches what lies beneath, and only the buttons take presses
 * of their own.
 */
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { format } from "../../../core/dates/format";
import type { PictureKey } from "../../../core/pictures/images";
import { isNativePad } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { isolate } from "../../../core/text/isolate";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { ReplyBean } from "../NewsApi";
import { showCommentActionSheet, showCommentInput } from "./commentActions";

interface Props {
  articleId: Id;
  comment: ReplyBean;
}

/**
 * Read once when the module loads, since the style sheet below is built from it.
 */
const isLarge = isNativePad();
/**
 * Also sets the indent of the text: the avatar plus the gap of 4 gives 42 on a tablet and 28 on a
 * phone, so the text starts where the name does.
 */
const AVATAR = isLarge ? 38 : 24;
/** The size of the mark on a pinned comment. */
const MARK = 16;

/** Who says something about an article, when, and what. */
export const CommentLine = ({ articleId, comment }: Props) => (
  <View style={styles.comment} pointerEvents="box-none">
    <View style={styles.head} pointerEvents="none">
      <Avatar url={comment.user_info.avatar} size={AVATAR} />
      <Author comment={comment} />
      <Text style={styles.time}>{format(comment.created_at, "yyyy-MM-dd hh:mm:ss")}</Text>
    </View>
    <View style={styles.indented} pointerEvents="box-none">
      <CommentBody articleId={articleId} comment={comment} />
    </View>
  </View>
);

/** A reply within the comment that it belongs to. */
export const ReplyLine = ({ articleId, comment }: Props) => (
  <View pointerEvents="box-none">
    <View style={styles.head} pointerEvents="none">
      <Author comment={comment} markSize={MARK} />
    </View>
    <CommentBody articleId={articleId} comment={comment} />
  </View>
);

/**
 * Without `markSize` the mark is 20 on a tablet and 16 on a phone. Replies pass 16, so theirs
 * stays small on both.
 */
interface AuthorProps extends Pick<Props, "comment"> {
  markSize?: number;
}

/**
 * Reads "A：" for a comment and "A 回复 B：" when `respondee` is set. The name is cut to one line and
 * may shrink, so that the pin mark keeps its place. The mark's size comes from a prop, so it is
 * scaled here with `adapterSize` and not in the style sheet.
 */
const Author = ({ comment, markSize = isLarge ? 20 : MARK }: AuthorProps) => (
  <View style={styles.author}>
    <Text style={styles.name} numberOfLines={1}>
      {isolate(comment.user_info.nickname)}
      {comment.respondee ? ` 回复 ${isolate(comment.respondee)}` : ""}：
    </Text>
    {comment.is_top === 1 ? (
      <Image
        picture="module_news_ic_video_top"
        style={{ width: adapterSize(markSize), height: adapterSize(markSize) }}
        alt="置顶"
      />
    ) : null}
  </View>
);

/**
 * The buttons get the comment or reply itself, so an answer goes to exactly this line. No `onSent`
 * is passed: the lists refresh, and an open panel stays open.
 */
const CommentBody = ({ articleId, comment }: Props) => (
  <View style={styles.body} pointerEvents="box-none">
    <View style={globalStyles.flex} pointerEvents="none">
      <Text style={styles.content}>{comment.content}</Text>
    </View>
    <SmallButton
      label="回复"
      picture="module_news_ic_pad_video_comment"
      onPress={() => showCommentInput(articleId, comment)}
    />
    <SmallButton
      label="更多操作"
      picture="module_news_ic_pad_video_report"
      onPress={() => showCommentActionSheet(articleId, comment)}
    />
  </View>
);

/**
 * `label` is needed because the button shows a picture without words.
 */
interface ButtonProps {
  label: string;
  picture: PictureKey;
  onPress: () => void;
}

/**
 * The slop widens the touch area by another 6 above and below.
 */
const SmallButton = ({ label, picture, onPress }: ButtonProps) => (
  <Touchable style={styles.button} label={label} hitSlop={{ top: 6, bottom: 6 }} onPress={onPress}>
    <Image picture={picture} style={styles.icon} />
  </Touchable>
);

/**
 * With a padding of 8 and a margin of -6, a button takes 15 + 16 - 12 = 19 of height on a phone
 * and 18 + 16 - 12 = 22 on a tablet. That is one line of the content, so the buttons don't stretch
 * a one-line comment. Change these numbers together with `lineHeight`.
 */
const ICON = isLarge ? 18 : 15;

const styles = ScaledStyleSheet.create({
  comment: { gap: 4 },
  head: { ...globalStyles.rowItemCenter, gap: 4 },
  author: { ...globalStyles.rowItemCenter, flex: 1, gap: 4 },
  name: { flexShrink: 1, fontSize: isLarge ? 14 : 12, color: globalColors.quietColor },
  time: { fontSize: isLarge ? 12 : 10, color: globalColors.quietColor },
  indented: { marginLeft: AVATAR + 4 },
  body: { flexDirection: "row", alignItems: "flex-start" },
  content: {
    fontSize: isLarge ? 14 : 12,
    lineHeight: isLarge ? 22 : 19,
    color: globalColors.titleColor,
  },
  // Larger than its picture, so that a finger meets it.
  button: { marginVertical: -6, padding: 8 },
  icon: { width: ICON, height: ICON },
});
