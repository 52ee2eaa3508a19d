import type { ComponentProps } from "react";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CommentList } from "../comment/CommentList";
import { editorHtml } from "../html/editorHtml";
import RichText from "../html/RichText";
import { Text } from "../kit/Text";
import { TitleContainer } from "../page/TitleContainer";

/** The sections that most detail pages have. */

type Section = ComponentProps<typeof TitleContainer>;

/** What the school has written about the thing. */
export const DescriptionSection = ({ html, ...section }: Section & { html: string }) => (
  <TitleContainer {...section}>
    {html ? (
      <RichText nodes={editorHtml(html)} htmlBackgroundColor="#fff" hasMoreBelow />
    ) : (
      <Text style={globalStyles.contentLine}>暂无内容</Text>
    )}
  </TitleContainer>
);

type Comments = Pick<ComponentProps<typeof CommentList>, "type" | "onFetch">;

/** What buyers say. It ends the page. */
export const CommentSection = ({ type, onFetch, ...section }: Section & Comments) => (
  <TitleContainer {...section} rootStyle={styles.last} contentStyle={styles.comments}>
    <CommentList type={type} onFetch={onFetch} emptyStyle={styles.top} />
  </TitleContainer>
);

const styles = ScaledStyleSheet.create({
  last: { paddingBottom: 0 },
  // The list has margins of its own.
  comments: { marginTop: 0, marginHorizontal: 0 },
  top: { justifyContent: "flex-start" },
});
