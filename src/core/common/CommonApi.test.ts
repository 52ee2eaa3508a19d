/*
 * Runs `CommonApi` against an in-memory school in place of the network and checks what it sends.
 * Before each test `fetch` is replaced by one that notes the address in `sent` and passes the call
 * on. Addresses are compared from there, while headers and bodies come from the school's own log
 * through `lastRequest`.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { RootStore } from "../RootStore";
import { CommonApi } from "./CommonApi";

const file = new File(["text"], "notes.txt", { type: "text/plain" });
let sent: string[];

beforeEach(() => {
  const school = schoolFetch(createSchool());
  sent = [];
  globalThis.fetch = (input, init) => {
    sent.push(String(input));
    return school(input, init);
  };
  installTestHost();
  setGlobalStore(new RootStore());
});

/**
 * This goes through the replaced `fetch` as well, so it adds an address of its own to `sent`.
 */
const lastRequest = async () => (await (await fetch("/demo/requests")).json()).at(-1);

test("pictures are uploaded together, and none not at all", async () => {
  expect(await CommonApi.uploadImages([])).toEqual([]);
  expect(sent).toEqual([]);
  const uploaded = await CommonApi.uploadImages([file, new File(["b"], "other.txt")]);
  expect(uploaded.map(({ originalName }) => originalName)).toEqual(["notes.txt", "other.txt"]);
  // The platform writes the type of a form, with its boundary.
  expect((await lastRequest()).headers).not.toHaveProperty("content-type");
});

test("a large file goes to the storage host, after its fields", async () => {
  const signature = await CommonApi.getAppUploadSignNature(file.name);
  const { filename } = await CommonApi.postAppUploadFile(signature, file);
  expect(await (await fetch(`${signature.domain}/${filename}`)).text()).toBe("text");
  const names = ["key", "success_action_status", "OssAccessKeyId", "policy", "signature"];
  // `Object.keys` keeps the order in which the fields were added, and lists are compared in order,
  // so `file` has to be the last.
  expect(Object.keys((await lastRequest()).body)).toEqual([...names, "callback", "file"]);
});

// The calls are wrapped in functions because the table is built before `beforeEach` has set up
// host and store. A course type of "0" is left out of the address, while 3 is written.
test.each([
  [() => CommonApi.getList(1, 2, "a b", "0"), "search?type=2&keywords=a%20b&page=1"],
  [() => CommonApi.getList(1, 2, "", 3), "search?type=2&course_type=3&keywords=&page=1"],
  [
    () => CommonApi.getSearchList(10, 1, "a&b"),
    "courseBasis?limit=10&page=1&course_type=1&keywords=a%26b&",
  ],
  [() => CommonApi.groupShare("../x?y"), "spell/group/share/..%2Fx%3Fy"],
])("%p asks for %s", async (ask, address) => {
  await ask();
  expect(sent[0]).toBe(`http://school.test/api/app/${address}`);
});
