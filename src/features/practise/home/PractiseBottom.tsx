import type { Id } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { routeTo } from "../../../core/router/RouterManager";
import { checkEmpty } from "../../../core/text/checkEmpty";
import type { PractiseBottomBean } from "../../../school/practise/practiseBeans";
import { checkUseCountKey } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import { TreeCollapse } from "../../../ui/tree/TreeCollapse";

interface Props {
  data: PractiseBottomBean;
  /** Its place among the `totalNum` trees of the page. */
  index: number;
  totalNum: number;
  /** A knowledge point, not a stage. */
  isPoint?: boolean;
}

/** A stage or a knowledge point with those below it; each of them can be practised. */
export const PractiseBottom = ({ data, index, totalNum, isPoint = false }: Props) => (
  <TreeCollapse
    datas={data}
    index={index}
    totalNum={totalNum}
    getNumberText={({ answer_num, ques_num, question_amount }) =>
      `${answer_num}/${checkEmpty(ques_num) ? question_amount : ques_num}`
    }
    onEnter={({ id }) => enter(id, isPoint)}
  />
);

const enter = errand(async (here, id: Id, isPoint: boolean) => {
  const { POINT, SPECIAL } = checkUseCountKey;
  if (await PracticeHelper.checkCount(here, isPoint ? POINT : SPECIAL))
    here(() => routeTo(isPoint ? "practisePoint" : "practiseSpecial", { id }));
});
