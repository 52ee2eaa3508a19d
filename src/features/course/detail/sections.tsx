import type { ComponentProps } from "react";
import { isIOS } from "../../../core/platform/platform";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommentType } from "../../../school/common/constants";
import { CommentList } from "../../../ui/comment/CommentList";
import RichText from "../../../ui/html/RichText";
import { TitleContainer } from "../../../ui/page/TitleContainer";

type Section = ComponentProps<typeof TitleContainer>;

/** The fonts that the school's editor writes; iOS is given the first of them alone. */
const FONTS =
  "&quot;Helvetica Neue&quot;, Helvetica, &quot;PingFang SC&quot;, &quot;Hiragino Sans GB&quot;, &quot;Microsoft YaHei&quot;, 微软雅黑, Arial, sans-serif";

export const CourseRichTextDetail = ({ html, ...section }: Section & { html: string }) => (
  <TitleContainer title="课程介绍" {...section}>
    <RichText
      nodes={isIOS() ? html.replace(FONTS, "&quot;Helvetica Neue&quot") : html}
      loadTimeOut
      htmlBackgroundColor="#fff"
    />
  </TitleContainer>
);

type Comments = Pick<ComponentProps<typeof CommentList>, "onFetch">;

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
