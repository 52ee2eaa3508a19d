import { aMoment } from "../../../core/aMoment";
import type { Page } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ExamHomeBean } from "../../../school/exam/ExamHomeBean";
import { MainApi } from "../../../school/main/MainApi";
import type { BannerBean } from "../../../school/main/mainBeans";
import { VipApi } from "../../../school/vip/VipApi";

const EXAM_HOME = 2;
const EXAMS = 3;

/** The school's public exams, and the pictures above them. */
export class HomeExamListStore {
  bannerData: readonly BannerBean[] = [];
  /** What members pay for exams. */
  vipType = 0;

  /** `recommend` is a section of the home page, "0" for all exams. */
  constructor(private readonly recommend: string) {
    makeStore(this);
  }

  /** The first page also loads the pictures and what members pay. Where they don't come, the old ones stay. */
  async load(page: number): Promise<Page<ExamHomeBean>> {
    const query = { page, limit: 10, recommend: this.recommend };
    const around =
      page === 1
        ? Promise.allSettled([
            MainApi.getBanner(EXAM_HOME).then(this.setBanner),
            VipApi.getVipType(EXAMS).then(this.setVipType),
          ])
        : Promise.resolve();
    const exams = await ExamApi.getTestPublicList(query);
    await aMoment(around);
    return exams;
  }

  private setVipType(vipType: number): void {
    this.vipType = vipType;
  }

  private setBanner(banners: readonly BannerBean[]): void {
    this.bannerData = banners;
  }
}
