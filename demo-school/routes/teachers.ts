/*
 * Serves a teacher's profile, attributes, courses and reviews. The handlers look the teacher up or
 * filter records by teacher id, and then reshape them into the field names of the response. Review
 * authors are joined in through learnerOf, and countTags condenses the tags of the same reviews
 * that are listed. Nothing here changes the data.
 */
import { courseCard } from "../cards.ts";
import { type Call, find, get, int, paged, post } from "../router.ts";
import { bookingProfile } from "./periodBookings.ts";

/**
 * Falls back to empty strings if the learner's record is gone, so a review outlives its author.
 */
const learnerOf = ({ data }: Call, id: number) => {
  const { nickname = "", avatar = "" } = data.learners[id] ?? {};
  return { nickname, avatar };
};

/** How often each tag was given, the most frequent first. */
function countTags(reviews: { tags: string[] }[]) {
  const counts = new Map<string, number>();
  for (const tag of reviews.flatMap(({ tags }) => tags))
    counts.set(tag, (counts.get(tag) ?? 0) + 1);
  // The sort is stable, so tags with equal counts stay in the order in which they first appeared.
  // Tags a, b, b give b with 2, then a with 1.
  return [...counts].map(([title, count]) => ({ title, count })).sort((a, b) => b.count - a.count);
}

export const teacherRoutes = [
  get("api/app/teacher/:id", (call) => {
    const teacher = find(call.data.teachers, call.params.id, "讲师");
    const { id, real_name, avatar, sex, age, teach_age } = teacher;
    // These facts go out only for a teacher who takes invitations, joined with the booking
    // profile; for others inviteTeacher is an empty array, not null.
    const facts = { teacher_id: id, avatar, teacher_name: real_name, sex, age, teach_age };
    return {
      teacher: { ...teacher, teacher_name: real_name },
      inviteTeacher: teacher.is_invite_teacher ? { ...facts, ...bookingProfile(id) } : [],
    };
  }),

  get("api/app/teacher/info/:id", ({ data, params }) => {
    const { attr_val_ids, introduction } = find(data.teachers, params.id, "讲师");
    const attr = Object.values(data.attributes).flatMap(({ attr: attr_name, value }) => {
      const chosen = value.filter(({ id }) => attr_val_ids.includes(id));
      const attr_value = chosen.map(({ name }) => ({ attr_value_name: name }));
      // An attribute of which the teacher has no value returns an empty array, which flatMap
      // drops, so no heading appears without values.
      return attr_value.length ? [{ attr_name, attr_value }] : [];
    });
    return { attr, intro: introduction };
  }),

  post("api/app/teacher/mainCourse", (call) => {
    const teacher = int(call.body.teacher_id);
    // Only courses with status 1 are listed, and a course with several teachers appears under each
    // of them.
    const list = Object.values(call.data.courses).filter(
      ({ teacher_ids, status }) => status === 1 && teacher_ids.includes(teacher),
    );
    return paged(
      list.map((course) => courseCard(call, course)),
      call.body,
    );
  }),

  post("api/app/teacher/comment", (call) => {
    const { data, body, query } = call;
    // The id may come in the body or the query; the body wins when it has one.
    const teacher = int(body.teacher_id ?? query.teacher_id);
    const isTheirs = ({ teacher_id }: { teacher_id: number }) => teacher_id === teacher;
    const reviews = Object.values(data.teacherReviews).filter(isTheirs);
    // Booking reviews are a separate collection: they go out unpaged under inviteComment, and
    // their tags are not counted.
    const bookings = Object.values(data.bookingReviews).filter(isTheirs);
    return {
      tag: countTags(reviews),
      comment: paged(
        reviews.map(({ learner_id, ...review }) => ({
          ...review,
          uid: learner_id,
          user_name: learnerOf(call, learner_id).nickname,
          ...learnerOf(call, learner_id),
        })),
        body,
      ),
      inviteComment: {
        list: bookings.map((review) => ({ ...review, ...learnerOf(call, review.learner_id) })),
      },
    };
  }),
];
