import { find, get, insert, int, isRecord, jsonList, post, text } from "../router.ts";
import { checkSmsCode } from "./login.ts";

const MOBILE = 1;

export const pageRoutes = [
  get("api/app/customPage/:id", ({ data, params }) => find(data.customPages, params.id, "页面")),

  get("api/app/linkAttr/getLandPageDetail/:id", ({ data, params }) => {
    const { visits: _, ...page } = find(data.landingPages, params.id, "页面");
    return page;
  }),

  post("api/app/linkAttr/setTotal/:id/:channel", ({ data, params }) => {
    const { visits } = find(data.landingPages, params.id, "页面");
    const channel = params.channel ?? "";
    visits[channel] = (visits[channel] ?? 0) + 1;
  }),

  post("api/app/linkAttr/add", (call) => {
    const { data, body, now } = call;
    const page = find(data.landingPages, body.land_page_id, "页面");
    const content = jsonList(body.content).filter(isRecord);
    for (const field of content) {
      if (int(field.type) !== MOBILE) continue;
      checkSmsCode(call, text(field.content), "landPageChannelLink", field.code);
    }
    insert(data.leads, {
      land_page_id: page.id,
      channel_id: text(body.channel_id),
      content,
      created_at: now,
    });
  }),
];
