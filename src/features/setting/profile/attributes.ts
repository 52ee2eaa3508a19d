import type { PlainRecord } from "../../../core/beans";
import { dayText } from "../../../core/dates/format";
import { masked } from "../../../core/text/masked";
import { AttrBean } from "../../../school/common/UserInfoBean";
import {
  AttrValTypeEnum as Kind,
  optionNames,
  picturePaths,
  valueIn,
} from "../../../school/common/userAttributes";
import type { UserAttributeBean } from "../SettingApi";

/** How the learner's values of the school's own attributes are read, shown and sent. */

export const areaName = ({
  province_name,
  city_name,
  district_name,
}: Pick<AttrBean, "province_name" | "city_name" | "district_name">): string =>
  province_name + city_name + district_name;

/** The learner's value of an attribute, in the form of its kind; an empty one where there is none. */
export function readValue(
  { id, type, value: options }: UserAttributeBean,
  values: readonly AttrBean[],
): AttrBean {
  const stored = values.find(({ attr_id }) => attr_id === id) ?? new AttrBean();
  const attr_val = valueIn(stored, options);
  return Object.assign(new AttrBean(), stored, { attr_id: id, type, attr_val, attr_val_id: "" });
}

/** What a row shows of a value. */
export function valueText({ type, value: options }: UserAttributeBean, stored: AttrBean): string {
  const { attr_val } = stored;
  switch (type) {
    case Kind.SINGLECHOICE:
    case Kind.MULTIPLECHOICE:
      return optionNames(options, attr_val).filter(Boolean).join(",");
    case Kind.ADDRESS:
      return areaName(stored) + stored.address;
    case Kind.ID:
      return attr_val && masked(attr_val);
    case Kind.DATE:
      return dayText(attr_val);
    default:
      return attr_val;
  }
}

/** All values in the form in which the school takes them. The one that is being saved goes last. */
export function entriesWith(
  saved: AttrBean,
  stored: readonly AttrBean[],
  definitions: readonly UserAttributeBean[],
): PlainRecord[] {
  const definitionOf = ({ attr_id }: PlainRecord | AttrBean) =>
    definitions.find(({ id }) => id === attr_id);
  const others = stored
    .filter(({ attr_id }) => attr_id !== saved.attr_id)
    .map((value) => {
      const definition = definitionOf(value);
      return definition ? readValue(definition, stored) : value;
    })
    .filter(({ type }) => type !== Kind.ID);
  const entries = [
    ...others.map(entryOf),
    saved.type === Kind.ADDRESS ? { ...entryOf(saved), address: saved.address } : entryOf(saved),
  ];
  return entries.map((entry) => (definitionOf(entry) ? entry : { ...entry, attr_val_id: "" }));
}

function entryOf(value: AttrBean): PlainRecord {
  const { attr_id, type, attr_val, start_time, end_time } = value;
  switch (type) {
    case Kind.TIMESLOT:
      return { attr_id, start_time, end_time };
    case Kind.ADDRESS: {
      const { province_id, city_id, district_id } = value;
      return { attr_id, type, province_id, city_id, district_id };
    }
    case Kind.SINGLEGRAPH:
      return { attr_id, attr_val_id: picturePaths(attr_val)[0] ?? "" };
    case Kind.MULTIGRAPH:
      return { attr_id, attr_val_id: picturePaths(attr_val) };
    default:
      return { attr_id, attr_val_id: attr_val };
  }
}
