import { plainToClass } from "../../core/beans";
import { makeStore } from "../../core/makeStore";
import { ShareApi } from "../../school/share/ShareApi";
import { ShareInfoBean } from "../../school/share/shareBeans";

export interface ShareParams {
  /** The poster is that of a clock-in challenge. */
  isPunchClock: boolean;
  shareId: string;
  shareUrl: string;
  abstract: string;
  shareTitle: string;
}

/** The posters of one share. */
export class ShareStore {
  /** One for each background that the school has. */
  shareImages: ShareInfoBean[] = [];
  /** The QR code of the shared address, as a picture's address; empty without one. */
  base64Code = "";
  /** The poster on show. */
  page = 0;

  constructor(readonly params: ShareParams) {
    makeStore(this);
  }

  /** Without a picture until the posters have come. */
  get shownPoster(): ShareInfoBean {
    const url = this.params.shareUrl;
    return Object.assign(new ShareInfoBean(), this.shareImages[this.page], { url });
  }

  async load(): Promise<void> {
    if (this.params.isPunchClock) await this.loadClockIn();
    else await this.loadShareTemplate();
  }

  private async loadClockIn(): Promise<void> {
    const { template_img, code_pic, ...poster } = await ShareApi.clockInPosters(
      this.params.shareId,
    );
    if (!template_img) return;
    this.setBase64Code(code_pic);
    this.setShareImages([plainToClass(ShareInfoBean, { ...poster, cover_img: template_img })]);
  }

  private async loadShareTemplate(): Promise<void> {
    const { shareUrl, shareTitle, abstract } = this.params;
    if (!shareUrl) return;
    const [{ base64 }, templates] = await Promise.all([
      ShareApi.loadShareTemplateCode(shareUrl),
      ShareApi.getShareTemplateList(),
    ]);
    this.setBase64Code(base64);
    this.setShareImages(
      templates.map(({ img }) =>
        plainToClass(ShareInfoBean, {
          title: shareTitle,
          content: abstract,
          cover_img: img,
        }),
      ),
    );
  }

  /** The server sends the picture with or without its prefix. */
  setBase64Code(code: string): void {
    const isBare = code !== "" && !code.startsWith("data:");
    this.base64Code = isBare ? `data:image/png;base64,${code}` : code;
  }

  setShareImages(posters: ShareInfoBean[]): void {
    this.shareImages = posters;
  }

  setPage(page: number): void {
    this.page = page;
  }
}
