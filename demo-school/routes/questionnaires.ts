/*
 * Finds a form by the code in its link and stores what is filled in.
 */
import { withoutSchool } from "../data/media.ts";
import { find, get, insert, jsonList, post, refuse } from "../router.ts";

/** Forms that the school sends by link; nobody has to sign in for them. */
export const questionnaireRoutes = [
  get("api/app/investigate/:code", ({ data, params }) => {
    const found = Object.values(data.questionnaires).find(({ code }) => code === params.code);
    if (!found) return refuse("问卷不存在");
    // Changes the picture in a copy, so the stored form stays as it is.
    return { ...found, cover_img: withoutSchool(found.cover_img) };
  }),

  post("api/app/investigate/submit/:id", ({ data, params, body, now }) => {
    const { id, component } = find(data.questionnaires, params.id, "问卷");
    const list = jsonList(body.list);
    // Only the number of answers is compared with the form's parts: 4 answers for 5 parts are
    // refused.
    if (list.length !== component.length) refuse("问卷内容不完整");
    insert(data.questionnaireAnswers, { questionnaire_id: id, list, created_at: now });
  }),
];
