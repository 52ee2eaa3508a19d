import { blue, green, grey, orange } from "./family/colours.ts";
import { line } from "./family/icons.ts";
import { stamp, verdict } from "./family/labels.ts";
import { drawn } from "./family/scenes.ts";

const fact = 16;

export default {
  // the state of a homework
  not_done: stamp("待提交", 40, orange),
  ready: stamp("待批改", 40, blue),
  done: stamp("已批改", 40, green),
  over_done: stamp("已过期", 40, grey),
  close: stamp("已撤回", 40, grey),

  // the report
  result_point: line("NotebookAndPen", fact, orange),
  result_time: line("Time", fact, orange),
  result_time_other: line("Schedule", fact, orange),
  result_time_rancle: line("ChartProportion", fact, orange),
  ic_homework_rectangle: drawn("homework/ic_homework_rectangle"),
  icon_ques_user_no_read: verdict("待批改", [52, 24], blue),
};
