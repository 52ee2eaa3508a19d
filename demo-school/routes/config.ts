/*
 * Serves settings, contract texts and supervisions from the data tables without asking for a
 * sign-in.
 */
import { get, isRecord, post } from "../router.ts";

export const configRoutes = [
  get("api/app/config/:groups", ({ data, params, origin }) => {
    const groups: Record<string, unknown> = data.config;
    // Unknown names are dropped, not refused; hasOwn also keeps out inherited ones such as
    // "toString".
    const names = (params.groups ?? "").split(",").filter((name) => Object.hasOwn(groups, name));
    const answer = Object.fromEntries(names.map((name) => [name, groups[name]]));
    // The address is filled into a copy, so the stored setting stays empty and each request gets
    // its own origin.
    if (isRecord(answer.other_setting)) {
      answer.other_setting = {
        ...answer.other_setting,
        h5_address: answer.other_setting.h5_address || `${origin}/`,
      };
    }
    return answer;
  }),

  get("api/app/systemSet/available/:name", ({ data, params }) => {
    const available: Record<string, unknown> = data.available;
    return available[params.name ?? ""];
  }),

  get("api/contract/get", ({ data, query }) => {
    const contracts: Record<string, string> = data.contracts;
    const name = query.params ?? "";
    return { [name]: contracts[name] ?? "" };
  }),

  get("api/app/parentalSupervision", ({ data }) => Object.values(data.supervisions)),

  // The start record of phone builds; the request log keeps it.
  post("api/app/record", () => null),
];
