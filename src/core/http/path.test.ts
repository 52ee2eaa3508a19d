/*
 * Parses each built path as a browser would, since only that shows whether dots, slashes or a
 * query mark escape.
 */
import { path } from "./path";

test.each(["..", ".", "../order", "7/cancel?all=1#"])("%j stays one part of its path", (id) => {
  const { pathname, search } = new URL(
    path`/api/app/share/${id}/content`,
    "https://school.example",
  );
  expect(pathname).toMatch(/^\/api\/app\/share\/[^/]+\/content$/);
  expect(search).toBe("");
});
