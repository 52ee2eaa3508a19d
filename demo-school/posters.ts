/*
 * Turns a subject (a title, a cover, a note and a page of the app) into a PNG and returns its
 * address among the uploads. subjectOf builds the subject from an id, or a caller takes
 * INVITATION; drawPosters and drawGroupPoster then put the learner's id into the page's
 * parameters. Both end in draw, which lays out an SVG with a QR code, renders it and stores the
 * result in data.uploads. Covers and fonts are read by relative paths, so the process has to run
 * in the directory that holds demo-school and node_modules.
 */
import { readFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import { renderSVG } from "uqr";
import type { Group } from "./data/groupBuys.ts";
import type { Data } from "./data/index.ts";
import { type Call, find, insert, refuse } from "./router.ts";

/** Pictures that learners pass on, with a code that opens what they show. */

export interface Subject {
  title: string;
  /** Beside the code. */
  note: string;
  hint?: string;
  /** "/demo/media/course-101.jpg" */
  cover: string;
  /** Of the app, with its parameters: "course_detail?id=101". */
  page: string;
}

interface Look {
  /** Colours of the ground. */
  top: string;
  foot: string;
  /** For a width of 750. */
  height: number;
}

/**
 * Per line of the title: 14 full-width characters at size 44 take 616 of the 638 units between the
 * margins.
 */
const LETTERS = 14;

const fontFiles = ["Bold", "Regular"].map(
  (weight) => `node_modules/@embedpdf/fonts-sc/fonts/NotoSansHans-${weight}.otf`,
);

/** Two posters for an affiliate to choose from. Whoever follows their code becomes the affiliate's customer. */
export function drawPosters(call: Call, subject: Subject): string[] {
  // Parameters are appended without a separator, so a subject's page has to end in "?" or "&":
  // "course_detail?id=101&" becomes "course_detail?id=101&distribute_uid=2&share_source=1".
  const page = `${subject.page}distribute_uid=${call.learner?.id}&share_source=1`;
  const looks = [
    { top: "#F08A24", foot: "#D9540F", height: 1001 },
    { top: "#2E9385", foot: "#1C6A60", height: 1001 },
  ];
  return looks.map((look) => draw(call, { ...subject, page }, look));
}

/** Invites to a group that buys together. */
export function drawGroupPoster(call: Call, group: Group): string {
  const { data, learner } = call;
  const { item_id, user_num, spell_price } = find(data.groupOffers, group.offer_id, "拼团活动");
  // The spread comes first, so only title and cover survive from the item. The price is kept in
  // hundredths: 9900 reads ¥99.
  const invitation = {
    ...(subjectOf(data, String(item_id)) ?? refuse("商品不存在")),
    note: "邀你拼团",
    hint: `${user_num}人团 ¥${spell_price / 100}，长按识别二维码`,
    page: `group_detail?group_id=${group.id}&invite_uid=${learner?.id}&join_from=7&share_source=${learner?.id}`,
  };
  return draw(call, invitation, { top: "#EE6A4C", foot: "#C93A20", height: 844 });
}

function draw(
  { data, learner, origin }: Call,
  subject: Subject,
  { top, foot, height }: Look,
): string {
  const { title, note, hint = "长按识别二维码，马上查看", cover, page } = subject;
  const code = renderSVG(`${origin}/h5/${page}`, { border: 0 });
  const lines = [title.slice(0, LETTERS), title.slice(LETTERS, LETTERS * 2)];
  // A title of 30 letters fills both lines; the last letter of the second gives way to the
  // ellipsis, which keeps that line at 14.
  if (title.length > LETTERS * 2) lines[1] = `${lines[1]?.slice(0, -1)}…`;
  const words = (y: number, size: number, content: string, rest = "") =>
    `<text x="56" y="${y}" font-size="${size}" ${rest}>${asXml(content)}</text>`;
  // Top of the white panel, from which the rest is placed. A height of 1001 gives 741: the cover
  // spans 126 to 556, the title's baselines are 628 and 688.
  const end = height - 260;
  const frame = `x="56" y="126" width="638" height="${end - 311}"`;
  // Later shapes paint over earlier ones, so the pale rect shows wherever the cover, fitted whole
  // by default, leaves its frame empty.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="${height}" viewBox="0 0 750 ${height}" font-family="Noto Sans Hans" font-weight="700">
    <linearGradient id="ground" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${foot}"/></linearGradient>
    <clipPath id="frame"><rect ${frame} rx="20"/></clipPath>
    <rect width="750" height="${height}" fill="url(#ground)"/>
    <g fill="#fff">
      ${words(88, 38, "禾屿学堂")}
      ${lines.map((line, index) => words(end - 113 + index * 60, 44, line)).join("")}
    </g>
    <rect ${frame} rx="20" fill="#fff" fill-opacity="0.2"/>
    <image ${frame} clip-path="url(#frame)" href="${embed(cover)}"/>
    <rect y="${end}" width="750" height="260" fill="#fff"/>
    ${code.replace("<svg", `<svg x="504" y="${end + 35}" width="190" height="190"`)}
    <g fill="#333">${words(end + 101, 34, `${learner?.nickname.slice(0, 8)} ${note}`)}</g>
    <g fill="#6B6B6B" font-weight="400">${words(end + 155, 26, hint)}</g>
  </svg>`;
  const picture = new Resvg(svg, { font: { loadSystemFonts: false, fontFiles } }).render().asPng();
  const base64 = picture.toString("base64");
  // Compared by content: drawing an identical poster again returns the upload that exists instead
  // of adding another.
  const known = Object.values(data.uploads).find((upload) => upload.base64 === base64);
  return `/demo/uploads/${(known ?? insert(data.uploads, { name: title, type: "image/png", base64 })).id}`;
}

/**
 * One pass over the text, so the "&" of a reference just written isn't escaped again: "<" becomes
 * "&#60;".
 */
const asXml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.codePointAt(0)};`);

/** A picture in a picture can't be loaded from elsewhere. */
const embed = (address: string) =>
  `data:image/jpeg;base64,${readFileSync(address.replace("/demo/", "demo-school/")).toString("base64")}`;

/** What a poster of a thing shows, whatever its kind. */
export function subjectOf(data: Data, id: string | undefined): Subject | undefined {
  const key = String(id);
  const named = (page: string, title: string, cover: string): Subject => ({
    title,
    cover,
    note: "推荐给你",
    page: `${page}?id=${key}&`,
  });
  // The collections are tried in turn and the first that holds the key wins; if none does, the
  // result is undefined.
  const { courses, goods, ebooks, classes, lessonPacks, coursePackages } = data;
  const course = courses[key];
  if (course) return named("course_detail", course.title, course.cover_img);
  const thing = goods[key];
  if (thing) return named("goods_detail", thing.name, thing.cover_img);
  const ebook = ebooks[key];
  if (ebook) return named("ebooks_detail", ebook.name, ebook.cover_img);
  const training = classes[key];
  if (training) return named("classes_detail", training.name, training.cover_image);
  const pack = lessonPacks[key];
  if (pack) return named("classPackageDetail", pack.name, pack.cover_img);
  const bundle = coursePackages[key];
  return bundle && named("packageCourseDetail", bundle.package_name, bundle.cover_img);
}

export const INVITATION: Subject = {
  title: "分享好课，一起赚佣金",
  note: "邀请你加入",
  cover: "/demo/media/about-us.jpg",
  page: "distribute_recruit?",
};
