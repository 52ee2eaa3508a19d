/*
 * Shows the tree with the learner's progress, and opens the questions of an entry once the count
 * check agrees. A total without ques_num falls back to question_amount: 3 answered of an amount of
 * 20 reads "3/20".
 */
import type { Id } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { routeTo } from "../../../core/router/RouterManager";
import { checkEmpty } from "../../../core/text/checkEmpty";
import type { PractiseBottomBean } from "../../../school/practise/practiseBeans";
import { checkUseCountKey } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";

interface Props {
  nodes: readonly PractiseBottomBean[];
  /** They are knowledge points, not stages. */
  isPoint?: boolean;
}

/** The stages or the knowledge points; each of them can be practised. */
export const PractiseBottom = ({ nodes, isPoint = false }: Props) => (
  <TreeCollapse
    nodes={nodes}
    getNumberText={({ answer_num, ques_num, question_amount }) =>
      `${answer_num}/${checkEmpty(ques_num) ? question_amount : ques_num}`
    }
    onEnter={({ id }) => enter(id, isPoint)}
  />
);

/**
 * The flag isPoint picks both the count that is checked and the page that is opened, so the two
 * choices must stay in step. If the check doesn't agree, the learner stays on this page.
 */
const enter = errand(async (here, id: Id, isPoint: boolean) => {
  const { POINT, SPECIAL } = checkUseCountKey;
  if (await PracticeHelper.checkCount(here, isPoint ? POINT : SPECIAL))
    here(() => routeTo(isPoint ? "practisePoint" : "practiseSpecial", { id }));
});
