import { image, type PictureKey } from "../../../core/pictures/images";
import { itn } from "../../../core/text/dictionary";
import type { QuestionGroupBean } from "../../../school/practise/practiseBeans";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { TreeCard } from "../../../ui/tree/TreeCard";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";

interface Props {
  groups: readonly QuestionGroupBean[];
  onEnter: (group: QuestionGroupBean) => void;
  emptyImage: PictureKey;
  emptyText: string;
}

/** The learner's own questions in groups, each with their number. */
export const QuestionGroups = ({ groups, onEnter, emptyImage, emptyText }: Props) =>
  groups.length === 0 ? (
    <EmptyStateView emptyImage={image(emptyImage)} emptyText={emptyText} />
  ) : (
    <TreeCard>
      {groups.map((group, index) => (
        <TreeCollapse
          key={group.id}
          datas={group}
          index={index}
          totalNum={groups.length}
          childKey="child"
          getNumberText={({ ques_num }) => `${ques_num}${itn("tao")}`}
          onEnter={onEnter}
        />
      ))}
    </TreeCard>
  );
