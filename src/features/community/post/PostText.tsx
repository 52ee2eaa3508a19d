/*
 * Draws the words of a post in two parts that let touches through to what lies beneath.
 * `PostTitle` puts the marks and the board before the title. `PostText` shows the content, whole
 * on the detail page and cut after three lines elsewhere, and below it the group, which is left
 * out in the class's own community.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { isolate } from "../../../core/text/isolate";
import { Image } from "../../../ui/kit/Image";
import { TagText } from "../../../ui/kit/TagText";
import { Text } from "../../../ui/kit/Text";
import { RefreshKey } from "../communityVocabulary";
import type { PostProps } from "./post";

/**
 * One line height for the title, its tags and the content, so that the board's name sits on the
 * same line as the title.
 */
const LINE = 25;

/** The title behind its tags and its board. */
export function PostTitle({ post }: Pick<PostProps, "post">) {
  const { title, plate_name, is_top, is_fine } = post;
  // A post with neither title, board nor mark takes up no room at all.
  if (!title && !plate_name && !is_top && !is_fine) return null;
  // A tag that doesn't apply stands in the list as `false`. The divider needs something on both
  // sides: a board without a title gives the board's name alone, and a title without a board
  // starts without a line.
  return (
    <View pointerEvents="none">
      <TagText
        style={styles.title}
        lineHeight={LINE}
        tags={[
          is_top === 1 && (
            <Image
              key="top"
              picture="module_community_ic_top"
              style={[styles.mark, styles.top]}
              alt="置顶"
            />
          ),
          is_fine === 1 && (
            <Image
              key="fine"
              picture="module_community_ic_perfect"
              style={styles.mark}
              alt="精华"
            />
          ),
          plate_name !== "" && (
            <Text key="plate" style={styles.plate} numberOfLines={1}>
              {plate_name}
            </Text>
          ),
          plate_name !== "" && title !== "" && <View key="line" style={styles.divider} />,
        ]}
        text={title}
      />
    </View>
  );
}

/** The text of a post, in lists only its beginning, and its group. */
export const PostText = ({ post, refreshKey }: PostProps) => (
  <View pointerEvents="none">
    {post.content ? (
      <Text
        style={styles.content}
        numberOfLines={refreshKey === RefreshKey.POSTDETAILKEY ? undefined : 3}
      >
        {post.content}
      </Text>
    ) : null}
    {refreshKey === RefreshKey.CLASSESCOMMUNITY || !post.group_name ? null : (
      <View style={styles.group}>
        <Text style={styles.groupName} numberOfLines={1}>
          {`# ${isolate(post.group_name)}`}
        </Text>
      </View>
    )}
  </View>
);

/**
 * `top` widens its mark from 17 to 28 and keeps the height. The divider takes 1 + 2 × 9.5 = 20
 * between board and title.
 */
const styles = ScaledStyleSheet.create({
  title: { fontSize: 16, lineHeight: LINE, color: globalColors.titleColor },
  mark: { width: 17, height: 17, marginRight: 6 },
  top: { width: 28 },
  plate: {
    maxWidth: 240,
    fontSize: 16,
    lineHeight: LINE,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  divider: {
    width: 1,
    height: 15,
    marginHorizontal: 9.5,
    backgroundColor: globalColors.splitLineDark,
  },
  content: { marginTop: 4, fontSize: 16, lineHeight: LINE, color: globalColors.contentColor },
  group: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    marginTop: 8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: globalColors.mainColorLight1,
  },
  groupName: { fontSize: 12, lineHeight: 16, color: globalColors.mainTextColor },
});
