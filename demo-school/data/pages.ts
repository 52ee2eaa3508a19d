/*
 * Builds what the school shows around its lessons: a launch advert, custom and landing pages,
 * posters, the site directory, phone instructions and reasons for reports. `pageData` gathers
 * these into records keyed by id and leaves leads and reports empty, to be filled later. The long
 * page texts are constants further down, made once while the module loads. `pageData` reads them
 * when it is called, so it must not be called before loading has finished, or they would not be
 * initialised yet.
 */
import { media, richText } from "./media.ts";

/** The advert that phone builds open with. */
export interface LaunchAdvert {
  id: number;
  type: number;
  up_type: number;
  up_img: string;
  watch_time: number;
  is_allow: number;
  link: string;
  title: string;
  content_type: number;
  content_type_id: number;
  app_id: string;
  app_secret: string;
  clicks: number;
}

export interface LandingPage {
  id: number;
  background_image: string;
  btn_title: string;
  /** `type`: 1 mobile, 2 line, 3 text. */
  land_page_attr: { id: number; type: number; title: string }[];
  /** Visits for each channel. */
  visits: Record<string, number>;
}

export interface Lead {
  id: number;
  land_page_id: number;
  channel_id: string;
  /**
   * Typed as unknown, so code that reads it has to check its shape first.
   */
  content: unknown;
  created_at: number;
}

/** A school of the site directory, for builds that serve many schools. */
export interface Site {
  id: number;
  site_name: string;
  show_pc: string;
  logo: string;
  /** The host of its API. */
  fqdn?: string;
}

/** A comment that a learner has reported. */
export interface Report {
  id: number;
  learner_id: number;
  type: string;
  type_id: number;
  reason_id: number;
  text: string;
  created_at: number;
}

/** The address behind a short link, whose code is the id. */
export interface ShortLink {
  id: number;
  url: string;
}

export function pageData() {
  // The address has a path and a query but no host, so whoever follows it has to resolve it
  // against a host.
  const shortLinks: Record<string, ShortLink> = {
    1: { id: 1, url: "/h5/classes_detail?id=201" },
  };
  const adverts: Record<string, LaunchAdvert> = {
    1: {
      id: 1,
      type: 3,
      up_type: 1,
      up_img: media("launch.jpg"),
      watch_time: 3,
      is_allow: 1,
      link: "",
      title: "",
      content_type: 1,
      content_type_id: 101,
      app_id: "",
      app_secret: "",
      clicks: 0,
    },
  };
  // Both contents are finished HTML. The first mixes `richText` output with hand-written markup
  // and inline styles. The second brings its own style block, with selectors such as `*` and
  // `body` that reach beyond its own elements: put straight into another page, it would restyle
  // that page too.
  const customPages: Record<string, { id: number; name: string; content: string }> = {
    1: {
      id: 1,
      name: "开学季活动说明",
      content: SEASON_OFFER,
    },
    2: { id: 2, name: "初级会计冲刺营", content: CAMP },
  };
  // A field's id and its type are separate numbers: the name field has id 1 but type 2, and the
  // mobile field has id 2 but type 1. Code that looks for the phone number has to go by the type.
  const landingPages: Record<string, LandingPage> = {
    1: {
      id: 1,
      background_image: media("landing.jpg"),
      btn_title: "免费领取备考资料",
      land_page_attr: [
        { id: 1, type: 2, title: "姓名" },
        { id: 2, type: 1, title: "手机号" },
        { id: 3, type: 3, title: "想学什么" },
      ],
      visits: {},
    },
  };
  const leads: Record<string, Lead> = {};
  const posters: Record<string, { id: number; img: string }> = {
    1: { id: 1, img: media("poster-1.jpg") },
    2: { id: 2, img: media("poster-2.jpg") },
  };
  const sites: Record<string, Site> = {};
  // Numbers the sites in the order of the calls, so a new one belongs at the end if the others are
  // to keep their ids. It takes a bare file name for the logo and passes it through `media`
  // itself. No host for an API is set here, which leaves `fqdn` undefined.
  const site = (site_name: string, show_pc: string, logo: string) => {
    const id = Object.keys(sites).length + 1;
    sites[id] = { id, site_name, show_pc, logo: media(logo) };
  };
  site("禾屿学堂", "www.heyu.example", "logo.png");
  site("云麓书院", "www.yunlu.example", "site-2.png");
  site("小舟职业学校", "www.xiaozhou.example", "site-3.png");

  const supervisions: Record<string, { id: number; device: string; supervision: string }> = {};
  // The inner call lists the pairs of device and steps, and the outer one adds their position from
  // 0, so the first device gets id 1 and the fifth gets 5. These keys are not whole numbers, so
  // they keep the order in which they are written; moving one changes the ids.
  for (const [index, [device, steps]] of Object.entries(SUPERVISION).entries()) {
    supervisions[index + 1] = {
      id: index + 1,
      device,
      supervision: richText(`# ${device}手机设置方法\n${steps}`),
    };
  }
  // A reason's id is its place in the list plus one, from 1 for 广告或垃圾信息 to 6 for 其他. A reason
  // inserted in the middle would shift those after it, and a stored `reason_id` would then point
  // to another reason.
  const reportReasons = [
    "广告或垃圾信息",
    "辱骂、人身攻击",
    "色情低俗",
    "虚假信息",
    "泄露他人隐私",
    "其他",
  ].map((name, index) => ({ id: index + 1, name }));
  // The list of reasons is turned into a record keyed by id here, to match the other collections.
  return {
    shortLinks,
    adverts,
    customPages,
    landingPages,
    leads,
    posters,
    sites,
    supervisions,
    reports: {} as Record<string, Report>,
    reportReasons: Object.fromEntries(reportReasons.map((reason) => [reason.id, reason])),
  };
}

/** Has everything that the school's editor can put on a page. */
const SEASON_OFFER = `${richText(`! banner-2.jpg
    # 开学季，一起重新开始
    活动期间报名任意带班课，赠送错题本一册；邀请一位朋友同学，双方各得 200 积分。
    # 报得早，省得多`)}
  <table style="width:100%;border-collapse:collapse;text-align:center">
    <tr style="background:#fff4df"><th style="padding:10px">报名时间</th><th>立减</th><th>再送</th></tr>
    ${[
      ["第一周", "¥200", "错题本、真题册"],
      ["第二周", "¥100", "错题本"],
      ["第三周", "¥50", "—"],
    ]
      .map(
        (cells) =>
          `<tr style="border-bottom:1px solid #ededed"><td style="padding:10px">${cells.join("</td><td>")}</td></tr>`,
      )
      .join("")}
  </table>
  <h3>先听一节</h3>
  <video controls width="1280" height="720" poster="${media("lesson-11.jpg")}" src="${media("lesson-11.mp4")}"></video>
  <h3>参加方法</h3>
  <ol>
    <li>在课程页点击“立即报名”；</li>
    <li>付款后，礼品随教材一起寄出；</li>
    <li>每位学员限领一份。</li>
  </ol>
  <p>还没想好？<a href="/h5/landing/1/season">先免费领取备考资料</a></p>`;

/**
 * The values hold the steps alone, because `pageData` puts a heading with the device's name in
 * front of them. The key is thus both the stored device name and a part of the visible title.
 */
const SUPERVISION: Record<string, string> = {
  华为: `打开“设置”，进入“健康使用手机”，选择“孩子使用”。
    设置密码后，在“应用限额”里为游戏和视频设定每天的时长，把禾屿学堂设为“始终允许”。`,
  小米: `打开“设置”，进入“屏幕使用时间”，打开右上角的“屏幕时间管理”。
    选择需要限制的应用，设定时长；再打开“设备停用时间”，保证按时睡觉。`,
  OPPO: `打开“设置”，进入“数字健康与家长守护”，选择“孩子使用”。
    按提示绑定家长手机，就可以远程查看使用时长。`,
  vivo: `打开“设置”，进入“屏幕使用时间”，选择“儿童守护”。
    设置密码，勾选允许使用的应用。`,
  苹果: `打开“设置”，进入“屏幕使用时间”，轻点“锁定屏幕使用时间设置”。
    在“App 限额”里添加类别和时长，在“始终允许”里加入禾屿学堂。`,
};

/**
 * Makes one linked card for the offers of `CAMP`. It has to stand above that constant, whose
 * template calls it while the module loads; below it, loading would fail. The price is printed as
 * given, so 598 reads ¥598. Name and text go into the markup unchanged, so a character with a
 * meaning in HTML must already be written as an entity.
 */
const camp = (id: number, name: string, price: number, text: string) =>
  `<a class="offer" href="/h5/course_detail?id=${id}"><h3>${name}</h3><p>${text}</p><b>¥${price}</b></a>`;

/** Has a design of its own. */
const CAMP = `<style>
  :root { --green: #0a7d5a; }
  * { margin: 0; padding: 0; box-sizing: border-box; }
  body { background: #eaf6f1; }
  .places, .join { position: fixed; right: 0; left: 0; display: flex; align-items: center; background: #fff; }
  .places { top: 0; gap: 24px; height: 44px; padding: 0 16px; }
  .places a { color: var(--green); text-decoration: none; }
  .join { bottom: 0; justify-content: center; height: 64px; }
  .join a { padding: 10px 48px; border-radius: 24px; color: #fff; background: var(--green); text-decoration: none; }
  .hero { padding: 110px 16px 66px; text-align: center; color: #fff; background: linear-gradient(135deg, #065a40, #0a7d5a); }
  section { max-width: 900px; margin: auto; padding: 60px 16px 0; }
  section:last-of-type { min-height: 100vh; }
  .offers { display: grid; gap: 12px; padding-top: 12px; }
  @media (min-width: 700px) { .offers { grid-template-columns: repeat(3, 1fr); } }
  .offer { padding: 16px; border-radius: 12px; color: #234; background: #fff; text-decoration: none; }
  .offer p { margin: 8px 0; }
  .offer b { font-size: 20px; color: #c2410c; }
</style>
<nav class="places"><a href="#plan">安排</a><a href="#price">价格</a></nav>
<div class="hero"><h1>初级会计冲刺营</h1><p>二十一天，把考点再过一遍</p></div>
<section id="plan"><h2>安排</h2><img src="${media("banner-2.jpg")}" style="width: 100%; margin-top: 12px">
  <p>第一周梳理考点，第二周每天一套真题，第三周讲评错题。</p></section>
<section id="price"><h2>价格</h2><div class="offers">
  ${camp(101, "零基础精讲班", 598, "从头学起")}
  ${camp(102, "真题精练班", 299, "学过一遍")}
  ${camp(104, "考前直播课", 99, "只差临门一脚")}
</div></section>
<div class="join"><a href="/h5/course_detail?id=101">立即报名</a></div>`;
