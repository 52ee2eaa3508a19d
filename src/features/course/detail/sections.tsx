/*
 * Two titled sections of the course page: the introduction as rich text, and the learners'
 * comments. Both hand the props of their container through, so the page can lay them out.
 */
import type { ComponentProps } from "react";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommentType } from "../../../school/common/constants";
import { CommentList } from "../../../ui/comment/CommentList";
import { editorHtml } from "../../../ui/html/editorHtml";
import RichText from "../../../ui/html/RichText";
import { TitleContainer } from "../../../ui/page/TitleContainer";

type Section = ComponentProps<typeof TitleContainer>;

/**
 * The title stands before the spread, so a caller's own title replaces it.
 */
export const CourseRichTextDetail = ({ html, ...section }: Section & { html: string }) => (
  <TitleContainer title="课程介绍" {...section}>
    <RichText nodes={editorHtml(html)} loadTimeOut htmlBackgroundColor="#fff" />
  </TitleContainer>
);

type Comments = Pick<ComponentProps<typeof CommentList>, "onFetch">;

/**
 * Here the styles follow the spread and win over those of the caller, while the title can still be
 * replaced. `onFetch` is taken out first and goes to the list, not to the container.
 */
export const CourseCommentView = ({ onFetch, ...section }: Section & Comments) => (
  <TitleContainer
    title="课程评价"
    {...section}
    rootStyle={styles.last}
    contentStyle={styles.comments}
  >
    <CommentList type={CommentType.COURSE} onFetch={onFetch} />
  </TitleContainer>
);

const styles = ScaledStyleSheet.create({
  last: { paddingBottom: 0 },
  // The list has margins of its own.
  comments: { marginTop: 0, marginHorizontal: 0 },
});
