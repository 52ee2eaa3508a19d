/*
 * Loads comments page by page and shows the tags that come in the same answers. The list drives
 * the loading: its fetch puts the tags into state and hands back just the comments. The tags
 * therefore stay hidden until an answer has brought some, and can then be folded or opened without
 * a new request.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommentType } from "../../../school/common/constants";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import type { TeacherReviews } from "../../../school/teacher/teacherBeans";
import { CommentList } from "../../../ui/comment/CommentList";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/** What learners say of paid one-to-one lessons, below the tags that they give. */
export function StudentEvaluationView({ id }: { id: Id }) {
  const [tags, setTags] = useState<TeacherReviews["tag"]>([]);
  // One request feeds both parts. The tags are replaced, not added to, with the answer for
  // whichever page came last. If the request fails, setTags isn't reached and the earlier tags
  // stay.
  const load = async (page: number) => {
    const { tag, comment } = await TeacherApi.getCommentList(id, page);
    setTags(tag);
    return comment;
  };
  return (
    <View style={globalStyles.flex}>
      {tags.length > 0 ? <Tags tags={tags} /> : null}
      <CommentList type={CommentType.TEACHER} onFetch={load} isNeedSlogan={false} />
    </View>
  );
}

/**
 * Starts folded. Titles serve as keys, so they must differ within one teacher's tags.
 */
function Tags({ tags }: { tags: TeacherReviews["tag"] }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[column, styles.area]}>
      <View style={[styles.tags, !isOpen && styles.folded]}>
        {tags.map(({ title, count }) => (
          <Text key={title} style={styles.tag}>
            {title}({count})
          </Text>
        ))}
      </View>
      <Touchable
        style={styles.toggle}
        label={isOpen ? "收起标签" : "展开标签"}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <Image
          picture={isOpen ? "module_common_icon_up" : "module_common_icon_drop"}
          style={styles.arrow}
        />
      </Touchable>
    </View>
  );
}

/**
 * The folded height equals the height of a tag, so exactly one row shows. With a gap of 8, a
 * second row would start at 38, below the cut at 30, and overflow hides it. Change both heights
 * together, and the toggle's with them.
 */
const styles = ScaledStyleSheet.create({
  area: { flexDirection: "row", paddingTop: 12, paddingLeft: 15 },
  tags: { flex: 1, flexDirection: "row", flexWrap: "wrap", gap: 8, overflow: "hidden" },
  folded: { height: 30 },
  tag: {
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    lineHeight: 30,
    fontSize: 12,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
    overflow: "hidden",
  },
  toggle: { ...globalStyles.center, width: 44, height: 30 },
  arrow: { width: 12, height: 7 },
});
