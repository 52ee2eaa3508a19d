/*
 * Handles the questions that learners put to teachers, from asking to upvoting and deleting.
 * Listings filter and sort first; then pageOf cuts out a page and builds cards that depend on who
 * is looking. Flags come on two scales: is_top and is_recover use 1 and 2, the upvote and
 * ownership flags 0 and 1.
 */
import type { Consultation } from "../data/consultations.ts";
import {
  type Call,
  del,
  find,
  get,
  insert,
  int,
  ownedBy,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";

const NO = 1;
const YES = 2;

/**
 * Pinned questions come first; subtracting equal flags gives 0, which falls through to the newest
 * first.
 */
const byDate = (left: Consultation, right: Consultation) =>
  Number(right.is_top) - Number(left.is_top) || right.created_at - left.created_at;

function card(
  { data, learner }: Call,
  { answer, upvoters, learner_id, is_top, ...item }: Consultation,
) {
  // learner_id and upvoters are taken out of the item, so a card shows the asker's name and a
  // count but no learner ids.
  const { nickname = "", avatar = "" } = data.learners[learner_id] ?? {};
  return {
    ...item,
    nickname,
    avatar,
    is_top: is_top ? YES : NO,
    is_recover: answer ? YES : NO,
    upvote_num: upvoters.length,
    is_upvote: learner && upvoters.includes(learner.id) ? 1 : 0,
    is_my_create: learner_id === learner?.id ? 1 : 0,
    recover_info: answer && {
      id: item.id,
      teacher_id: item.teacher_id,
      avatar: data.teachers[item.teacher_id]?.avatar ?? "",
      ...answer,
    },
  };
}

function counts(items: Consultation[]) {
  const recover_num = items.filter(({ answer }) => answer).length;
  return {
    all_recover_num: items.length,
    recover_num,
    not_recover_num: items.length - recover_num,
  };
}

/** It tells how many questions there are, not how many pages. */
function pageOf(call: Call, items: Consultation[]) {
  const { last_page, ...page } = paged(items, call.query);
  return { ...page, list: page.list.map((item) => card(call, item)) };
}

export const consultationRoutes = [
  get("api/app/teacher/consult/index", (call) => {
    const { data, query } = call;
    const all =
      query.is_my === "1"
        ? ownedBy(signedIn(call), data.consultations)
        : Object.values(data.consultations);
    const items = all.filter(({ teacher_id }) => teacher_id === int(query.teacher_id)).sort(byDate);
    // The counts cover all matching questions, not just those on the page.
    return { ...pageOf(call, items), extra: counts(items) };
  }),

  /** 0 all, 1 waiting, 2 answered. */
  get("api/app/user/myConsult", (call) => {
    // With 2 the test keeps questions whose answer is not null, with 1 those where it is null; 0
    // skips it.
    const wanted = int(call.query.is_recover);
    const items = ownedBy(signedIn(call), call.data.consultations)
      .filter(({ answer }) => !wanted || (wanted === YES) === (answer !== null))
      .sort(byDate);
    return pageOf(call, items);
  }),

  get("api/app/user/myConsultTotal", (call) =>
    counts(ownedBy(signedIn(call), call.data.consultations)),
  ),

  get("api/app/teacher/consult/upvoteStatus", (call) => {
    const { id } = signedIn(call);
    const item = find(call.data.consultations, call.query.id, "咨询");
    // A second call takes the upvote back: the list without the learner is kept if it got shorter,
    // otherwise the learner is added.
    const others = item.upvoters.filter((upvoter) => upvoter !== id);
    item.upvoters = others.length < item.upvoters.length ? others : [...others, id];
  }),

  del("api/app/teacher/consult/userDelete/:id", (call) => {
    const item = find(call.data.consultations, call.params.id, "咨询");
    if (item.learner_id !== signedIn(call).id) refuse("只能删除自己的咨询");
    delete call.data.consultations[item.id];
  }),

  post("api/app/teacher/consult/addConsult", (call) => {
    const { data, body, now } = call;
    const learner_id = signedIn(call).id;
    const teacher = find(data.teachers, body.teacher_id, "讲师");
    const [title, details] = [text(body.title), text(body.details)];
    if (!teacher.is_consult) refuse("该讲师暂不接受咨询");
    if (!title || !details) refuse("请填写咨询的主题和内容");
    // A null answer makes the question count as waiting in the lists and counts above.
    const fresh = { is_top: false, answer: null, upvoters: [], created_at: now };
    insert(data.consultations, { teacher_id: teacher.id, learner_id, title, details, ...fresh });
  }),
];
