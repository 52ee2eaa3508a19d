import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { askTwiceForLearner } from "../../../core/http/askTwice";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import { CommunityApi } from "../../../school/community/CommunityApi";
import type { PlateBean } from "../../../school/community/communityBeans";
import { draftOf } from "../../../school/drafts";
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
  isText: boolean;
}

interface PostForm {
  title: string;
  content: string;
  plate_id: Id;
  /** The paths of its pictures or its film, which the school has already. */
  resources: readonly string[];
  /** Which of them it has, one of `CommunityPostType`; missing while there are none. */
  type?: number | undefined;
}

/** A post that is being written. */
export class CommunityPostStore {
  /** The boards that learners may write on. */
  plates: readonly PlateBean[] = [];

  constructor(private readonly params: Params) {
    makeStore(this);
  }

  get draft() {
    const { groupType, groupId } = this.params;
    const blank = { title: "", content: "", plate_id: 0, resources: [] };
    return draftOf<PostForm>(`post in ${groupType} ${groupId}`, blank);
  }

  /** That of an unsent post may be another one than the page was opened for. */
  get type(): number {
    return this.draft.form.type ?? this.params.type;
  }

  /** The first board, until the learner chooses one. */
  get plate_id(): Id {
    const { plate_id } = this.draft.form;
    return (this.plates.find(({ id }) => id === plate_id) ?? this.plates[0])?.id ?? 0;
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
    const { title, content, resources } = this.draft.form;
    return (
      (!this.openPlate || this.plate_id !== 0) &&
      content !== "" &&
      (this.isOfClass || title !== "") &&
      (this.params.isText || resources.length > 0)
    );
  }

  async getPlate(): Promise<void> {
    const groupId = this.isOfClass ? "" : this.params.groupId;
    const plates = await askTwiceForLearner(() => CommunityApi.getCommunityPlate(groupId));
    this.setPlates(plates.filter(({ who_can_post }) => who_can_post.includes("student")));
  }

  setPlates(plates: readonly PlateBean[]): void {
    this.plates = plates;
  }

  onSubmit = errand(async (here) => {
    if (!this.showBtn || !picks.areDone()) return;
    const { plate_id, type } = this;
    const { groupId: group_id, groupType: group_type } = this.params;
    await this.draft.send(({ title, content, resources }) => {
      const post = { title: this.isOfClass ? "" : title, content, resources: [...resources] };
      return orWritten(
        content,
        CommunityApi.postSubmit({ ...post, resource_type: type, group_id, plate_id }),
        async () => (await CommunityApi.getMyPost(1, { group_id, group_type, tab: "new" })).list,
      );
    });
    showToast("发帖成功");
    CommunityPostHelper.RefreshList();
    here(() => globalRouter.goBack());
  });
}
