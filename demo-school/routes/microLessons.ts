import { asFilm } from "../aliases.ts";
import { isMember, memberPrices, microLessonCard, VIDEO_PRIVILEGE } from "../cards.ts";
import { filmOn } from "../data/media.ts";
import type { MicroLesson } from "../data/microLessons.ts";
import { canWatch, freeViews, pathOf } from "../practice/bank.ts";
import { type Call, find, get, int, paged, refuse, signedIn } from "../router.ts";

const isUnder = (points: Call["data"]["microPoints"], id: number, above: number): boolean =>
  id === above || (id > 0 && isUnder(points, points[id]?.parent_id ?? 0, above));

/** The subject of courses that has the name of the lesson's outermost point. */
function subjectOf({ data }: Call, { point_ids: [id = 0] }: MicroLesson): number | undefined {
  const { microPoints, attributes } = data;
  const above = Object.values(microPoints).find(
    (point) => point.parent_id === 0 && isUnder(microPoints, id, point.id),
  );
  return attributes[1]?.value.find(({ name }) => name === above?.name)?.id;
}

function treeBelow(points: Call["data"]["microPoints"], parent: number): object[] {
  return Object.values(points)
    .filter(({ parent_id }) => parent_id === parent)
    .map((point) => ({ ...point, children: treeBelow(points, point.id) }));
}

export const microLessonRoutes = [
  get("api/app/smallCourse/smallPoint", ({ data }) => treeBelow(data.microPoints, 0)),

  get("api/app/smallCourse/index", (call) => {
    const { microLessons, microPoints } = call.data;
    const point = int(call.query.point_id);
    const list = Object.values(microLessons).filter(
      ({ point_ids }) => !point || point_ids.some((id) => isUnder(microPoints, id, point)),
    );
    return paged(
      list.map((lesson) => microLessonCard(call, lesson)),
      call.query,
    );
  }),

  get("api/app/smallCourse/info/:id", (call) => {
    const { data, learner } = call;
    const lesson = find(data.microLessons, call.params.id, "微课");
    const paths = lesson.point_ids.map((id) => pathOf(data.microPoints, id).join("/"));
    const isOpen = canWatch(call, lesson);
    return {
      ...microLessonCard(call, lesson),
      is_vip: isMember(call) ? 1 : 0,
      is_play: isOpen ? 1 : 0,
      surplus_count: isOpen ? 0 : learner ? freeViews(call, learner) : 1,
      // One point comes as its path, several as a list.
      points: paths.length > 1 ? paths.map((point_name) => ({ point_name })) : (paths[0] ?? ""),
      vip_set: lesson.switch ? memberPrices(call, VIDEO_PRIVILEGE, lesson.vip_price) : [],
      recommend: Object.values(data.microLessons)
        .filter(({ id }) => id !== lesson.id)
        .slice(0, 6)
        .map((other) => microLessonCard(call, other)),
    };
  }),

  /** What the host's player takes for a micro-lesson. Who isn't a member has one free view of those for members. */
  get("api/app/smallCourse/getPlayToken/:id", (call) => {
    const learner = signedIn(call);
    const lesson = find(call.data.microLessons, call.params.id, "微课");
    if (!canWatch(call, lesson)) {
      const left = freeViews(call, learner);
      if (left <= 0) refuse("免费观看次数已用完");
      call.data.freeAnswers[`${learner.id}-video`] = { left: left - 1 };
    }
    lesson.play_num += 1;
    return {
      id: int(lesson.id),
      video_id: asFilm.of(lesson.id),
      title: lesson.title,
      url: filmOn(subjectOf(call, lesson)),
    };
  }),
];
