import type { Id } from "../../core/beans";

/** A web page inside the app. The fields after `uri` are for courseware. */
interface WebPage {
  uri: string;
  /** The course or class of the file. */
  id?: Id;
  datum_id?: Id;
  className?: string;
  needDownload?: boolean;
  needMenu?: boolean;
  fileType?: string;
  secFileName?: string;
  warkType?: string;
}

declare module "../../core/router/routes" {
  interface Routes {
    share: {
      punchClock: boolean;
      id: Id;
      shareUrl: string;
      abstract?: string;
      shareTitle?: string;
    };
    /** `type` is a `CommentType`; a comment on news has none. */
    tip: { id: Id; type?: number; isVideoComment?: "1" };
    web: WebPage;
    webView: WebPage;
    videoPlay: { url: string };
    bigImage: { images: { url: string }[]; index?: number; fullScreenShow?: boolean };
  }
}
