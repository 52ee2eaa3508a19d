import { plainToClass, readRecord } from "../core/beans";
import { UrlHelper } from "../core/host/UrlHelper";
import { settings } from "../core/platform/settings";

/** What the demos share, play and pay. It must be the school's own, so a setting of the build has it. */
class Samples {
  /** An address, or a path of the school's server. */
  picture = "demo/media/course-101.jpg";
  /** A page to share. */
  page = "";
  /** The app-payment request of WeChat, as JSON text, and the signed order of Alipay. */
  weChatPay = "";
  aliPay = "";
  /** A film of the host's player. */
  videoId = "";
  videoToken = "";
}

export const samples = plainToClass(Samples, readRecord(settings.demoSamples));

export const samplePicture = () => ({ uri: UrlHelper.getImageSourceUrl(samples.picture) });
