import { onlyNewest } from "../../../core/answersInOrder";
import { makeStore } from "../../../core/makeStore";
import { isWeb } from "../../../core/platform/platform";
import { globalStore } from "../../../school/globalStore";
import { MainApi } from "../../../school/main/MainApi";
import {
  type BannerBean,
  HomeCountDownReply,
  type HomeFloorBean,
  type NavBean,
} from "../../../school/main/mainBeans";
import { askPatiently } from "../../../ui/states/askPatiently";
import { LoadState } from "../../../ui/states/LoadState";
import { convertIndexData, type HomeRow, hasTab } from "./convertIndexData";

/** How long (ms) the page waits for its slowest answers before it shows without them. */
const PATIENCE = 1000;

const ignore = () => {};

/** What the home page shows. Each part has a request of its own, and stays as it was when that fails. */
export class IndexHomeStore {
  /** The loading view covers the whole page. */
  isLoading = true;
  /** Banner and entrances are still to come; their places are kept, so that nothing moves under a finger. */
  isBannerDue = true;
  isNavDue = true;
  rows: readonly HomeRow[] = [];
  rowsState: LoadState = LoadState.Loading;
  /** Why the floors couldn't be loaded. */
  failure: unknown;
  /** The floors that have a tab. */
  tabs: HomeFloorBean[] = [];
  navData: NavBean[] = [];
  bannerData: BannerBean[] = [];
  countDownData = new HomeCountDownReply().down_setting;
  isHeaderRefreshing = false;
  private readonly ask = onlyNewest();
  /** The campus that the page shows. */
  private campus = globalStore.campusStore.getSchoolId();

  constructor() {
    makeStore(this);
  }

  get isShowBanner(): boolean {
    // In a browser the loading view has a place for it, too.
    return (isWeb() || !this.isLoading) && (this.isBannerDue || this.bannerData.length > 0);
  }

  /** The learner has pulled the page down. */
  pull(): void {
    this.isHeaderRefreshing = true;
    void globalStore.indexStore.loadUnRadMsg();
    void this.refresh();
  }

  async refresh(showLoading = true): Promise<void> {
    if (showLoading) {
      this.isLoading = true;
      this.rows = [];
      this.rowsState = LoadState.Loading;
    }
    this.leaveFormerCampus();
    const isNewest = this.ask();
    const ifNewest = (step: () => void) => {
      if (isNewest()) step();
    };
    const isOnShow = () => !this.isLoading && isNewest();
    const occasion = this.isHeaderRefreshing ? "asked" : "return";
    const take = <Reply>(
      ask: () => Promise<Reply>,
      show: (reply: Reply) => void,
      miss: (failure: unknown) => void = ignore,
    ) =>
      askPatiently(ask, isOnShow, occasion)
        .then((reply) => ifNewest(() => show(reply)))
        .catch((failure) => ifNewest(() => miss(failure)));

    const answers = [
      take(MainApi.getAppIndex, this.setFloors, this.fail),
      take(MainApi.getNav, this.setNavData, () => this.setNavData(this.navData)),
      take(MainApi.getBanner, this.setBannerData, () => this.setBannerData(this.bannerData)),
      take(MainApi.getHomeCountDown, this.setCountDownData),
    ];
    const stand = () => ifNewest(this.finish);
    const patience = setTimeout(() => void Promise.race(answers).then(stand), PATIENCE);
    await Promise.all(answers);
    clearTimeout(patience);
    stand();
  }

  private leaveFormerCampus(): void {
    const campus = globalStore.campusStore.getSchoolId();
    if (campus === this.campus) return;
    this.campus = campus;
    this.isBannerDue = true;
    this.isNavDue = true;
    this.bannerData = [];
    this.navData = [];
    this.tabs = [];
  }

  /** The page has left the screen. */
  stop(): void {
    this.ask();
  }

  private setFloors(floors: HomeFloorBean[]): void {
    this.rows = convertIndexData(floors);
    this.rowsState = LoadState.Finish;
    this.tabs = floors.filter(hasTab);
  }

  private fail(failure: unknown): void {
    // Whoever comes back goes on reading, whatever a busy school says.
    if (this.rows.length > 0) return;
    this.failure = failure;
    this.rowsState = LoadState.Error;
  }

  private setNavData(navData: NavBean[]): void {
    this.isNavDue = false;
    this.navData = navData;
  }

  private setBannerData(banners: BannerBean[]): void {
    this.isBannerDue = false;
    this.bannerData = banners;
  }

  private setCountDownData({ down_setting }: HomeCountDownReply): void {
    this.countDownData = down_setting;
  }

  private finish(): void {
    this.isLoading = false;
    this.isHeaderRefreshing = false;
  }
}
