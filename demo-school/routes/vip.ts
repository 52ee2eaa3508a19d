/*
 * Answers what membership a learner has, which levels exist, which courses a level includes and
 * how a kind of privilege applies. Memberships are found by learner id and point to a level
 * through vip_id.
 */
import { courseCard, existing, memberMode } from "../cards.ts";
import { find, get, signedIn } from "../router.ts";

const PRIVILEGES: Record<string, string> = {
  1: "vip_key_package_discount",
  2: "vip_key_video_course",
  3: "vip_key_exam_discount",
};

export const vipRoutes = [
  get("api/app/vip/user_info", (call) => {
    const membership = call.data.memberships[signedIn(call).id];
    // Without a membership the lookup uses 0, and if no level has that id the answer falls back to
    // zeros and empty strings.
    const level = call.data.vipLevels[membership?.vip_id ?? 0];
    return {
      vip_id: level?.id ?? 0,
      name: level?.name ?? "",
      end_at: membership?.end_at ?? 0,
      icon_url: level?.icon_url ?? "",
    };
  }),

  get("api/app/vip/all_vip_info", ({ data }) => Object.values(data.vipLevels)),

  get("api/app/vip/vip_info/:level", (call) => {
    const level = find(call.data.vipLevels, call.params.level, "会员");
    const courses = existing(call.data.courses, level.course_ids);
    // The list is a preview while total counts all: a level with five courses gives total 5 and
    // three cards.
    const list = courses.slice(0, 3).map((course) => courseCard(call, course));
    return { vipCourse: { total: courses.length, list } };
  }),

  get("api/app/vip/getVipType/:kind", (call) =>
    memberMode(call, PRIVILEGES[call.params.kind ?? ""] ?? ""),
  ),
];
