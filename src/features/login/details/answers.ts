import type { PlainRecord } from "../../../core/beans";
import { AttrValTypeEnum, optionNames, picturePaths } from "../../../school/common/userAttributes";
import type { AttrsItemBean, CollectDataBean, UserValueBean } from "./collectBeans";

/** How the answer of each kind is read and sent. */

/** The names of the chosen options, or the answer itself when it names one that the school no longer has. */
export function chosenNames({ value: options, user_value }: AttrsItemBean): string {
  const answer = String(user_value.attr_val_id);
  const names = optionNames(options, answer);
  return names.includes(undefined) ? answer : names.join(",");
}

/** What is sent of an answer; nothing when there is none. */
export function entryOf({ id, type, user_value }: AttrsItemBean): PlainRecord | undefined {
  const { province_id, city_id, district_id, address, start_time, end_time } = user_value;
  switch (type) {
    case AttrValTypeEnum.ADDRESS:
      if (!province_id) return undefined;
      return { attr_id: id, province_id, city_id, district_id, address };
    case AttrValTypeEnum.TIMESLOT:
      return start_time && end_time ? { attr_id: id, start_time, end_time } : undefined;
    default: {
      const attr_val = sentValue(type, user_value);
      return attr_val === "" ? undefined : { attr_id: id, attr_val };
    }
  }
}

function sentValue(type: number, { attr_val_id }: UserValueBean): number | string {
  const paths = picturePaths(String(attr_val_id));
  if (type === AttrValTypeEnum.SINGLEGRAPH) return paths[0] ?? "";
  if (type !== AttrValTypeEnum.MULTIGRAPH) return attr_val_id;
  return paths.length > 0 ? JSON.stringify(paths) : "";
}

/** All answers: the `fixed` ones by their keys, and what is sent of the school's `own` by their ids. */
export const answersIn = ({ fixed_attr, attrs }: CollectDataBean) => ({
  fixed: Object.fromEntries(
    Object.entries(fixed_attr).map(([key, { user_value }]): [string, unknown] => [
      key,
      user_value ?? "",
    ]),
  ),
  own: Object.fromEntries(attrs.map((item) => [item.id, entryOf(item)])),
});

/** Something was chosen or typed that can't be sent without the rest. */
export const isHalf = (attribute: AttrsItemBean): boolean => {
  const { start_time, end_time, address } = attribute.user_value;
  return entryOf(attribute) === undefined && Boolean(start_time || end_time || address);
};

/** Whether the answer will do for a detail that the school insists on. */
export const isAnswered = (attribute: AttrsItemBean): boolean =>
  entryOf(attribute) !== undefined &&
  (attribute.type !== AttrValTypeEnum.ADDRESS || attribute.user_value.address !== "");
