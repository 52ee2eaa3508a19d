/*
 * Shows groups of questions as a collapsible tree in a card, or a picture with a text when there
 * are none. Both overviews use it and differ in what entering a group does and in the empty state.
 */
import { image, type PictureKey } from "../../../core/pictures/images";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { QuestionGroupBean } from "../../../school/practise/practiseBeans";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";
import { TreeCard } from "../TreeCard";

/**
 * The caller supplies the empty state in every case, though it appears only for an empty `groups`.
 */
interface Props {
  /**
   * Groups may nest: the tree finds the inner ones under `child`. A group with a `ques_num` of 4
   * reads "4道".
   */
  groups: readonly QuestionGroupBean[];
  /**
   * Gets the whole group, from which both callers take the `id`. The result may be of whatever
   * type.
   */
  onEnter: (group: QuestionGroupBean) => unknown;
  emptyImage: PictureKey;
  emptyText: string;
}

/** The learner's own questions in groups, each with their number. */
export const QuestionGroups = ({ groups, onEnter, emptyImage, emptyText }: Props) =>
  groups.length === 0 ? (
    <EmptyStateView
      emptyImage={image(emptyImage)}
      emptyText={emptyText}
      emptyStyle={styles.empty}
      imageStyle={styles.picture}
      textStyle={styles.text}
    />
  ) : (
    <TreeCard>
      <TreeCollapse
        nodes={groups}
        childKey="child"
        getNumberText={({ ques_num }) => `${ques_num}道`}
        onEnter={onEnter}
      />
    </TreeCard>
  );

const styles = ScaledStyleSheet.create({
  empty: { paddingBottom: 48 },
  // Without the usual margin, which centres a picture whose subject stands beside its middle.
  picture: { height: 180, marginRight: 0, marginBottom: 34 },
  text: { top: 190, left: 0 },
});
