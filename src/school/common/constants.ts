import { isIOS } from "../../core/platform/platform";

/** Vocabularies that every feature uses. */

/** The server encodes yes and no in three ways, by field. */
export const YesOrNoEnum = { YES: 1, NO: 2 } as const;
export const NoOrYesEnum = { NO: 1, YES: 2 } as const;
export const YesOrNoExEnum = { YES: 1, NO: 0 } as const;

/** What a comment is about. */
export const CommentType = {
  COURSE: 1,
  TEACHER: 2,
  BOOK: 3,
  COMMUNITY: 4,
  COMMUNITYCOMMENT: 5,
} as const;

/** Agreements that the server serves, and their titles. */
export const ProtocolType = {
  PROTECT: "user_protect_contract",
  REGISTER: "user_register_contract",
  DEPOSIT: "bet_explain",
} as const;
export type ProtocolType = (typeof ProtocolType)[keyof typeof ProtocolType];

export const ProtocolTypeText: Record<string, string> = {
  [ProtocolType.PROTECT]: "隐私政策",
  [ProtocolType.REGISTER]: "服务协议",
  [ProtocolType.DEPOSIT]: "押金说明",
};

export const PickerImgaeOptions = {
  cropping: false,
  multiple: true,
  maxFiles: 9,
  includeBase64: true,
  compressImageQuality: 1,
  mediaType: "photo",
  width: 300,
  height: 400,
} as const;

/** Whose attributes are asked for. */
export const ModuleTypeEnum = { STUDENT: 1, COURSE: 2, TEACHER: 3, QUESTION: 4, CLASS: 5 } as const;

export const SearchType = {
  COURSE: 1,
  OTOTEACHER: 2,
  TEACHER: 3,
  GOODS: 4,
  COURSEBSAG: 5,
  PUBLICCLAS: 6,
  PUBLIC: 7,
  CLASS: 8,
  EBOOK: 9,
} as const;

/** States that the host's video player reports; the numbers are the host's and differ by platform. */
export const SVLVideoPlayStatusEnum = isIOS()
  ? ({
      SVLVideoPlayStatusUnload: 0,
      SVLVideoPlayStatusLoading: 1,
      SVLVideoPlayStatusStalled: 2,
      SVLVideoPlayStatusReady: 3,
      SVLVideoPlayStatusPlaying: 4,
      SVLVideoPlayStatusPaused: 5,
      SVLVideoPlayStatusFailed: 6,
      SVLVideoPlayStatusReachEnd: 7,
      SVLVideoPlayStatusStopped: 8,
    } as const)
  : ({
      SVLVideoPlayStatusUnload: 0,
      SVLVideoPlayStatusLoading: 1,
      SVLVideoPlayStatusStalled: 2,
      SVLVideoPlayStatusReady: 2,
      SVLVideoPlayStatusPlaying: 3,
      SVLVideoPlayStatusPaused: 4,
      SVLVideoPlayStatusFailed: -1,
      SVLVideoPlayStatusReachEnd: 6,
      SVLVideoPlayStatusStopped: 5,
    } as const);
