/*
 * Draws a field-like pill that isn't an input itself: a press opens the comment popup through
 * `showCommentInput`. Whatever is passed as children stands to the right of it, as the like button
 * does on the article page. The popup sends the text and reloads the lists.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { showCommentInput } from "./commentActions";

interface Props {
  articleId: Id;
  /**
   * Runs after a comment was sent and the refresh was started; `ReplyPanel` closes itself with it.
   */
  onSent?: () => void;
  /** Stands beside the field. */
  children?: ReactNode;
}

/** The way to write about an article. */
export const CommentBar = ({ articleId, onSent, children }: Props) => (
  <View style={[column, styles.bar]}>
    <Touchable style={styles.pill} onPress={() => showCommentInput(articleId, undefined, onSent)}>
      <Text style={styles.text}>快来立个FLAG吧</Text>
    </Touchable>
    {children}
  </View>
);

/**
 * The pill takes the width that the children leave; its radius of 20 is half its height of 40,
 * which rounds the ends fully.
 */
const styles = ScaledStyleSheet.create({
  bar: { ...globalStyles.rowItemCenter, gap: 15, height: 54, paddingHorizontal: 15 },
  pill: {
    flex: 1,
    justifyContent: "center",
    height: 40,
    paddingHorizontal: 15,
    borderRadius: 20,
    backgroundColor: globalColors.backgroundColor,
  },
  text: { fontSize: 14, color: globalColors.quietColor },
});
