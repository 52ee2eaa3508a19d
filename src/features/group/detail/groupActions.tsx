/*
 * Turns the text of a button into what happens on its press: a route, a toast or a share.
 * `groupActions` reads the loaded group once and returns a table of handlers, and the card calls
 * the one whose text it shows. Starting and joining a group share one path to the payment and
 * differ only in the group's id.
 */
import type { Id } from "../../../core/beans";
import { showModal, showToast } from "../../../core/dialogs/dialogs";
import { isWeb } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { CommonApi } from "../../../school/common/CommonApi";
import { getBaseH5Url } from "../../../school/config/webAddress";
import { globalStore } from "../../../school/globalStore";
import type { GroupDetailBean } from "../../../school/group/groupBeans";
import { GroupDetailActionText } from "../../../school/group/groupVocabulary";
import { OrderTypeEnum, PayStatusEnum, ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { ShareInfoBean } from "../../../school/share/shareBeans";
import { GroupShareView } from "../../../ui/group/GroupShareView";
import { showShareSheet } from "../../../ui/share/showShareSheet";
import { type GroupAction, groupStatusText } from "./groupStatus";

export interface ShownGroup {
  group: GroupDetailBean;
  groupId: Id;
  /** The learner came by an invitation. */
  isInvited: boolean;
}

/** The page of what the group buys. */
export const openItem = ({ course, course_basis_id, book_id }: GroupDetailBean) =>
  course
    ? routeTo("courseDetail", { id: course_basis_id })
    : routeTo("goodsDetail", { id: book_id });

/** What each button does. */
export function groupActions(shown: ShownGroup): Record<Exclude<GroupAction, "">, () => unknown> {
  const { group, groupId } = shown;
  const { order_id, spell_id, course_basis_id, goods_id, course_type } = group;
  // The fallbacks work because goods have 0 in the course's fields: a course 108 of type 1 is sent
  // as it is, while goods with `course_basis_id` 0 and `goods_id` 602 are sent as 602 with the
  // type of goods.
  const buy = (group_id: Id) =>
    routeTo("payConfirm", {
      id: course_basis_id || goods_id,
      type: course_type || ShopTypeEnum.GOODS,
      spell_id,
      group_id,
    });
  // The `Record` type asks for an entry for each text but the empty one, so a new text in
  // `GroupDetailActionText` won't compile until it has a handler here.
  return {
    [GroupDetailActionText.ORDER_DETAIL]: () =>
      routeTo("orderDetail", { order_id, order_type: OrderTypeEnum.GROUP }),
    [GroupDetailActionText.BUY]: () => openItem(group),
    [GroupDetailActionText.GO_STUDY]: () => study(group),
    [GroupDetailActionText.RE_OPEN]: () => buy(0),
    [GroupDetailActionText.JOIN_GROUP]: () => buy(groupId),
    [GroupDetailActionText.LOOK_AROUND]: () => routeTo("group"),
    [GroupDetailActionText.INVITE_FRIENDS_JOIN_GROUP]: () => invite(shown),
  };
}

/**
 * The refund is checked first, so it blocks both ways to study. A system class leads to the
 * general study page, without an id.
 */
function study({ pay_status, course_type, course_basis_id }: GroupDetailBean): void {
  if (pay_status === PayStatusEnum.REFUNDED) showToast("您已申请退款，无法学习");
  else if (course_type === ShopTypeEnum.SYSTEM_CLASS) routeTo("study");
  else routeTo("studyDetail", { course_id: course_basis_id });
}

/**
 * On the web the modal gets only the group's id. Elsewhere the sheet is handed the promise itself,
 * so it is called before the poster's address has come.
 */
function invite(shown: ShownGroup): unknown {
  if (isWeb()) return showModal(<GroupShareView group_id={shown.groupId} />);
  return showShareSheet(
    CommonApi.groupShare(shown.groupId).then(({ share_url }) => ({
      shareInfo: invitation(shown, share_url),
      isPoster: true,
      isSpell: true,
      needGenerating: true,
    })),
  );
}

/**
 * `user_id` is the learner who shares now. The group's page reads `group_id` and `invite_uid` back
 * from this query, so these names must match its parameters.
 */
function invitation({ group, groupId, isInvited }: ShownGroup, poster: string): ShareInfoBean {
  const { user_id } = globalStore.accountStore;
  const query = `group_id=${groupId}&invite_uid=${user_id}&join_from=7&share_source=${user_id}`;
  return Object.assign(new ShareInfoBean(), {
    id: groupId,
    title: groupStatusText(group, isInvited),
    cover_img: poster,
    content: "我已下单，快来和我一起拼团购买学习吧!",
    url: `${getBaseH5Url()}group_detail?${query}`,
  });
}
