import type { PaperPackage } from "../data/papers.ts";
import { PRIVILEGE, saleState } from "../practice/packages.ts";
import { type Call, find, get, intList, paged, post, signedIn } from "../router.ts";

const practised = ({ data }: Call, item: PaperPackage) =>
  item.paper_ids.reduce((sum, id) => sum + (data.papers[id]?.practice_num ?? 0), 0);

function card(call: Call, item: PaperPackage) {
  const { paper_ids, is_closed: _, attr_val_id: __, ...fields } = item;
  const type = saleState(call, item);
  return {
    ...fields,
    sale_setting: 1,
    exams_count: paper_ids.length,
    practiceNum: practised(call, item),
    show: {
      type,
      price: item.vip_price || item.price,
      original_price: item.price,
      need_order: type === 4 || type === 7 ? 0 : 1,
    },
  };
}

export const paperRoutes = [
  get("api/app/practice/package", (call) => {
    const wanted = intList(call.query.attr_val_id);
    const packages = Object.values(call.data.paperPackages).filter(
      ({ attr_val_id }) => wanted.length === 0 || wanted.includes(attr_val_id),
    );
    return paged(
      packages.map((item) => card(call, item)),
      call.query,
    );
  }),

  get("api/app/practice/package/:id", (call) => {
    const item = find(call.data.paperPackages, call.params.id, "套卷");
    const exam = item.paper_ids.flatMap((id, index) => {
      const paper = call.data.papers[id];
      if (!paper) return [];
      const pivot = { exam_id: id, package_practise_id: item.id, sort: index + 1 };
      return [{ id, name: paper.name, practiceNum: paper.practice_num, pivot }];
    });
    return { ...card(call, item), exam };
  }),

  get("api/app/practice/discount/:id", (call) => {
    const item = find(call.data.paperPackages, call.params.id, "套卷");
    return Object.values(call.data.vipLevels).map(({ id, name, attr_data }) => {
      const mode = attr_data[PRIVILEGE]?.switch;
      const vip_price = mode === 1 ? 0 : (mode === 2 && item.vip_price) || item.price;
      return { vip_id: id, name, vip_price };
    });
  }),

  post("api/app/practice/exam", (call) => {
    signedIn(call);
    const { id, name, introduce, limit_time, sections, practice_num } = find(
      call.data.papers,
      call.body.exam_id,
      "试卷",
    );
    const section = sections.map((part, index) => ({
      name: part.name,
      introduce: `共 ${part.question_ids.length} 题，每题 ${part.score} 分。${part.introduce}`,
      ques_num: part.question_ids.length,
      score: part.question_ids.length * part.score,
      sort: index + 1,
      time: 0,
    }));
    const sum = (field: "ques_num" | "score") =>
      section.reduce((total, part) => total + part[field], 0);
    return {
      id,
      name,
      introduce,
      limit_time,
      score: String(sum("score")),
      ques_num: sum("ques_num"),
      practiceNum: practice_num,
      section,
      sectionSum: section.length,
      type: 1,
    };
  }),
];
