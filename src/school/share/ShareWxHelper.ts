import { when } from "mobx";
import { type PlainRecord, readFile, toRecord } from "../../core/beans";
import { stayHere } from "../../core/errand";
import { type ShareWxCard, ShareWxType } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { path } from "../../core/http/path";
import { inTime } from "../../core/onDemand";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteParams } from "../../core/router/routes";
import { checkEmpty } from "../../core/text/checkEmpty";
import { globalStore } from "../globalStore";
import { TeacherApi } from "../teacher/TeacherApi";

/** Inside WeChat's browser each page is forwarded with a card of its own: a course with its title and picture, say. */

type PageCard = Omit<ShareWxCard, "share_type">;

/** The home page and the checkout leave the card of the page before. */
const excludeRoute = ["pay", "payMiddle", "index"];

/** What each page shows; features can't be imported here, so their paths stand here again. */
const pageCards: Record<string, (id: string) => Promise<PageCard>> = {
  goodsDetail: async (id) => {
    const goods = await ask(path`api/app/goods/detail/${id}`);
    return card(goods.goods, goods.instruction, goods.cover_img);
  },
  clockinDetail: async (id) => {
    const challenge = await ask(path`api/app/clockIn/take/info/${id}`, {
      goLoginAction: "replace",
      clearSchool: false,
    });
    return card(challenge.title, "快来参加打开活动吧！", challenge.cover_img);
  },
  courseDetail: async (id) => {
    const course = toRecord((await ask(path`api/app/courseInfo/basis_id=${id}`)).info);
    return card(course.title, "我在这里发现了一门课程，快来看看吧~", course.cover_img);
  },
  teacherDetail: async (id) => {
    const [head, detail] = await Promise.all([
      TeacherApi.getTeacherHeadInfo(id),
      TeacherApi.getTeacherDetailInfo(id),
    ]);
    const { real_name, teacher_name, avatar } = head.teacher ?? {};
    return card(real_name || teacher_name, detail.intro, avatar);
  },
  newsDetail: async (id) => {
    const news = toRecord(
      await Http.postToRead("api/app/information/detail", { information_id: id }),
    );
    return card(news.title, news.description, news.thumb_img);
  },
  classesDetail: async (id) => {
    const course = toRecord((await ask(path`api/app/stateSchool/class/show/${id}`)).info);
    return card(course.name, "我加入了这个班级，快来看看吧~", course.cover_image);
  },
};

const ask = async (address: string, options?: HttpOptions): Promise<PlainRecord> =>
  toRecord(await Http.get(address, {}, options));

const card = (title: unknown, description: unknown, picture: unknown): PageCard => ({
  web_title: String(title ?? ""),
  web_description: String(description ?? ""),
  mobile_logo: readFile(picture),
});

const wxCards = inTime(() => import("./shareWx"));

async function share(card: ShareWxCard): Promise<void> {
  const { shareWx } = await wxCards();
  await shareWx(card);
}

/** The school has an official account, under which its pages may set cards. */
function hasCards(): boolean {
  const { configs, oauthConfig } = globalStore.configStore;
  return NativeAction.isWeiXin() && !checkEmpty(configs) && oauthConfig.mpLogin.is_available === 1;
}

export const ShareWxHelper = {
  /** The first page has no navigation before it, and the settings may come later than it. */
  begin: (): void => void when(hasCards, ShareWxHelper.config),

  /** Sets the card of the current route; called on every navigation. */
  config(): void {
    if (!hasCards()) return;
    const { name = "", params = {} } = globalRouter.getCurrentRoute() ?? {};
    if (ShareWxHelper.inExcludeRoute(name)) return;
    if (!ShareWxHelper.configSpecify(name, params)) ShareWxHelper.configNormal();
  },

  inExcludeRoute: (name: string): boolean => excludeRoute.includes(name),

  /** Starts the card of a page that has its own; false for any other route. */
  configSpecify(name: string, params: RouteParams): boolean {
    const pageCard = Object.hasOwn(pageCards, name) ? pageCards[name] : undefined;
    if (!pageCard) return false;
    const here = stayHere();
    pageCard(String(params.id ?? ""))
      // An answer that comes late must not replace the card of the next page.
      .then((card) => here(() => share({ share_type: ShareWxType.SPECIFY, ...card })))
      .catch(() => {});
    return true;
  },

  configNormal(): boolean {
    share({ share_type: ShareWxType.NORMAL }).catch(() => {});
    return true;
  },
};
