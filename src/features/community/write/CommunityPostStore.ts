import { type Id, listFrom, type PlainRecord, readId } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import { CommunityApi } from "../../../school/community/CommunityApi";
import type { PlateBean } from "../../../school/community/communityBeans";
import { globalStore } from "../../../school/globalStore";
import { orWritten } from "../../../school/justWritten";
import { picks } from "../../../ui/upload/picks";
import { CommunityPostHelper, GroupType } from "../communityVocabulary";

export const MAX_TITLE = 100;
export const MAX_CONTENT = 500;

interface Params {
  /** One of `CommunityPostType`. */
  type: number;
  groupType: number;
  groupId: Id;
  /** Paths of what was uploaded already; may be JSON text. */
  files: unknown;
  isText: boolean;
}

/** A post that is being written. */
export class CommunityPostStore {
  title = "";
  content = "";
  /** The boards that learners may write on. */
  plates: readonly PlateBean[] = [];
  plate_id: Id = 0;
  resources: readonly string[];

  constructor(public params: Params) {
    this.resources = pathsIn(params);
    makeStore(this);
  }

  /** The learner goes on with an unsent post. Pictures or a film chosen now replace those that it had. */
  reopen(params: Params): void {
    const paths = pathsIn(params);
    const type = paths.length > 0 ? params.type : this.params.type;
    this.params = { ...params, type };
    if (paths.length > 0) this.resources = paths;
  }

  /** What the device keeps of an unsent post. Of pictures and films the paths are enough: the school has the files. */
  get record() {
    const { title, content, plate_id, resources, params } = this;
    if (!title && !content) return undefined;
    return { title, content, plate_id, resources, type: params.type };
  }

  restore({ title, content, plate_id, resources, type }: PlainRecord): void {
    this.title = String(title);
    this.content = String(content);
    this.plate_id = readId(plate_id);
    if (this.plates.length > 0) this.setPlate(this.plates);
    if (this.resources.length > 0) return;
    this.resources = listFrom(resources).map(String);
    this.params = { ...this.params, type: Number(type) };
  }

  get isOfClass(): boolean {
    return this.params.groupType === GroupType.CLASSES;
  }

  /** Whether the learner chooses a board. */
  get openPlate(): boolean {
    const { isDue, configs } = globalStore.configStore;
    const name = this.isOfClass ? "is_open_class_plate" : "is_open_like_plate";
    return isDue || String(configs.community_setting?.[name]) === "1";
  }

  /** Whether it can be sent. */
  get showBtn(): boolean {
    return (
      (!this.openPlate || this.plate_id !== 0) &&
      this.content !== "" &&
      (this.isOfClass || this.title !== "") &&
      (this.params.isText || this.resources.length > 0)
    );
  }

  async getPlate(): Promise<void> {
    const plates = await CommunityApi.getCommunityPlate(this.isOfClass ? "" : this.params.groupId);
    this.setPlate(plates.filter(({ who_can_post }) => who_can_post.includes("student")));
  }

  setPlate(plates: readonly PlateBean[]): void {
    this.plates = plates;
    if (!plates.some(({ id }) => id === this.plate_id)) this.plate_id = plates[0]?.id ?? 0;
  }

  selectPlate(id: Id): void {
    this.plate_id = id;
  }

  setTitle(title: string): void {
    this.title = title;
  }

  setContent(content: string): void {
    this.content = content;
  }

  setResources(paths: readonly string[]): void {
    this.resources = paths;
  }

  /** While one post is on its way the learner may write another, which is sent as well. */
  onSubmit = errand(async (here, title: string = this.title, content: string = this.content) => {
    if (!this.showBtn || !picks.areDone()) return;
    const { groupId: group_id, groupType: group_type } = this.params;
    const submission = CommunityApi.postSubmit({
      title: this.isOfClass ? "" : title,
      content,
      resource_type: this.params.type,
      group_id,
      resources: [...this.resources],
      plate_id: this.plate_id,
    });
    await orWritten(
      content,
      submission,
      async () => (await CommunityApi.getMyPost(1, { group_id, group_type, tab: "new" })).list,
    );
    showToast("发帖成功");
    CommunityPostHelper.RefreshList();
    here(() => globalRouter.goBack());
    // What was typed meanwhile stays.
    if (title === this.title && content === this.content) this.clear();
  });

  private clear(): void {
    this.title = "";
    this.content = "";
  }
}

/** Who uploaded the files that a page's address names, by their paths. */
const uploaders = new Map<string, Id>();

/** The files uploaded for the post; none if another learner has signed in over its page. */
function pathsIn({ files }: Params): string[] {
  const paths = listFrom(files).map(String);
  const { isLogin, user_id } = globalStore.accountStore;
  const learner = isLogin ? user_id : 0;
  const key = paths.join();
  const uploader = uploaders.get(key) ?? learner;
  if (uploader) uploaders.set(key, uploader);
  return uploader === learner ? paths : [];
}
