/*
 * Tests CommunityPostStore without its page: first which fields a post needs before it can be
 * sent, then the whole way from loading the boards through a refusal to a post that is accepted.
 */
import { overlays } from "../../../core/dialogs/overlays";
import { PlateBean } from "../../../school/community/communityBeans";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import "../../../shell/testApp";
import { CommunityPostStore } from "./CommunityPostStore";

const GROUP = { type: 1, groupType: 2, groupId: "1", isText: false };
const POST = { title: "题", content: "文", resources: ["/a.png"] };
/**
 * Group type 1 makes isOfClass true, and with it the title is no longer required.
 */
const CLASS = { ...GROUP, groupType: 1, groupId: 205 };

// The first and last rows have the same data; the last one differs by its name alone, which keeps
// the boards from being set, so plate_id stays 0.
test.each([
  ["complete", GROUP, {}, true],
  ["without a title", GROUP, { title: "" }, false],
  ["of a class, without a title", CLASS, { title: "" }, true],
  ["without content", GROUP, { content: "" }, false],
  ["without pictures", GROUP, { resources: [] }, false],
  ["of text alone", { ...GROUP, isText: true }, { resources: [] }, true],
  ["without a board", GROUP, {}, false],
])("a post %s: %#", (name, params, fields, canBeSent) => {
  openStores();
  globalStore.configStore.setConfigs({ community_setting: { is_open_like_plate: 1 } });
  const store = new CommunityPostStore(params);
  if (name !== "without a board") store.setPlates([Object.assign(new PlateBean(), { id: 1 })]);
  store.draft.change({ ...POST, ...fields });
  expect(store.showBtn).toBe(canBeSent);
});

test("the first board that learners may write on is chosen; a refused post can be sent again", async () => {
  const { school } = openStores();
  await signIn(school);
  // Board 1 drops out because its list lacks "student", which is why plate_id is 2 below.
  await school.change({ plates: { 1: { who_can_post: ["admin"] } } });
  const store = new CommunityPostStore(GROUP);
  await store.getPlate();
  store.draft.change(POST);
  await school.answer({
    path: "/api/app/community/post",
    method: "POST",
    code: 201,
    msg: "含敏感词",
  });
  await store.onSubmit();
  expect(overlays.toast?.text).toBe("含敏感词");
  // The refusal left the draft as it was, so the same post goes out without being typed again.
  await store.onSubmit();
  expect(overlays.toast?.text).toBe("发帖成功");
  const [, sent] = await school.requests("POST", "/api/app/community/post");
  expect(sent?.body).toEqual({
    title: "题",
    content: "文",
    resource_type: 1,
    group_id: "1",
    resources: ["/a.png"],
    plate_id: 2,
  });
});
