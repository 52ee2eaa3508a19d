/*
 * Fits an offer into the shared rows of courses and goods: the converted offer fills the row, and
 * the offer itself goes to the part with group size and price.
 */
import type { GroupOfferBean } from "../../../school/group/groupBeans";
import CourseItemView from "../../../ui/cards/CourseItemView";
import GoodsItem from "../../../ui/cards/GoodsItem";
import { toBookData, toCourseData } from "./GroupDataAdapter";
import { GroupJoinAndPrice } from "./GroupJoinAndPrice";

interface Props {
  data: GroupOfferBean;
}

export const GroupCourseItem = ({ data }: Props) => (
  <CourseItemView data={toCourseData(data)} contentView={<GroupJoinAndPrice data={data} />} />
);

export const GroupBookItem = ({ data }: Props) => (
  <GoodsItem
    data={toBookData(data)}
    contentView={<GroupJoinAndPrice data={data} isEntityPrice />}
  />
);
