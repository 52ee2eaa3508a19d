import { SharePlatForm } from "../../core/host/hostVocabulary";
import type { PictureKey } from "../../core/pictures/images";
import { globalStore } from "../../school/globalStore";

/** A share poster was chosen; data `{ item, url }`. */
export const SHARE_SHOT_IMGAE = "SHARE_SHOT_IMGAE";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [SHARE_SHOT_IMGAE]: { item: object; url: string };
  }
}

export interface ShareTarget {
  /** The key of its picture. */
  source: PictureKey;
  name: string;
  platFormType: SharePlatForm;
}

const { WX, WX_CIRCLE, QQ, QZONE, GENERATE, LINK } = SharePlatForm;

/** Where something can be shared to, in the order of the sheet. */
export const ShareConfig: readonly ShareTarget[] = [
  { platFormType: WX, name: "微信好友", source: "module_common_ic_wechat" },
  { platFormType: WX_CIRCLE, name: "朋友圈", source: "module_common_ic_wechat_moment" },
  { platFormType: QQ, name: "QQ好友", source: "module_common_ic_qq" },
  { platFormType: QZONE, name: "QQ空间", source: "module_common_ic_qzone" },
  { platFormType: GENERATE, name: "生成海报", source: "module_common_ic_generating_code" },
  { platFormType: LINK, name: "复制链接", source: "module_common_icon_copy_link" },
];

/** In place of "生成海报" where the sheet shows the poster already. */
const SAVE: ShareTarget = {
  platFormType: GENERATE,
  name: "保存图片",
  source: "module_common_save_download",
};

/** Those that the school and this phone offer. Call it inside an observer. */
export function shareTargets(needGenerating: boolean, isSpell: boolean): ShareTarget[] {
  const { configStore } = globalStore;
  const hasWeChat = configStore.isShowWeChatLogin();
  const hasQq = configStore.isShowQqLogin();
  const isOffered: Record<SharePlatForm, boolean> = {
    [WX]: hasWeChat,
    [WX_CIRCLE]: hasWeChat,
    [QQ]: hasQq,
    [QZONE]: hasQq,
    [GENERATE]: needGenerating,
    [LINK]: needGenerating || !(hasWeChat || hasQq),
  };
  return ShareConfig.filter(({ platFormType }) => isOffered[platFormType]).map((target) =>
    isSpell && target.platFormType === GENERATE ? SAVE : target,
  );
}
