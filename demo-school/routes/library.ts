/*
 * Offers the document library: classes as a tree, a sorted and paged list, details, download and a
 * view counter. The list and the details leave out the file field; only the download route, which
 * needs a signed-in learner, returns it.
 */
import { find, get, int, paged, put, signedIn } from "../router.ts";
import { classTree } from "./shop.ts";

export const libraryRoutes = [
  get("api/app/library/classify", ({ data }) => classTree(data.documentClasses, "name")),

  get("api/app/library/list/:class", ({ data, params, query }) => {
    const id = int(params.class);
    // Only direct children are included, not deeper levels. Class 0 lists everything.
    const below = data.documentClasses[id]?.child.map((child) => child.id) ?? [];
    const documents = Object.values(data.documents)
      .filter(({ classify_id }) => !id || classify_id === id || below.includes(classify_id))
      .map(({ file: _, instruction: __, ...fields }) => fields);
    // With browse_base 100 and browse_num 5, a document ranks as 105.
    const views = ({ browse_base, browse_num }: (typeof documents)[number]) =>
      browse_base + browse_num;
    documents.sort((left, right) =>
      query.order === "hot" ? views(right) - views(left) : right.created_at - left.created_at,
    );
    return paged(documents, query);
  }),

  get("api/app/library/detail/:id", (call) => {
    signedIn(call);
    const { file: _, ...fields } = find(call.data.documents, call.params.id, "文档");
    return fields;
  }),

  get("api/app/library/download/:id", (call) => {
    signedIn(call);
    return { download_url: find(call.data.documents, call.params.id, "文档").file };
  }),

  put("api/app/library/pv/:id", (call) => {
    find(call.data.documents, call.params.id, "文档").browse_num += 1;
  }),
];
