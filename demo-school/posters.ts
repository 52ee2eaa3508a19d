import { readFileSync } from "node:fs";
import type { Data } from "./data/index.ts";
import { qrCode } from "./qrCode.ts";
import type { Call } from "./router.ts";

/** The posters of affiliates. Whoever follows the code belongs to the one who shared it. */

export interface Subject {
  title: string;
  /** Beside the code. */
  note: string;
  /** "/demo/media/course-101.jpg" */
  cover: string;
  /** Of the app, with its parameters: "course_detail?id=101". */
  page: string;
}

const LOOKS = [
  { top: "#F08A24", foot: "#D9540F" },
  { top: "#2E9385", foot: "#1C6A60" },
];
const LETTERS = 14;

/** Two pictures to choose from. */
export function drawPosters(call: Call, subject: Subject): string[] {
  const { learner, origin } = call;
  const link = `${origin}/h5/${subject.page}distribute_uid=${learner?.id}&share_source=1`;
  return LOOKS.map((look) => {
    const svg = draw(call, subject, link, look);
    return `data:image/svg+xml;base64,${Buffer.from(svg).toString("base64")}`;
  });
}

function draw(
  { learner }: Call,
  { title, note, cover }: Subject,
  link: string,
  { top, foot }: (typeof LOOKS)[number],
): string {
  const lines = [title.slice(0, LETTERS), title.slice(LETTERS, LETTERS * 2)];
  if (title.length > LETTERS * 2) lines[1] = `${lines[1]?.slice(0, -1)}…`;
  const words = (y: number, size: number, content: string, rest = "") =>
    `<text x="56" y="${y}" font-size="${size}" ${rest}>${asXml(content)}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="1001" viewBox="0 0 750 1001" font-family="PingFang SC, Noto Sans SC, Noto Sans CJK SC, sans-serif" font-weight="700">
    <linearGradient id="ground" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${foot}"/></linearGradient>
    <clipPath id="frame"><rect x="56" y="126" width="638" height="430" rx="20"/></clipPath>
    <rect width="750" height="1001" fill="url(#ground)"/>
    <g fill="#fff">
      ${words(88, 38, "禾屿学堂")}
      ${lines.map((line, index) => words(628 + index * 60, 44, line)).join("")}
    </g>
    <rect x="56" y="126" width="638" height="430" rx="20" fill="#fff" fill-opacity="0.2"/>
    <image x="56" y="126" width="638" height="430" clip-path="url(#frame)" href="${embed(cover)}"/>
    <rect y="741" width="750" height="260" fill="#fff"/>
    <image x="510" y="771" width="200" height="200" style="image-rendering:pixelated" href="data:image/png;base64,${qrCode(link).toString("base64")}"/>
    <g fill="#333">${words(842, 34, `${learner?.nickname} ${note}`)}</g>
    <g fill="#6B6B6B" font-weight="400">${words(896, 26, "长按识别二维码，马上查看")}</g>
  </svg>`;
}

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
