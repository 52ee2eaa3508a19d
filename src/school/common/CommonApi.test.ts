/*
 * Runs uploads and queries against a school in memory, then reads the requests it recorded to see
 * what was really sent. Each test gets a new school from `beforeEach`, so one test's requests
 * don't count in the next.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { openStores, signIn } from "../testStores";
import { CommonApi } from "./CommonApi";

const file = new File(["text"], "notes.txt", { type: "text/plain" });
let school: SchoolInMemory;

beforeEach(() => {
  ({ school } = openStores());
});

test("pictures are uploaded together, and none not at all", async () => {
  expect(await CommonApi.uploadImages([])).toEqual([]);
  expect(await school.requests()).toEqual([]);
  await signIn(school);
  // Drops what was recorded up to here, so that the first request below is the upload.
  await school.forgetRequests();
  const uploaded = await CommonApi.uploadImages([file, new File(["b"], "other.txt")]);
  expect(uploaded.map(({ originalName }) => originalName)).toEqual(["notes.txt", "other.txt"]);
  // The platform writes the type of a form, with its boundary.
  const [upload] = await school.requests();
  expect(upload?.headers).not.toHaveProperty("content-type");
});

test("a large file goes to the storage host, after its fields", async () => {
  await signIn(school);
  const signature = await CommonApi.getAppUploadSignNature(file.name);
  const { filename } = await CommonApi.postAppUploadFile(signature, file);
  expect(await (await fetch(`${signature.domain}/${filename}`)).text()).toBe("text");
  // Asking for the signature and reading the file back are GETs, which this filter leaves out.
  const [upload] = await school.requests("POST");
  const names = ["key", "success_action_status", "OssAccessKeyId", "policy", "signature"];
  // Keys keep the order in which they were added, so this also proves that `file` comes last.
  expect(Object.keys(upload?.body as object)).toEqual([...names, "callback", "file"]);
});

// A course type of "0" becomes the number 0 and is left out, while 3 is sent as "3".
test.each([
  [() => CommonApi.getList(1, 2, "a b", "0"), "search", { type: "2", keywords: "a b", page: "1" }],
  [
    () => CommonApi.getList(1, 2, "", 3),
    "search",
    { type: "2", course_type: "3", keywords: "", page: "1" },
  ],
  [
    () => CommonApi.getSearchList(10, 1, "a&b"),
    "courseBasis",
    { limit: "10", page: "1", course_type: "1", keywords: "a&b" },
  ],
  [() => CommonApi.groupShare("../x?y"), "spell/group/share/..%2Fx%3Fy", {}],
])("%p asks for %s with %p", async (ask, path, query) => {
  // The school may refuse what doesn't exist.
  await Promise.allSettled([ask()]);
  // An array must match in length too, so a second request would fail this.
  expect(await school.requests()).toMatchObject([{ path: `/api/app/${path}`, query }]);
});
