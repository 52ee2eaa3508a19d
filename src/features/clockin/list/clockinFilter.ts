import { isIOS } from "../../../core/platform/platform";
import { itn } from "../../../core/text/dictionary";
import { choiceTab, type QueryParams, type SingleTab } from "../../../ui/filter/filterTabs";
import { ClockinTypeEnum } from "../clockinBeans";

/** What lists of challenges can be filtered by. */
export function clockinFilter({ withCancelled = false } = {}): SingleTab[] {
  const free = { id: ClockinTypeEnum.Free, title: itn("free") };
  const paid = { id: ClockinTypeEnum.Fee, title: "付费" };
  const states = ["未开始", "进行中", "已结束"];
  if (withCancelled) states.push("已取消");
  return [
    choiceTab("活动类型", "type", isIOS() ? [free] : [free, paid]),
    choiceTab(
      "活动状态",
      "status",
      states.map((title, index) => ({ id: index + 1, title })),
    ),
  ];
}

/** The school numbers the states from 0, which stands for all of them in the filter. */
export function clockinQuery({ status, ...chosen }: QueryParams): QueryParams {
  return { ...chosen, status: Number(status) > 0 ? Number(status) - 1 : "" };
}
