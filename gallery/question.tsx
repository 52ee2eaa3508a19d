/*
 * Shows practice questions and their teaching videos with made-up records. Plain records pass
 * through readQuestion once, when the module loads, and the resulting questions are shared by the
 * answering page and the analysis page. The two pages differ only in the isAnalysis flag that All
 * hands on to SingleQuestion. The video pages start from one course record and change a single
 * field to reach another state.
 */
import { ScrollView } from "react-native";
import { PracticeType, QuestionType } from "../src/school/practise/practiseVocabulary";
import { readQuestion } from "../src/school/practise/questionBeans";
import { PractiseVideoVipView } from "../src/ui/question/analysis/PractiseVideoVipView";
import { SingleQuestion } from "../src/ui/question/QuestionContent";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const options = ["会计主体", "持续经营", "会计分期", "货币计量"].map((content, index) => ({
  id: index + 1,
  content,
}));

const common = {
  ques_analysis: "<p>确定“为谁记账”，划清了核算的空间范围。</p>",
  points: [{ point_name: "会计基础/会计假设" }],
  facility_value: 2,
  accuracy: "76%",
};

/**
 * The single choice is answered wrongly (2 against 1), the multiple choice holds the right ids in
 * another order ("3,1" against 1 and 3), and the third has "还" where "贷" or "贷方" is accepted. Each
 * record is spread after common, so it may override a shared field, while ques_stem comes last and
 * wins over both.
 */
const questions = [
  { ques_type: 1, ques_option: options, right_answer: [{ id: 1 }], user_answer: "2" },
  { ques_type: 3, ques_option: options, right_answer: [{ id: 1 }, { id: 3 }], user_answer: "3,1" },
  { ques_type: 7, right_answer: ["借", ["贷", "贷方"]], user_answer: "借@@还" },
  {
    ques_type: 5,
    right_answer: "<p>借：生产成本<br>　贷：原材料</p>",
    user_answer: JSON.stringify({ content: "借生产成本，贷原材料", images: [] }),
  },
].map((record) =>
  readQuestion({
    ...common,
    ...record,
    ques_stem: "小林想把店里的账和家里的开销分开，首先要明确（　）。",
  }),
);

/**
 * ques_type serves as the React key, so a second record of the same type would need another key.
 */
const All = ({ isAnalysis }: { isAnalysis: boolean }) => (
  <ScrollView>
    {questions.map((question) => (
      <Sample key={question.ques_type} title={QuestionType[question.ques_type] ?? ""}>
        <SingleQuestion question={question} options={{ type: PracticeType.CLOCK, isAnalysis }} />
      </Sample>
    ))}
  </ScrollView>
);

/**
 * The first entry may be undefined as far as the types know, which is why Videos falls back to
 * null.
 */
const [video] = readQuestion({
  small_course: [{ id: 502, title: "借和贷，一张图看懂", is_vip: 1, vip_price: 1990 }],
}).small_course;

const Videos = () =>
  video ? (
    <ScrollView>
      <Sample title="可以播放">
        <PractiseVideoVipView smallCourse={{ ...video, is_play: 1 }} />
      </Sample>
      <Sample title="会员专享，还能免费看两次">
        <PractiseVideoVipView smallCourse={{ ...video, surplus_count: 2 }} />
      </Sample>
      <Sample title="会员专享，购买">
        <PractiseVideoVipView smallCourse={video} />
      </Sample>
    </ScrollView>
  ) : null;

export default {
  作答: () => <All isAnalysis={false} />,
  解析: () => <All isAnalysis />,
  解析视频: Videos,
} satisfies Family;
