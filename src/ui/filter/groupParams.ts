import type { AttributeBean } from "../../school/common/commonBeans";
import type { FilterGroup, QueryParams } from "./filterTabs";

/** The choices in groups, -1 standing for none, as request parameters. */

type Selection = readonly number[];

const chosenIn = (groups: readonly FilterGroup[], selection: Selection) =>
  groups.flatMap(({ children, queryKey }, group) => {
    const option = children[selection[group] ?? -1];
    return option ? { id: option.id, queryKey } : [];
  });

/** All of them together, for a tab with one key. */
export const chosenIds = (groups: readonly FilterGroup[], selection: Selection): string =>
  chosenIn(groups, selection)
    .map(({ id }) => id)
    .join(",");

/** Each under its group's key. The last one of a key counts, but attributes are joined. */
export function groupParams(groups: readonly FilterGroup[], selection: Selection): QueryParams {
  const params: QueryParams = {};
  for (const { id, queryKey } of chosenIn(groups, selection)) {
    if (!queryKey) continue;
    const isJoined = queryKey === "attr_val_id" && queryKey in params;
    params[queryKey] = isJoined ? `${params[queryKey]},${id}` : id;
  }
  return params;
}

/** The attributes by which a school sorts something, as groups to choose from. */
export const attributeGroups = (attributes: readonly AttributeBean[]): FilterGroup[] =>
  attributes.map(({ attr, value }) => ({
    text: attr,
    children: value.map(({ id, name }) => ({ id, text: name })),
  }));
