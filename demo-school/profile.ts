/*
 * Writes profile changes straight onto the learner record and builds the form that shows the same
 * values again. saveProfile handles the fixed fields and passes each attribute entry to
 * saveAttribute, and both let area turn region ids into ids with names. attributeForm pairs each
 * attribute definition with the learner's stored value, if there is one.
 */
import { emptyAttribute, type Learner } from "./data/account.ts";
import type { Data } from "./data/index.ts";
import { int, isRecord, jsonList, refuse, text } from "./router.ts";

/** What the app sends of a profile: any of its fields, and attributes as the JSON text of a list. */
export function saveProfile(data: Data, learner: Learner, body: Record<string, unknown>) {
  // Presence is tested with `in`, so a field that was not sent keeps its value, while a blank
  // avatar or nickname is refused.
  if ("avatar" in body) learner.avatar = text(body.avatar) || refuse("请选择头像");
  if ("nickname" in body) learner.nickname = text(body.nickname) || refuse("昵称不能为空");
  if ("sex" in body) learner.sex = int(body.sex);
  if ("birthday" in body) learner.birthday = text(body.birthday);
  // province_id alone decides, and all six area fields are then rewritten: without a city_id the
  // city becomes 0 with an empty name.
  if ("province_id" in body) Object.assign(learner, area(data, body));
  for (const entry of jsonList(body.user_attr ?? body.attr)) {
    if (isRecord(entry)) saveAttribute(data, learner, entry);
  }
}

/** Entries are merged: an address that was not edited comes without its detail. */
function saveAttribute(data: Data, learner: Learner, entry: Record<string, unknown>) {
  // An entry for an unknown attribute is passed over without a refusal.
  const definition = data.learnerAttributes[int(entry.attr_id)];
  if (!definition) return;
  const stored = learner.attr.find((attribute) => attribute.attr_id === definition.id);
  const attribute = stored ?? emptyAttribute(definition.id, definition.type);
  // The list holds the same object that is filled below, so the later assignments reach the
  // learner.
  if (!stored) learner.attr.push(attribute);
  // The keys of the entry choose between period, area and value; the type in the definition is not
  // consulted.
  if ("start_time" in entry) {
    attribute.start_time = int(entry.start_time);
    attribute.end_time = int(entry.end_time);
  } else if ("province_id" in entry) {
    Object.assign(attribute, area(data, entry));
    if ("address" in entry) attribute.address = text(entry.address);
  } else {
    const value = entry.attr_val_id ?? entry.attr_val;
    // A list is kept as its JSON text, so [3,5] is stored as "[3,5]".
    attribute.attr_val = Array.isArray(value) ? JSON.stringify(value) : text(value);
    attribute.attr_val_id = attribute.attr_val;
  }
}

function area(data: Data, ids: Record<string, unknown>) {
  const name = (id: unknown) => data.areas[int(id)]?.area_name ?? "";
  return {
    province_id: int(ids.province_id),
    province_name: name(ids.province_id),
    city_id: int(ids.city_id),
    city_name: name(ids.city_id),
    district_id: int(ids.district_id),
    district_name: name(ids.district_id),
  };
}

/** The form that a learner fills in before the first use. */
export function attributeForm(data: Data, learner: Learner) {
  const fixed = (id: number, attr: string, is_required: number, user_value: unknown) => ({
    id,
    attr,
    is_required,
    sort: id,
    type: 1,
    user_value,
  });
  const { province_id, province_name, city_id, city_name, district_id, district_name } = learner;
  const city = { province_id, province_name, city_id, city_name, district_id, district_name };
  return {
    fixed_attr: {
      avatar: fixed(1, "头像", 2, learner.avatar),
      nickname: fixed(2, "昵称", 1, learner.nickname),
      sex: fixed(3, "性别", 2, learner.sex),
      birthday: fixed(4, "出生日期", 2, learner.birthday),
      local_city: fixed(5, "所在城市", 1, province_id ? city : ""),
    },
    attrs: Object.values(data.learnerAttributes).map((definition) => {
      const value = learner.attr.find((attribute) => attribute.attr_id === definition.id);
      return {
        ...definition,
        sort: definition.id,
        user_value: value ? { ...value, attr_val_id: value.attr_val } : "",
      };
    }),
  };
}
