/*
 * Builds what a page needs in order to be shared: card texts and pictures, links, QR codes and
 * posters. The general card route picks the source table by a type number and stores a short link
 * for the page's address. Courses and check-in activities have routes of their own, with links
 * built from the request's origin.
 */
import { createHash } from "node:crypto";
import { asOwnClass } from "../aliases.ts";
import { formatDay } from "../clock.ts";
import { clockInDetail } from "../clockIns.ts";
import { media } from "../data/media.ts";
import { drawGroupPoster } from "../posters.ts";
import { qrCode } from "../qrCode.ts";
import { type Call, find, get, insert, int, post, refuse, text } from "../router.ts";
import { chatOf } from "../trainingClasses.ts";

/** What the share card of a page shows. */
function content(
  { data }: Call,
  type: number,
  id: string | undefined,
): [title: string, detail: string, cover: string] {
  // The number picks the table in which the id is looked up, so the same id means different things
  // under different types. Each case returns title, detail and cover in this order, which the
  // route unpacks by position.
  switch (type) {
    case 1: {
      // Type 1 covers goods and e-books. Goods are tried first, so an id found in both tables
      // gives the goods.
      const goods = data.goods[id ?? ""];
      if (goods) return [goods.name, goods.instruction, goods.cover_img];
      const ebook = find(data.ebooks, id, "商品");
      return [ebook.name, ebook.brief, ebook.cover_img];
    }
    case 2: {
      const { name, instruction } = find(data.documents, id, "文档");
      // No cover is read from a document, so the logo stands in for it.
      return [name, instruction, media("logo.png")];
    }
    case 3: {
      const article = find(data.articles, id, "资讯");
      return [article.title, article.description, article.thumb_img];
    }
    case 4: {
      const { title, content, resources } = find(data.posts, id, "帖子");
      // A post may lack a title or pictures, so each has a fallback. The text is cut to its first
      // 60 characters.
      return [title || "圈子里的新帖子", content.slice(0, 60), resources[0] ?? media("logo.png")];
    }
    case 5: {
      const teacher = find(data.teachers, id, "讲师");
      return [`${teacher.real_name}老师`, teacher.marketing_language, teacher.avatar];
    }
    case 6: {
      const pack = find(data.lessonPacks, id, "课时包");
      return [pack.name, "按你的节奏约课，一位老师陪到底。", pack.cover_img];
    }
    case 7: {
      const item = find(data.coursePackages, id, "课程包");
      return [
        item.package_name,
        `${item.course_ids.length} 门课程组合，比单买更划算。`,
        item.cover_img,
      ];
    }
    case 9: {
      const item = find(data.classes, id, "班级");
      return [item.name, item.marketing_language, item.cover_image];
    }
    case 10: {
      const lesson = find(data.microLessons, id, "微课");
      return [lesson.title, lesson.course_details, lesson.cover_img];
    }
    // Numbers without a case, 8 among them, end here.
    default:
      return refuse("该内容暂不支持分享");
  }
}

/** The short address of a page that is shared. */
function shorten({ data, origin }: Call, url: string): string {
  // An address that was shortened before keeps its link, so sharing a page again doesn't add rows.
  // The match is exact: the same page with another query string gets a link of its own.
  const known = Object.values(data.shortLinks).find((link) => link.url === url);
  // The id of the stored row is the code in the link: row 12 gives /h5/s?n=12.
  return `${origin}/h5/s?n=${(known ?? insert(data.shortLinks, { url })).id}`;
}

export const shareRoutes = [
  get("api/app/share/content/:id", (call) => {
    const { query, params, origin } = call;
    // The content is looked up before the address is shortened, so a type that can't be shared is
    // refused without leaving a short link behind.
    const [title, detail, cover_img] = content(call, int(query.type), params.id);
    // Without an address from the page, the card leads to the root of the site.
    const url = text(query.url) || `${origin}/`;
    return {
      title,
      detail,
      content: "",
      url,
      short_url: shorten(call, url),
      cover_img,
    };
  }),

  get("api/app/share/:course", ({ data, params, query, origin }) => {
    const course = find(data.courses, params.course, "课程");
    // The source from the query goes through int, so just a number reaches the link. This route
    // stores no short link.
    return {
      title: course.title,
      content: "我在禾屿学堂发现了一门好课，一起来学吧！",
      url: `${origin}/h5/course-detail?id=${course.id}&share_source=${int(query.source)}`,
      short_url: "",
      cover_img: course.cover_img,
    };
  }),

  get("api/app/shareTemplate/list", ({ data }) => Object.values(data.posters)),

  post("api/app/shareTemplate/sharePic", ({ data, body }) =>
    find(data.posters, body.template_id, "海报"),
  ),

  post("api/app/getBase64", ({ body }) => ({
    base64: qrCode(text(body.url) || refuse("链接不能为空")).toString("base64"),
  })),

  /** What leads a learner from a bought class to its group chat. */
  get("api/app/stateSchool/class/qrcode/:id", (call) => {
    const item = find(call.data.classes, call.params.id, "班级");
    // The id is given in the form that asOwnClass makes, the one that the leave route of the study
    // pages reads back. It comes after the chat fields, so it would win over one of the same name.
    return { ...chatOf(item), min_class_id: asOwnClass.of(item.id) };
  }),

  get("api/app/spell/group/share/:group", (call) => ({
    share_url: drawGroupPoster(call, find(call.data.groups, call.params.group, "该团")),
  })),

  get("api/app/clockIn/app/share/content/:id", ({ data, params, origin, learner }) => {
    const { id, title, cover_img } = find(data.clockIns, params.id, "打卡活动");
    // The link carries the learner's id as its source, or 0 when a guest shares.
    return {
      title,
      content: "一个人容易放弃，一起打卡吧！",
      url: `${origin}/h5/clockin_detail?id=${id}&share_source=${learner?.id ?? 0}`,
      cover_img,
    };
  }),

  get("api/app/clockIn/share/poster/:id", (call) => {
    const { data, params, origin } = call;
    const activity = find(data.clockIns, params.id, "打卡活动");
    // The QR code holds the activity's address without a share_source and goes out as bare base64,
    // with no data prefix. The bonus is divided by 100 for display, so 1250 reads 12.5元.
    return {
      title: activity.title,
      template_img: activity.poster_img,
      code_pic: qrCode(`${origin}/h5/clockin_detail?id=${activity.id}`).toString("base64"),
      money_award: `${activity.bonus / 100}元`,
      start_date: formatDay(activity.start_time),
      end_date: formatDay(activity.end_time),
      join_num: `${clockInDetail(call, activity).user_num}人`,
    };
  }),

  /** The signature that the web build needs to set its share card inside WeChat. */
  post("api/app/getWechatSign", ({ data, body, now }) => ({
    appId: data.available.oauthConfig.mpLogin.appId,
    timestamp: now,
    noncestr: "heyu",
    sign: createHash("sha1").update(text(body.url)).digest("hex"),
  })),
];
