/*
 * Builds a catalogue of pictures as data: a file name, a pixel size and an HTML body for each,
 * ready to be rendered elsewhere. Small string helpers make positioned layers, and the builders
 * stack them into covers, banners, icons and posters in a palette chosen by subject. Later layers
 * paint over earlier ones, so the order of the pieces in a template matters. Everything is built
 * while the module loads, so an error in one builder stops the import. The course covers must
 * exist before the package covers, which look them up by file name and reuse their bodies.
 */
import { qrCode } from "../qrCode.ts";
import { type GlyphName, glyphs, mark } from "./icons.ts";
import { type MotifName, motifs } from "./motifs.ts";
import { type Palette, palettes } from "./palettes.ts";
import { headTeacher, learners, portrait, teachers } from "./people.ts";

/**
 * One picture to be drawn. The bodies place their layers absolutely, mostly in pixels worked out
 * for this exact width and height, so changing a size means revisiting the offsets in its body
 * too.
 */
export interface Picture {
  /**
   * Name with its extension. For course covers it is also the key by which packageCover finds
   * them.
   */
  file: string;
  width: number;
  height: number;
  /** HTML. */
  body: string;
  /** Of a JPEG. */
  quality?: number;
}

/**
 * Derived from the keys of the palettes, so a new palette becomes a valid subject at once, and
 * removing one makes the calls that name it fail to compile.
 */
type Subject = keyof typeof palettes;

/**
 * Motifs draw in a square of 320 units, and the style given here decides where that square lands
 * and how large it is. Callers pass equal width and height; in any other shape the SVG would keep
 * its proportions and leave empty margins.
 */
const art = (motif: MotifName, p: Palette, style: string) =>
  `<svg viewBox="0 0 320 320" style="position:absolute;${style}">${motifs[motif](p)}</svg>`;

/** Seen at the width of a thumb, so the title is short and large. The app's back button covers the upper left corner. */
function cover(
  file: string,
  subject: Subject,
  motif: MotifName,
  title: string,
  label: string,
): Picture {
  const p = palettes[subject];
  // A title with a line break gets the smaller type: two lines of 76px at 1.16 take about 176px,
  // measured up from the bottom edge. Only the presence of a break is tested, so three lines would
  // get the same size and climb further.
  const size = title.includes("\n") ? 76 : 84;
  // The layers run from back to front: ground, pale circle, motif, then label and title. The text
  // is anchored to the bottom left, so a taller title grows upwards and pushes the label up with
  // it. Appending 55 to the ink colour makes a shadow of one third opacity, which works only while
  // that colour is a six-digit hex value.
  const body = `<div style="position:absolute;inset:0;background:${p.ground}"></div>
    <div style="position:absolute;right:-60px;top:-40px;width:470px;height:470px;border-radius:50%;background:${p.light};opacity:.55"></div>
    ${art(motif, p, "right:14px;top:62px;width:338px;height:338px")}
    <div style="position:absolute;left:38px;bottom:40px">
      <div style="width:max-content;margin-bottom:8px;padding:6px 18px 8px;border-radius:30px;background:${p.ink};color:#fff;font-size:25px;font-weight:700">${label}</div>
      <div style="color:#fff;font-size:${size}px;line-height:1.16;font-weight:900;white-space:pre;letter-spacing:1px;text-shadow:0 3px 0 ${p.ink}55">${title}</div>
    </div>`;
  return { file, width: 660, height: 440, body };
}

/**
 * Must stay above the list that calls packageCover: those calls read this constant during loading,
 * and reading it before it is set would throw. A renamed file here also has to be renamed in the
 * packages that list it.
 */
const covers: Picture[] = [
  cover("course-101.jpg", "finance", "milkTea", "零基础\n学会计", "初级实务"),
  cover("course-102.jpg", "finance", "scales", "经济法\n串讲", "考点速记"),
  cover("course-103.jpg", "finance", "calculator", "出纳\n实操", "上岗就用"),
  cover("course-104.jpg", "teaching", "blackboard", "教资\n笔试", "全程直播"),
  cover("course-105.jpg", "teaching", "interview", "面试\n小班", "人人上台"),
  cover("course-106.jpg", "civil", "stopwatch", "行测\n提速", "30 天训练"),
  cover("course-107.jpg", "civil", "essay", "申论\n批改营", "逐句精改"),
  cover("course-108.jpg", "exam", "book", "英语\n真题", "考研阅读"),
  cover("course-109.jpg", "exam", "timeline", "政治\n冲刺", "五晚串讲"),
  cover("course-110.jpg", "skill", "terminal", "Python\n入门", "零基础"),
  cover("course-111.jpg", "skill", "spreadsheet", "Excel\n实战", "少加班"),
  cover("course-112.jpg", "design", "film", "短视频\n剪辑", "一部手机"),
  cover("course-113.jpg", "design", "pen", "UI 设计\n集训", "杭州面授"),
  cover("course-114.jpg", "building", "crane", "二建\n实务", "现场讲规范"),
  cover("course-115.jpg", "building", "extinguisher", "消防\n实训", "成都面授"),
  cover("course-116.jpg", "health", "health", "健康\n管理师", "三级全程"),
  cover("course-117.jpg", "teaching", "voice", "普通话\n二甲", "每天跟读"),
  cover("course-118.jpg", "health", "brush", "硬笔\n书法", "一天一字"),
  cover("course-119.jpg", "finance", "onAir", "新大纲\n解读", "公开课"),
  cover("course-120.jpg", "teaching", "interview", "冷门题\n怎么答", "公开课"),
  cover("course-121.jpg", "civil", "stopwatch", "速算\n五法", "公开课"),
  cover("course-122.jpg", "skill", "resume", "一页纸\n简历", "公开课"),
  cover("course-123.jpg", "design", "film", "手机\n摄影", "2023 版"),
  cover("course-124.jpg", "finance", "notebook", "中级\n预习", "即将开售"),
  cover("course-125.jpg", "health", "calendar", "一周\n清单", "免费"),
  cover("course-126.jpg", "design", "megaphone", "带货\n陪跑", "首期 50 人"),
  cover("course-127.jpg", "finance", "resume", "财务岗\n求职", "随包赠送"),
  cover("course-128.jpg", "civil", "essay", "公文\n写作", "杭州两日"),
  cover("course-129.jpg", "teaching", "notebook", "教资\n保过班", "签约"),
  cover("course-130.jpg", "teaching", "desk", "教学\n技能", "双师课堂"),
  cover("course-131.jpg", "skill", "spreadsheet", "PPT\n汇报", "一页一件事"),
  cover("course-132.jpg", "building", "crane", "BIM\n建模", "集中实训"),
  cover("course-133.jpg", "exam", "interview", "考研\n复试", "签约辅导"),
  cover("course-134.jpg", "finance", "calculator", "自己\n报税", "免费"),
];

/**
 * A square cut from the 300 units of a portrait's width: 12 units are dropped on the left, and 12
 * + 276 = 288 leaves 12 on the right. Being square, it fills the 180 by 180 avatars without
 * distortion or margins.
 */
const HEAD = "12 18 276 276";

/**
 * Each teacher yields two pictures, a full portrait and an avatar of the head. The numbers in the
 * names come from the place in the array plus one, so inserting a teacher or learner in the middle
 * renames the files of those after them. The full portrait shrinks 300 by 446 units to 276 by 411
 * pixels, a scale of 0.92. The head teacher joins the learners' list only to share the same crop
 * and size, under a name without a number.
 */
const people: Picture[] = [
  ...teachers.flatMap((person, index) => [
    {
      file: `teacher-${index + 1}.jpg`,
      width: 276,
      height: 411,
      body: portrait(person, "0 0 300 446"),
    },
    {
      file: `teacher-${index + 1}-avatar.jpg`,
      width: 180,
      height: 180,
      body: portrait(person, HEAD),
    },
  ]),
  ...[
    ...learners.map((person, index) => ({ file: `avatar-${index + 1}.jpg`, person })),
    { file: "head-teacher-avatar.jpg", person: headTeacher },
  ].map(({ file, person }) => ({ file, width: 180, height: 180, body: portrait(person, HEAD) })),
];

/**
 * Like art, but for any drawing and any viewBox. The style lands inside a double-quoted attribute,
 * so it must not contain a double quote itself.
 */
const svg = (viewBox: string, content: string, style = "") =>
  `<svg viewBox="${viewBox}" style="position:absolute;${style}">${content}</svg>`;
/**
 * The basic layer of nearly all the pictures. The content goes in as raw HTML: it may hold nested
 * layers or a line break tag, and a literal angle bracket or ampersand in a text would have to be
 * written as an entity. Since the layer is positioned, absolute layers nested in it are measured
 * from its edges and not from those of the picture.
 */
const box = (style: string, content = "") =>
  `<div style="position:absolute;${style}">${content}</div>`;
/**
 * Returns two declarations without a closing semicolon, so it belongs at the end of a style, as in
 * the calls here. The half pixel between 3px and 3.5px softens the edge of each dot, and the
 * pattern repeats every 26px.
 */
const dots = (colour: string) =>
  `background-image:radial-gradient(${colour} 3px,transparent 3.5px);background-size:26px 26px`;

/** People stand at the lower edge, their shoulders cut off by it. */
const standing = (index: number, style: string) => {
  // Teachers are counted from 1, to match the numbers in their file names: standing(4, …) draws
  // the person of teacher-4.jpg. Reordering the teachers therefore changes who appears on the
  // covers, banners and pages.
  const person = teachers[index - 1];
  // Zero, a negative number or one past the end finds nobody and stops the whole module from
  // loading, so a wrong number shows up at once and not as a cover with a gap. The spread below
  // makes a copy with a transparent ground, leaving the shared teacher as it was for the
  // portraits. The view is 300 by 320 units, which is why callers give boxes about 1.067 times as
  // high as wide, such as 320 by 342.
  if (!person) throw new Error(`There is no teacher ${index}`);
  return box(style, portrait({ ...person, ground: "transparent" }, "0 20 300 320", false));
};

/**
 * Takes one or more teacher numbers, the first being the person in front. The parameter hides the
 * module's own list of the same name, so inside this function it means these numbers and not
 * pictures.
 */
function classCover(
  file: string,
  subject: Subject,
  people: number[],
  title: string,
  label: string,
): Picture {
  const p = palettes[subject];
  // A single teacher may be larger. With several, each is 240px wide but they stand 150px apart,
  // so neighbours overlap by 90px.
  const width = people.length > 1 ? 240 : 300;
  // People are placed from the right: the first at right 6px and bottom 0, the second at right
  // 156px and 14px lower. Reversing the finished strings paints the first one last and so in
  // front; it acts on the new array from map, not on the caller's list. The title follows the
  // people because they can meet: the second person's box starts at x = 264, while four characters
  // of 68px from x = 36 reach about x = 308.
  const body = `${box(`inset:0;background:${p.ink}`)}
    ${box(`right:-80px;bottom:-190px;width:560px;height:560px;border-radius:50%;background:${p.ground}`)}
    ${box(`left:0;right:0;top:0;height:110px;opacity:.16;${dots("#fff")}`)}
    ${people
      .map((person, index) =>
        standing(
          person,
          `right:${index * 150 + 6}px;bottom:${-index * 14}px;width:${width}px;height:${width * 1.067}px`,
        ),
      )
      .reverse()
      .join("")}
    ${box(`left:38px;top:52px;color:${p.accent};font-size:28px;font-weight:700`, label)}
    ${box("left:36px;top:104px;color:#fff;font-size:68px;line-height:1.2;font-weight:900;white-space:pre", title)}`;
  return { file, width: 660, height: 440, body };
}

/** The covers of its courses, fanned out. */
function packageCover(
  file: string,
  subject: Subject,
  courseFiles: string[],
  title: string,
): Picture {
  const p = palettes[subject];
  const cards = courseFiles
    .map((name, index) => {
      // Reuses the drawn cover, so a change to a course cover shows in its packages too. A name
      // that is not among the covers raises no error and leaves a card without a picture, so check
      // the spelling when editing a package.
      const body = covers.find((picture) => picture.file === name)?.body ?? "";
      // Turns the cards by -7, 0 and 7 degrees. A package of two gets -7 and 0, so it leans to the
      // left and leaves the third place empty.
      const turn = (index - 1) * 7;
      // The offsets have three places, so a package can hold at most three courses; a fourth would
      // have no position. The card keeps the cover's full 660 by 440 layout and is scaled as a
      // whole to 264 by 176, so the pixel offsets in the cover still fit. With the origin in the
      // upper left corner, left and top stay true picture pixels despite the scaling. Hidden
      // overflow cuts off the cover's circle, which reaches past its edges.
      return box(
        `left:${[14, 190, 392][index]}px;top:${[64, 42, 34][index]}px;width:660px;height:440px;overflow:hidden;border-radius:26px;
         transform-origin:0 0;transform:scale(.4) rotate(${turn}deg);box-shadow:0 10px 40px #0006;border:8px solid #fff`,
        body,
      );
    })
    .join("");
  // The cards are stacked in list order, the last on top. The dark strip takes the lowest 126px,
  // from y = 314 down, and the fanned cards end well above it. The badge counts the names that
  // were passed in, whether or not a cover was found for them.
  const body = `${box(`inset:0;background:${p.light}`)}${box(`inset:0;opacity:.5;${dots("#fff")}`)}${cards}
    ${box(`left:0;right:0;bottom:0;height:126px;background:${p.ink}`)}
    ${box("left:36px;bottom:32px;color:#fff;font-size:52px;font-weight:900", title)}
    ${box(`right:32px;bottom:34px;padding:6px 20px 9px;border-radius:40px;background:${p.accent};color:${p.ink};font-size:32px;font-weight:900`, `${courseFiles.length} 门课`)}`;
  return { file, width: 660, height: 440, body };
}

/**
 * Unlike classCover this takes a single teacher, so there is no overlap to manage, and a short
 * word for the kind of lesson goes in a disc.
 */
function packCover(
  file: string,
  subject: Subject,
  person: number,
  title: string,
  kind: string,
): Picture {
  const p = palettes[subject];
  // The two colour stops lie just 0.2% apart, which gives a slanted edge that looks sharp but is
  // still smoothed. The title comes after the person so that a long line runs over the figure and
  // not behind it. The disc has a fixed width of 124px, so its text at 34px has to stay very
  // short.
  const body = `${box(`inset:0;background:linear-gradient(115deg,${p.ground} 56%,${p.light} 56.2%)`)}
    ${standing(person, "right:20px;bottom:0;width:320px;height:342px")}
    ${box(`left:36px;top:48px;width:124px;height:124px;border-radius:50%;background:#fff;color:${p.ground};display:grid;place-items:center;font-size:34px;font-weight:900`, kind)}
    ${box("left:36px;bottom:48px;color:#fff;font-size:70px;line-height:1.18;font-weight:900;white-space:pre", title)}`;
  return { file, width: 660, height: 440, body };
}

function microCover(file: string, subject: Subject, motif: MotifName, title: string): Picture {
  const p = palettes[subject];
  // The title stands on the band: the band is 130px high and the text starts 146px from the
  // bottom, so extra lines grow upwards. In the white disc the triangle has its corners at
  // (32,24), (32,58) and (60,41); its centre of gravity is near x = 41, the middle of the 82
  // units, so it looks centred although its box is not. The duration is fixed text, the same for
  // each of these covers.
  const body = `${box("inset:0;background:#fff7ea")}
    ${box(`left:0;right:0;bottom:0;height:130px;background:${p.ground}`)}
    ${art(motif, p, "right:16px;bottom:18px;width:292px;height:292px")}
    ${box(`left:36px;bottom:146px;color:${p.ink};font-size:60px;line-height:1.18;font-weight:900;white-space:pre`, title)}
    ${box(`left:36px;bottom:24px;width:82px;height:82px;border-radius:50%;background:#fff`, svg("0 0 82 82", `<path d="M32 24v34l28-17z" fill="${p.ground}"/>`, "inset:0"))}
    ${box("left:136px;bottom:44px;color:#fff;font-size:34px;font-weight:700", "3 分钟")}`;
  return { file, width: 660, height: 440, body };
}

/** Articles carry a scene without words, like a photograph. */
function scene(
  file: string,
  subject: Subject,
  motif: MotifName,
  width = 660,
  height = 440,
): Picture {
  const p = palettes[subject];
  // Tied to the shorter side so that the motif fits in any shape. At 660 by 440 it is 378.4px,
  // placed at left 140.8 and top 30.8; at 600 by 900 it is 516px, at left 42 and top 192.
  const size = Math.min(width, height) * 0.86;
  // The hill and the places of the two discs are percentages, so they follow the picture's shape,
  // while the discs' diameters come from the motif's size and stay round. This is what lets one
  // builder serve squares, portraits and wide strips.
  const body = `${box(`inset:0;background:${p.light}`)}
    ${box(`left:-12%;bottom:-46%;width:124%;height:80%;border-radius:50%;background:${p.ground}`)}
    ${box(`left:8%;top:12%;width:${size * 0.2}px;height:${size * 0.2}px;border-radius:50%;background:#fff;opacity:.5`)}
    ${box(`right:9%;top:24%;width:${size * 0.1}px;height:${size * 0.1}px;border-radius:50%;background:${p.accent};opacity:.8`)}
    ${art(motif, p, `left:${(width - size) / 2}px;top:${(height - size) / 2}px;width:${size}px;height:${size}px`)}`;
  return { file, width, height, body };
}

/**
 * The backdrop colour is passed in separately, because the subject here colours just the motif.
 * That allows goods of one subject to stand on different backgrounds.
 */
function product(file: string, ground: string, subject: Subject, motif: MotifName): Picture {
  const p = palettes[subject];
  // The blurred ellipse is the shadow on the table. It covers about y = 456 to 482, and the
  // motif's box ends at 110 + 350 = 460, so the object seems to touch it; moving the motif means
  // moving the shadow as well. The motif is painted last to hide the shadow's upper part.
  const body = `${box(`inset:0;background:${ground}`)}
    ${box("left:-10%;right:-10%;bottom:-8%;height:36%;border-radius:50% 50% 0 0;background:#ffffff;opacity:.6")}
    ${box("left:22%;right:22%;bottom:19%;height:26px;border-radius:50%;background:#000;opacity:.12;filter:blur(6px)")}
    ${art(motif, p, "left:38px;top:110px;width:350px;height:350px")}`;
  return { file, width: 425, height: 595, body };
}

function bookCover(
  file: string,
  subject: Subject,
  motif: MotifName,
  title: string,
  author: string,
): Picture {
  const p = palettes[subject];
  // The strip of 22px on the left imitates the spine, and the rest is laid out to the right of it:
  // the motif's centre, 88 + 136 = 224, is the middle between the spine and the right edge. The
  // motif rises 42px above the pale panel, 70 + 272 against 300. Two title lines end near y = 190,
  // and the motif starts at y = 253, so a third line would run into it.
  const body = `${box(`inset:0;background:${p.ground}`)}
    ${box(`left:0;top:0;bottom:0;width:22px;background:${p.ink};opacity:.28`)}
    ${box(`left:22px;right:0;bottom:0;height:300px;background:${p.light}`)}
    ${art(motif, p, "left:88px;bottom:70px;width:272px;height:272px")}
    ${box("left:54px;top:48px;color:#fff;font-size:58px;line-height:1.22;font-weight:900;white-space:pre", title)}
    ${box(`left:54px;bottom:26px;color:${p.ink};font-size:25px;font-weight:700`, `${author} 著`)}
    ${box(`right:26px;bottom:28px;color:${p.ink};font-size:20px;font-weight:500`, "禾屿出版")}`;
  return { file, width: 425, height: 595, body };
}

/**
 * The award and its number vary, while the recipient in the sentence is fixed text. The number is
 * printed exactly as given.
 */
function certificate(file: string, subject: Subject, name: string, number: string): Picture {
  const p = palettes[subject];
  // Stretches a line from edge to edge and centres the text in it, so only the height needs to be
  // chosen. The extra style comes last and can therefore override the size.
  const centred = (top: number, size: number, text: string, style = "") =>
    box(`left:0;right:0;top:${top}px;text-align:center;font-size:${size}px;${style}`, text);
  // Two frames, 26px and 38px from the edge, surround the text, which keeps clear of them. The
  // tilted seal is painted last and is slightly transparent, like ink stamped over the paper.
  const body = `${box("inset:0;background:#fffaf0")}
    ${box(`inset:26px;border:3px solid ${p.ground}`)}
    ${box(`inset:38px;border:1px solid ${p.accent}`)}
    ${centred(92, 66, "结业证书", `font-weight:900;letter-spacing:16px;color:${p.ink}`)}
    ${centred(212, 30, "兹证明 林小满 修完全部课时，成绩合格，授予", "color:#555")}
    ${centred(272, 46, name, `font-weight:900;color:${p.ground}`)}
    ${box("left:76px;bottom:74px;font-size:22px;color:#777", `证书编号 ${number}`)}
    ${box("right:190px;bottom:74px;font-size:26px;font-weight:700;color:#444", "禾屿学堂")}
    ${box(`right:70px;bottom:58px;width:112px;height:112px;border-radius:50%;border:5px solid #d23c2f;color:#d23c2f;display:grid;place-items:center;font-size:27px;font-weight:900;transform:rotate(-14deg);opacity:.85`, "禾屿")}`;
  return { file, width: 900, height: 560, body };
}

/** When and where a class meets. */
function timetable(file: string, subject: Subject, title: string, rows: string[][]): Picture {
  const p = palettes[subject];
  // Heading cells differ from the others by style alone; their fill has the colour of the borders,
  // so the lines vanish inside the heading row.
  const cell = (text: string, isHead: boolean) =>
    `<td style="padding:20px 22px;border:2px solid ${p.light};${isHead ? `background:${p.light};font-weight:700` : ""}">${text}</td>`;
  // The first row of the data is the heading, so a table passed without one would have its first
  // meeting styled as a heading.
  const lines = rows.map(
    (row, index) => `<tr>${row.map((text) => cell(text, index === 0)).join("")}</tr>`,
  );
  const body = `${box("inset:0;background:#fff")}
    ${box(`left:0;right:0;top:0;height:112px;background:${p.ground}`)}
    ${box("left:40px;top:26px;color:#fff;font-size:40px;font-weight:900", title)}
    ${box(`left:40px;right:40px;top:150px;color:${p.ink};font-size:26px`, `<table style="width:100%;border-collapse:collapse">${lines.join("")}</table>`)}`;
  // Allows 80px a row plus 240px for the rest: five rows, heading included, make 640px. The table
  // starts at y = 150, so 90px are left below it, and that margin is what a cell wrapping onto a
  // second line uses up.
  return { file, width: 900, height: 240 + rows.length * 80, body };
}

/** The page's header lies over the top of a banner, and its rounded edge over the bottom. */
function banner(
  file: string,
  subject: Subject,
  art: string,
  title: string,
  line: string,
  action: string,
): Picture {
  const p = palettes[subject];
  // The parameter holds finished HTML and hides the function of the same name, so a banner can
  // carry people as well as a motif. It is painted before the text, which stays readable where
  // they meet. The title starts at y = 186 and two lines of 64px at 1.2 end near y = 340, just
  // above the line at 352; there is no room for a third.
  const body = `${box(`inset:0;background:linear-gradient(160deg,${p.ink},${p.ground} 62%)`)}
    ${box(`right:-120px;top:60px;width:560px;height:560px;border-radius:50%;background:${p.light};opacity:.35`)}
    ${art}
    ${box("left:42px;top:186px;color:#fff;font-size:64px;line-height:1.2;font-weight:900;white-space:pre", title)}
    ${box("left:44px;top:352px;color:#fff;font-size:27px;font-weight:500;opacity:.92", line)}
    ${box(`left:42px;top:406px;padding:9px 28px 12px;border-radius:40px;background:${p.accent};color:${p.ink};font-size:27px;font-weight:900`, action)}`;
  return { file, width: 750, height: 543, body };
}
/**
 * The drawing for a banner without people. The subject is given here again because the banner
 * receives only the finished string; pass the same one to both, or the motif will not match the
 * ground.
 */
const bannerArt = (motif: MotifName, subject: Subject) =>
  art(motif, palettes[subject], "right:20px;top:140px;width:350px;height:350px");

function bookCard(file: string, subject: Subject, motif: MotifName, title: string): Picture {
  const p = palettes[subject];
  // The motif and its pale circle fill the lower right corner, the circle partly outside the
  // picture, and the title keeps to the upper left. At 37px two short lines fit beside the motif;
  // longer ones would be painted over it.
  const body = `${box(`inset:0;background:${p.ground}`)}
    ${box(`right:-40px;bottom:-50px;width:210px;height:210px;border-radius:50%;background:${p.light}`)}
    ${art(motif, p, "right:8px;bottom:6px;width:138px;height:138px")}
    ${box("left:20px;top:18px;color:#fff;font-size:37px;line-height:1.2;font-weight:900;white-space:pre", title)}`;
  return { file, width: 297, height: 204, body };
}

/** The head of the page that such a card opens: almost square. */
function bookFloor(
  file: string,
  subject: Subject,
  motif: MotifName,
  title: string,
  line: string,
): Picture {
  const p = palettes[subject];
  // Positions are fixed for a title of two lines: 64 + 2 × 100.8 ends near y = 266, and the
  // smaller line follows at 286. The motif starts at y = 733 - 50 - 420 = 263, so it shares that
  // height and stays to the right, from x = 270 on.
  const body = `${box(`inset:0;background:${p.ground}`)}
    ${box(`right:-120px;bottom:-140px;width:620px;height:620px;border-radius:50%;background:${p.light}`)}
    ${art(motif, p, "right:60px;bottom:50px;width:420px;height:420px")}
    ${box("left:52px;top:64px;color:#fff;font-size:84px;line-height:1.2;font-weight:900;white-space:pre", title)}
    ${box("left:54px;top:286px;color:#fff;font-size:30px;font-weight:500", line)}`;
  return { file, width: 750, height: 733, body };
}

/**
 * A white symbol on a rounded tile. The tile leaves 4px free on each side, and nothing is painted
 * outside it. The symbol is centred, 31 + 70 + 31 = 132, and gets the gradient's end colour as its
 * second colour, so that it matches the tile.
 */
const icon = (file: string, name: GlyphName, from: string, to: string): Picture => ({
  file,
  width: 132,
  height: 132,
  body: `${box(`inset:4px;border-radius:42px;background:linear-gradient(145deg,${from},${to})`)}
    ${svg("0 0 48 48", glyphs[name]("#fff", to), "left:31px;top:31px;width:70px;height:70px")}`,
});

/**
 * Makes a pair from one glyph: the plain file in grey and the one ending in -on in the brand's
 * orange. Both share the same box, so the symbol does not shift when one replaces the other. The
 * glyph and the file name are separate arguments, though the calls here use the same word for
 * both.
 */
const tab = (name: GlyphName, file: string): Picture[] =>
  (
    [
      ["", "#a6abb3"],
      ["-on", "#f18d00"],
    ] as const
  ).map(([state, colour]) => ({
    file: `tab-${file}${state}.png`,
    width: 96,
    height: 96,
    body: svg("0 0 48 48", glyphs[name](colour, "#fff"), "left:8px;top:8px;width:80px;height:80px"),
  }));

/**
 * The orange is also written out in the tabs, several icons and the pages, so changing it here
 * recolours the mark alone and the others have to be changed with it.
 */
const BRAND = "#f18d00";
const brandMark = (style: string) => box(style, mark(BRAND, "#fff4dc", "#ffd79a"));

/** Stands as small as a letter behind a name. */
const vipBadge = (file: string, from: string, to: string, ink: string): Picture => ({
  file,
  width: 114,
  height: 114,
  body: `${box(`inset:0;border-radius:50%;background:linear-gradient(135deg,${from},${to})`)}
    ${svg("0 0 48 48", glyphs.vip(ink, to), "left:13px;top:13px;width:88px;height:88px")}`,
});

/** The app writes the title and the QR code over the lower fifth. */
function poster(file: string, subject: Subject, motif: MotifName, title: string): Picture {
  const p = palettes[subject];
  // The motif ends at y = 420 + 520 = 940, above the lower fifth, which begins at about 965. The
  // pale circle is centred and so large that from there to the bottom edge it spans the full
  // width, so what the app writes lies on one even colour. Lowering the motif or shrinking the
  // circle would break this.
  const body = `${box(`inset:0;background:${p.ground}`)}
    ${box(`left:-150px;top:330px;width:1050px;height:1050px;border-radius:50%;background:${p.light}`)}
    ${art(motif, p, "left:115px;top:420px;width:520px;height:520px")}
    ${brandMark("left:60px;top:64px;width:76px;height:76px")}
    ${box("left:154px;top:76px;color:#fff;font-size:36px;font-weight:700", "禾屿学堂")}
    ${box("left:56px;top:186px;color:#fff;font-size:88px;line-height:1.2;font-weight:900;white-space:pre", title)}`;
  return { file, width: 750, height: 1206, body, quality: 78 };
}

/**
 * For pictures 750px wide, with just the height to choose. The spread leaves the quality out
 * altogether when none is given, so that the property is missing and not present as undefined; a
 * quality of 0 would be dropped as well.
 */
const wide = (file: string, height: number, body: string, quality?: number): Picture => ({
  file,
  width: 750,
  height,
  body,
  ...(quality ? { quality } : {}),
});

/**
 * A short name for the whole set of palettes, used by the pages below. Inside the builders the
 * same name is a local constant holding the single palette of one subject.
 */
const p = palettes;
/**
 * The numbers in brackets are teachers, counted from 1 with the front person first: [7, 3] puts
 * teacher 7 before teacher 3. The package entries repeat file names from the course covers, and
 * their order decides the fan from left to right. In the second banner the two figures are joined
 * by hand, so the one written last stands in front and a little lower.
 */
const things: Picture[] = [
  classCover("class-201.jpg", "finance", [1, 4], "会计全科\n无忧班", "两科同步 · 跟班学"),
  classCover("class-202.jpg", "teaching", [3, 7], "教资笔面\n通关班", "从报名到领证"),
  classCover("class-203.jpg", "civil", [2], "省考上岸\n特训营", "六十天 · 两千题"),
  classCover("class-204.jpg", "skill", [4, 8], "数据分析\n成长班", "公益班 · 免费加入"),
  classCover("class-205.jpg", "teaching", [7, 3], "试讲\n陪练班", "每个人都上台"),
  classCover("class-206.jpg", "civil", [2], "申论小班\n批改营", "二十人 · 第八期"),
  classCover("class-207.jpg", "finance", [1], "企业财务\n内训班", "先聊需求再排课"),
  classCover("class-208.jpg", "teaching", [3], "教资面试\n集训", "春季班"),
  classCover("class-209.jpg", "skill", [4], "表格提速\n训练营", "第一期"),
  classCover("class-210.jpg", "skill", [4], "Python\n早鸟班", "零基础"),
  timetable("timetable-205.jpg", "teaching", "新教师试讲陪练班 · 课表", [
    ["内容", "时间", "地点"],
    ["教案与板书", "随时", "录播"],
    ["双师当堂练", "下午 16:00", "线上直播"],
    ["轮流上台", "隔天 20:00", "线上直播"],
    ["试讲日", "上午 09:00", "滨江校区 二号教室"],
  ]),
  packageCover(
    "package-301.jpg",
    "skill",
    ["course-111.jpg", "course-110.jpg", "course-122.jpg"],
    "办公效率三件套",
  ),
  packageCover(
    "package-302.jpg",
    "teaching",
    ["course-117.jpg", "course-104.jpg", "course-118.jpg"],
    "准教师成长包",
  ),
  packageCover(
    "package-303.jpg",
    "finance",
    ["course-102.jpg", "course-103.jpg", "course-111.jpg"],
    "财务新人上岗包",
  ),
  packageCover("package-304.jpg", "finance", ["course-102.jpg", "course-127.jpg"], "财务求职包"),
  packageCover("package-305.jpg", "skill", ["course-110.jpg", "course-125.jpg"], "自学起步包"),
  packageCover("package-306.jpg", "civil", ["course-106.jpg", "course-107.jpg"], "省考双科包"),
  packCover("pack-401.jpg", "exam", 5, "考研英语\n定制辅导", "1 对 1"),
  packCover("pack-402.jpg", "skill", 4, "Python\n小组课", "4 人班"),
  packCover("pack-403.jpg", "teaching", 3, "教资试讲\n面授班", "面授"),
  packCover("pack-404.jpg", "civil", 2, "申论面批\n逐句改", "1 对 1"),
  packCover("pack-405.jpg", "skill", 2, "企业团队\n写作课", "面授"),
  packCover("pack-406.jpg", "teaching", 7, "普通话\n跟读", "1 对 1"),
  microCover("micro-501.jpg", "skill", "spreadsheet", "VLOOKUP\n怎么用"),
  microCover("micro-502.jpg", "finance", "milkTea", "借和贷\n一张图看懂"),
  microCover("micro-503.jpg", "civil", "stopwatch", "增长率\n截两位就够"),
  microCover("micro-504.jpg", "teaching", "blackboard", "“的地得”\n不再写错"),
  microCover("micro-505.jpg", "design", "film", "配字幕的\n省力办法"),
  microCover("micro-506.jpg", "health", "health", "体检箭头\n要紧吗"),
  microCover("micro-507.jpg", "skill", "resume", "简历\n只留一页"),
  microCover("micro-508.jpg", "civil", "spreadsheet", "比重题\n先看趋势"),
  microCover("micro-509.jpg", "finance", "notebook", "记账为什么\n记两遍"),
  microCover("micro-510.jpg", "finance", "calculator", "个税汇算\n退还是补"),
  microCover("micro-511.jpg", "civil", "essay", "申论开头\n三种写法"),
  microCover("micro-512.jpg", "finance", "scales", "资产负债表\n从哪看起"),
  product("goods-601.jpg", "#fbe3b4", "finance", "textbooks"),
  product("goods-602.jpg", "#cfe9df", "finance", "notebook"),
  product("goods-603.jpg", "#d5def7", "finance", "lamp"),
  product("goods-604.jpg", "#fbd9cd", "finance", "calculator"),
  product("goods-605.jpg", "#e3d6f3", "skill", "tote"),
  product("goods-606.jpg", "#f6d3cf", "finance", "notebook"),
  product("goods-607.jpg", "#d3e6f7", "exam", "book"),
  product("goods-608.jpg", "#fbe3b4", "civil", "stopwatch"),
  product("goods-609.jpg", "#cfe9df", "health", "brush"),
  product("goods-610.jpg", "#fbd9cd", "health", "calendar"),
  product("goods-611.jpg", "#d5def7", "civil", "essay"),
  product("goods-612.jpg", "#e3d6f3", "finance", "scales"),
  product("goods-613.jpg", "#cfe9df", "teaching", "blackboard"),
  bookCover("ebook-701.jpg", "finance", "milkTea", "奶茶店里的\n会计学", "沈知秋"),
  bookCover("ebook-702.jpg", "skill", "terminal", "不加班的\nPython", "顾北辰"),
  bookCover("ebook-703.jpg", "civil", "essay", "申论好句\n一百条", "周砚"),
  bookCover("ebook-704.jpg", "health", "health", "给家人的\n健康小册子", "宋晚晴"),
  bookCover("ebook-705.jpg", "skill", "resume", "一页纸的\n简历", "陆时雨"),
  bookCover("ebook-706.jpg", "teaching", "blackboard", "试讲\n二十课", "林若溪"),
  bookCover("ebook-707.jpg", "exam", "book", "长难句\n拆着读", "许念安"),
  bookCover("ebook-708.jpg", "finance", "spreadsheet", "表格里的\n小生意", "顾北辰"),
  bookCover("ebook-709.jpg", "design", "film", "手机\n就能拍好", "江小满"),
  bookCover("ebook-710.jpg", "building", "extinguisher", "家里的\n消防常识", "方正言"),
  bookCover("ebook-711.jpg", "health", "brush", "一天\n一个字", "宋晚晴"),
  scene("news-801.jpg", "finance", "calendar"),
  scene("news-802.jpg", "exam", "desk"),
  scene("news-803.jpg", "building", "calculator"),
  scene("news-804.jpg", "teaching", "megaphone"),
  scene("news-805.jpg", "civil", "essay"),
  scene("news-806.jpg", "skill", "terminal"),
  scene("news-807.jpg", "civil", "stopwatch"),
  scene("news-808.jpg", "design", "film"),
  scene("news-809.jpg", "teaching", "blackboard"),
  scene("news-810.jpg", "health", "lamp"),
  scene("news-811.jpg", "exam", "resume"),
  scene("circle-1.jpg", "finance", "scales", 300, 300),
  scene("circle-2.jpg", "teaching", "blackboard", 300, 300),
  scene("circle-3.jpg", "civil", "voice", 300, 300),
  scene("circle-4.jpg", "health", "calendar", 300, 300),
  scene("circle-5.jpg", "skill", "terminal", 300, 300),
  scene("circle-6.jpg", "design", "lamp", 300, 300),
  scene("circle-7.jpg", "exam", "book", 300, 300),
  scene("circle-8.jpg", "building", "tote", 300, 300),
  // What learners photograph comes in every shape.
  scene("snap-desk.jpg", "exam", "desk", 900, 600),
  scene("snap-notes.jpg", "teaching", "notebook", 600, 900),
  scene("snap-lamp.jpg", "health", "lamp", 600, 600),
  scene("snap-books.jpg", "finance", "textbooks", 600, 600),
  scene("snap-tea.jpg", "finance", "milkTea", 600, 600),
  scene("snap-code.jpg", "skill", "terminal", 900, 560),
  scene("snap-board.jpg", "teaching", "blackboard", 700, 600),
  scene("snap-brush.jpg", "design", "brush", 600, 600),
  scene("snap-essay.jpg", "civil", "essay", 600, 900),
  scene("snap-table.jpg", "skill", "spreadsheet", 600, 600),
  scene("clock-in-1.jpg", "finance", "calendar"),
  scene("clock-in-2.jpg", "civil", "stopwatch"),
  scene("clock-in-3.jpg", "exam", "book"),
  scene("clock-in-4.jpg", "health", "spreadsheet"),
  scene("detail-accounting.jpg", "finance", "textbooks", 750, 420),
  scene("detail-teacher.jpg", "teaching", "interview", 750, 420),
  scene("detail-civil.jpg", "civil", "stopwatch", 750, 420),
  scene("detail-english.jpg", "exam", "book", 750, 420),
  scene("detail-python.jpg", "skill", "terminal", 750, 420),
  scene("detail-building.jpg", "building", "crane", 750, 420),
  banner(
    "banner-1.jpg",
    "finance",
    bannerArt("milkTea", "finance"),
    "奶茶店里\n学会计",
    "零基础 · 十周学完",
    "开学季立减 50 元",
  ),
  banner(
    "banner-2.jpg",
    "teaching",
    standing(7, "right:10px;bottom:0;width:330px;height:352px") +
      standing(3, "right:190px;bottom:-10px;width:300px;height:320px"),
    "教资笔面\n通关班",
    "两位老师，陪到领证",
    "限时 ¥1580",
  ),
  banner(
    "banner-3.jpg",
    "design",
    bannerArt("pen", "design"),
    "六个周六\n学会做界面",
    "杭州滨江校区 · 小班三十人",
    "预约试听",
  ),
  banner(
    "banner-4.jpg",
    "building",
    bannerArt("extinguisher", "building"),
    "消防实训\n真机上手",
    "成都高新校区 · 四天练完",
    "还剩 3 个名额",
  ),
  banner(
    "banner-5.jpg",
    "exam",
    bannerArt("calendar", "exam"),
    "初级会计\n报名开始",
    "五件事，先准备好",
    "看清单",
  ),
  bookCard("book-1.jpg", "finance", "milkTea", "会计\n入门"),
  bookCard("book-2.jpg", "civil", "stopwatch", "上岸\n计划"),
  bookCard("book-3.jpg", "skill", "terminal", "少加\n点班"),
  bookCard("book-4.jpg", "teaching", "blackboard", "站上\n讲台"),
  bookCard("book-5.jpg", "health", "health", "照顾\n家人"),
  bookCard("book-6.jpg", "exam", "book", "考研\n路上"),
  bookFloor("book-floor-1.jpg", "finance", "milkTea", "从一杯奶茶\n学会计", "教材、课程和答疑"),
  bookFloor("book-floor-1-2.jpg", "finance", "textbooks", "边学边画\n双色教材", "每章附二维码视频"),
  bookFloor("book-floor-1-3.jpg", "finance", "calculator", "考前两周\n练手感", "考场专用计算器"),
  bookFloor("book-floor-2.jpg", "civil", "stopwatch", "每天半小时\n稳稳上岸", "真题卷与提速课"),
  bookFloor("book-floor-3.jpg", "skill", "terminal", "重复的事\n交给电脑", "脚本、表格和小课"),
  bookFloor("book-floor-4.jpg", "teaching", "blackboard", "把一节课\n讲明白", "笔试、试讲和普通话"),
  bookFloor("book-floor-5.jpg", "health", "health", "先照顾好\n一日三餐", "写给四十岁以上的家人"),
  certificate("certificate-2.jpg", "skill", "Python 数据助手", "HY-PY-2026-00318"),
  certificate("certificate-5.jpg", "design", "自动化办公能手", "HY-AO-2026-00077"),
  certificate("certificate-6.jpg", "finance", "会计基础", "HY-KJ-2026-01204"),
];

/**
 * Symbols, badges and marks, mostly PNG files with little or no ground. For the small icons near
 * the end, the file number comes from the place in the list: practice becomes mini-1.png and sign
 * mini-4.png, so new ones belong at the end. The constant assertion there keeps the names as
 * literals, which the glyph type requires. The captcha is a fixed drawing of the digits 1 to 4.
 */
const signs: Picture[] = [
  icon("nav-course.png", "course", "#ffb347", "#f18d00"),
  icon("nav-group.png", "group", "#ff8f7a", "#ea5a3d"),
  icon("nav-class.png", "class", "#6cc3ee", "#2f8ed0"),
  icon("nav-teacher.png", "teacher", "#9d8df0", "#6d5ad0"),
  icon("nav-circle.png", "circle", "#ff9db0", "#e5607d"),
  icon("nav-exam.png", "exam", "#6fd0b0", "#2b9d7a"),
  icon("nav-library.png", "library", "#f7c65a", "#dd9a1b"),
  icon("nav-goods.png", "goods", "#8fb6f5", "#4a78d6"),
  icon("nav-sign.png", "sign", "#8fd47f", "#4fa544"),
  icon("nav-vip.png", "vip", "#d9b77a", "#a87b33"),
  ...tab("home", "home"),
  ...tab("course", "course"),
  ...tab("study", "study"),
  ...tab("practice", "practice"),
  ...tab("me", "me"),
  vipBadge("vip-0.png", "#e4e6ea", "#cfd3da", "#6a7180"),
  vipBadge("vip-1.png", "#cdeec0", "#8fcf86", "#1f5a2a"),
  vipBadge("vip-2.png", "#fbe2a6", "#e3b04b", "#5a3a08"),
  { file: "logo.png", width: 216, height: 216, body: brandMark("inset:0") },
  {
    file: "logo-wide.png",
    width: 844,
    height: 108,
    body: `${brandMark("left:232px;top:4px;width:100px;height:100px")}
      ${box("left:356px;top:10px;color:#333;font-size:62px;font-weight:900;letter-spacing:4px", "禾屿学堂")}`,
  },
  {
    file: "site-2.png",
    width: 132,
    height: 132,
    body: box("inset:0", mark("#3f66c9", "#e6ecff", "#a9bdf3")),
  },
  {
    file: "site-3.png",
    width: 132,
    height: 132,
    body: box("inset:0", mark("#3e9c7f", "#e3f6ee", "#a5dcc6")),
  },
  ...(
    [
      ["practice", "#ffb347", "#f18d00"],
      ["ebook", "#9d8df0", "#6d5ad0"],
      ["micro", "#ff9db0", "#e5607d"],
      ["sign", "#6fd0b0", "#2b9d7a"],
    ] as const
  ).map(([name, from, to], index) => icon(`mini-${index + 1}.png`, name, from, to)),
  {
    file: "avatar-default.png",
    width: 180,
    height: 180,
    body: `${box("inset:0;background:#e9ecf0")}${svg("0 0 180 180", '<circle cx="90" cy="72" r="34" fill="#bfc6cf"/><path d="M24 180q0-66 66-66t66 66z" fill="#bfc6cf"/>', "inset:0")}`,
  },
  {
    file: "captcha.png",
    width: 316,
    height: 94,
    body: `${box("inset:0;background:#eef3f8")}${svg(
      "0 0 316 94",
      `<path d="M0 60q80-60 160-10t156-20M0 24q90 50 170 20t146 30" fill="none" stroke="#9fb4c9" stroke-width="4"/>
       <g font-size="64" font-weight="900" text-anchor="middle">
         <text x="52" y="70" fill="#2f6f9f" transform="rotate(-12 52 60)">1</text><text x="124" y="68" fill="#b0533c" transform="rotate(9 124 60)">2</text>
         <text x="194" y="74" fill="#3d8c5c" transform="rotate(-6 194 60)">3</text><text x="264" y="68" fill="#7a52aa" transform="rotate(13 264 60)">4</text>
       </g>`,
      "inset:0",
    )}`,
  },
];

/**
 * A white card with rounded corners. Hidden overflow makes coloured bands and figures inside it
 * follow those corners. The caller's style comes last, so it can override the defaults as well as
 * set the position.
 */
const sheet = (style: string, content: string) =>
  box(
    `overflow:hidden;border-radius:28px;background:#fff;box-shadow:0 8px 30px #b36a0022;${style}`,
    content,
  );

/**
 * Larger pages whose repeated parts are placed by arithmetic. On the landing page the three gift
 * cards start at y = 778, 982 and 1186, and the last ends at 1366, before the heading at 1440; a
 * fourth would cover it. The three panels of the promise strip start at x = 24, 262 and 500 and
 * end at 726, leaving 24px on both sides. The group picture needs eight teachers, raises every
 * other one by 50px, and paints those further right in front. The QR code is embedded as a data
 * URL, so it needs no separate image file.
 */
const pages: Picture[] = [
  poster("poster-1.jpg", "finance", "milkTea", "一起学，\n不孤单"),
  poster("poster-2.jpg", "civil", "stopwatch", "这门课，\n值得推荐"),
  wide(
    "launch.jpg",
    1624,
    `${box("inset:0;background:linear-gradient(#ffb54a,#f18d00 50%)")}
     ${box("left:-200px;top:690px;width:1150px;height:1150px;border-radius:50%;background:#ffcf86")}
     ${box("inset:1260px 0 0;background:#ffcf86")}
     ${art("milkTea", p.finance, "left:105px;top:590px;width:540px;height:540px")}
     ${box("left:0;right:0;top:270px;text-align:center;color:#fff;font-size:86px;line-height:1.25;font-weight:900;white-space:pre", "每天四十分钟\n换一种可能")}
     ${box("left:0;right:0;top:510px;text-align:center;color:#fff;font-size:32px;opacity:.95", "新班开学 · 老学员立减 50 元")}
     ${brandMark("left:248px;top:1230px;width:72px;height:72px")}
     ${box("left:338px;top:1236px;color:#5a3408;font-size:40px;font-weight:900", "禾屿学堂")}`,
    74,
  ),
  wide(
    "landing.jpg",
    2300,
    `${box("inset:0;background:#fff4df")}
     ${box(
       "left:0;right:0;top:0;height:730px;overflow:hidden;background:linear-gradient(160deg,#e57c00,#ffb54a)",
       `${box("right:-130px;top:346px;width:600px;height:600px;border-radius:50%;background:#ffcf86")}
        ${art("textbooks", p.finance, "left:44px;top:410px;width:320px;height:320px")}
        ${standing(1, "right:16px;bottom:-8px;width:350px;height:373px")}
        ${box("left:52px;top:60px;color:#fff;font-size:88px;line-height:1.2;font-weight:900;white-space:pre", "零基础\n也能考过会计")}
        ${box("left:56px;top:292px;color:#fff;font-size:35px;font-weight:500", "留下手机号，免费领取三件备考资料")}`,
     )}
     ${[
       ["八张思维导图", "打印出来贴在床头"],
       ["近五年真题详解", "每题都讲清楚为什么"],
       ["六十天学习计划表", "照着做，不用想今天学什么"],
     ]
       .map(([name, use], index) =>
         sheet(
           `left:40px;top:${778 + index * 204}px;width:670px;height:180px`,
           `${box("left:40px;top:40px;width:100px;height:100px;border-radius:50%;background:#f18d00;color:#fff;display:grid;place-items:center;font-size:52px;font-weight:900", String(index + 1))}
            ${box("left:176px;top:34px;color:#4a2a0a;font-size:44px;font-weight:900", name)}
            ${box("left:178px;top:100px;color:#8a6a45;font-size:29px", use)}`,
         ),
       )
       .join("")}
     ${box("left:0;right:0;top:1440px;text-align:center;color:#4a2a0a;font-size:52px;font-weight:900", "两位老师，陪你到考完")}
     ${(
       [
         [1, "沈知秋", "把会计讲成故事"],
         [4, "顾北辰", "表格里的事问他"],
       ] as const
     )
       .map(([person, name, use], index) =>
         sheet(
           `left:${40 + index * 345}px;top:1544px;width:325px;height:420px`,
           `${box("left:0;right:0;top:0;height:270px;background:#ffd792")}
            ${box("left:0;right:0;top:0;height:270px;overflow:hidden", standing(person, "left:33px;bottom:-12px;width:260px;height:277px"))}
            ${box("left:0;right:0;top:292px;text-align:center;color:#4a2a0a;font-size:38px;font-weight:900", name)}
            ${box("left:0;right:0;top:348px;text-align:center;color:#8a6a45;font-size:28px", use)}`,
         ),
       )
       .join("")}
     ${brandMark("left:250px;top:2034px;width:64px;height:64px")}
     ${box("left:332px;top:2040px;color:#4a2a0a;font-size:38px;font-weight:900", "禾屿学堂")}
     ${box("left:0;right:0;top:2112px;text-align:center;color:#8a6a45;font-size:28px", "每天四十分钟，换一种可能")}`,
    60,
  ),
  wide(
    "promise.jpg",
    360,
    `${box("inset:0;background:#fff4df")}
     ${[
       ["讲得明白", "blackboard", "teaching"],
       ["陪得到底", "desk", "exam"],
       ["学了能用", "spreadsheet", "skill"],
     ]
       .map(
         ([name, motif, subject], index) =>
           `${box(`left:${24 + index * 238}px;top:28px;width:226px;height:304px;border-radius:24px;background:#fff`)}
            ${art(motif as MotifName, palettes[subject as Subject], `left:${46 + index * 238}px;top:44px;width:182px;height:182px`)}
            ${box(`left:${24 + index * 238}px;top:244px;width:226px;text-align:center;color:#4a2a0a;font-size:34px;font-weight:900`, name)}`,
       )
       .join("")}`,
  ),
  wide(
    "about-us.jpg",
    420,
    `${box("inset:0;background:linear-gradient(#ffd792,#ffe9c4)")}${box(`inset:0;opacity:.5;${dots("#fff")}`)}
     ${[8, 6, 2, 4, 7, 5, 3, 1].map((person, index) => standing(person, `left:${-42 + index * 84}px;bottom:${index % 2 ? -20 : 30}px;width:214px;height:228px`)).join("")}
     ${box("left:0;right:0;top:36px;text-align:center;color:#7a4300;font-size:42px;font-weight:900", "我们是禾屿的老师")}`,
  ),
  {
    file: "mini-program-entry.jpg",
    width: 1029,
    height: 192,
    body: `${box("inset:0;background:linear-gradient(100deg,#2b9d7a,#6fd0b0)")}${box(`inset:0;opacity:.2;${dots("#fff")}`)}
      ${box("left:56px;top:40px;color:#fff;font-size:50px;font-weight:900", "随手学一点")}
      ${box("left:58px;top:112px;color:#fff;font-size:30px", "每日一题 · 背单词 · 错题拍拍")}
      ${art("film", p.teaching, "right:60px;top:6px;width:180px;height:180px")}`,
  },
  wide(
    "mini-program-banner.jpg",
    400,
    `${box("inset:0;background:linear-gradient(120deg,#2b9d7a,#7fdcbd)")}${box(`inset:0;opacity:.2;${dots("#fff")}`)}
     ${box("right:-90px;bottom:-170px;width:520px;height:520px;border-radius:50%;background:#ffffff33")}
     ${box("left:48px;top:112px;color:#fff;font-size:58px;line-height:1.25;font-weight:900;white-space:pre", "微信里\n也能随手学")}
     ${box("left:50px;top:280px;color:#fff;font-size:26px", "不用下载，打开就用")}
     ${art("film", p.teaching, "right:44px;top:60px;width:290px;height:290px")}`,
  ),
  {
    file: "mp-poster.jpg",
    width: 600,
    height: 800,
    body: `${box("inset:0;background:#f18d00")}${box("left:50px;right:50px;top:190px;bottom:60px;border-radius:32px;background:#fff")}
      ${box("left:0;right:0;top:50px;text-align:center;color:#fff;font-size:46px;line-height:1.3;font-weight:900;white-space:pre", "关注公众号\n上课不错过")}
      <img src="data:image/png;base64,${qrCode("https://www.heyu.example/follow").toString("base64")}" style="position:absolute;left:110px;top:240px;width:380px">
      ${box("left:0;right:0;bottom:92px;text-align:center;color:#8a6a45;font-size:28px", "长按识别二维码")}`,
  },
  {
    file: "certificate.jpg",
    width: 700,
    height: 500,
    body: `${box("inset:0;background:#fff8ea")}${box("inset:18px;border:3px solid #e0a64a")}${box("inset:28px;border:1px solid #e0a64a")}
      <div style="position:absolute;left:318px;top:50px;width:64px;height:64px">${mark("#f18d00", "#ffffff", "#ffc46b")}</div>
      ${box("left:0;right:0;top:128px;text-align:center;color:#8a5200;font-size:54px;font-weight:900;letter-spacing:14px", "结业证书")}
      ${box("left:90px;right:90px;top:230px;text-align:center;color:#6b5233;font-size:25px;line-height:1.8", "学员已完成全部课时，<br>成绩合格，准予结业。")}
      ${box("right:90px;bottom:62px;text-align:right;color:#6b5233;font-size:23px;line-height:1.6", "禾屿学堂")}
      ${box("right:70px;bottom:46px;width:104px;height:104px;border:4px solid #d6412b;border-radius:50%;opacity:.55")}`,
  },
  {
    file: "feedback-1.jpg",
    width: 640,
    height: 440,
    body: `${box("inset:0;background:#1d2730")}${art("blackboard", p.teaching, "left:40px;top:50px;width:330px;height:330px")}
      ${box("right:0;top:0;bottom:0;width:250px;background:#fff")}
      ${["课程目录", "第一课 认识等式", "第二课 会计科目", "第三课 记账规则", "第四课 试算平衡"].map((name, index) => box(`right:20px;width:212px;top:${30 + index * 70}px;color:${index ? "#666" : "#333"};font-size:${index ? 22 : 28}px;font-weight:${index ? 400 : 900}`, name)).join("")}
      ${box("left:90px;bottom:24px;color:#fff;font-size:24px", "资产等于负债加上所有者权…")}`,
  },
];

/** Pictures in the questions of the bank: drawn like a printed exercise, on white. */
const exercise = (file: string, width: number, height: number, drawing: string): Picture => ({
  file,
  width,
  height,
  body: `<svg viewBox="0 0 ${width} ${height}" fill="none" stroke="#333" stroke-width="3" style="background:#fff">${drawing}</svg>`,
});

/**
 * The drawing around it sets no fill and a 3px outline, which text would inherit, so both are
 * overridden here. The y value is the baseline. The anchor decides what x means: the middle by
 * default, the left edge for names and the right edge for amounts, which keeps their digits in a
 * column.
 */
const label = (x: number, y: number, text: string | number, anchor = "middle") =>
  `<text x="${x}" y="${y}" fill="#333" stroke="none" font-size="26" text-anchor="${anchor}">${text}</text>`;

/** A regular shape with so many sides; without any a circle. */
function shape(x: number, sides: number): string {
  // Zero stands for the circle, since a polygon needs at least three corners. Its radius is 52
  // against 56 for the polygons, so that the shapes look about equally large.
  if (!sides) return `<circle cx="${x}" cy="90" r="52"/>`;
  const points = Array.from({ length: sides }, (_, corner) => {
    // Starts a quarter turn back, because an angle of zero points to the right and y grows
    // downwards; the first corner is thus at the top. A square therefore stands on one corner.
    const angle = (corner * 2 * Math.PI) / sides - Math.PI / 2;
    // Corners are rounded to whole units. For x = 90 and three sides this gives 90,36 then 138,120
    // and 42,120.
    return `${Math.round(x + 56 * Math.cos(angle))},${Math.round(92 + 56 * Math.sin(angle))}`;
  });
  return `<polygon points="${points.join(" ")}"/>`;
}

/**
 * The figures behind the bar chart, one bar for each year from left to right. Bars stand 110 units
 * apart starting at x = 100, so five reach x = 540 in a drawing 640 wide; a sixth would be cut off
 * at the edge.
 */
const TEA: [year: number, amount: number][] = [
  [2019, 2.0],
  [2020, 2.4],
  [2021, 2.7],
  [2022, 3.0],
  [2023, 3.6],
];

/**
 * The drawn figures settle the answers, so keep them consistent. In the account the missing
 * balance is 50 000 + 30 000 + 12 000 - 18 000 = 74 000. In the chart an amount of 3.6 becomes a
 * bar of 237.6 units, with its value written 10 units above the top; the factor 66 is fixed and
 * does not adapt to larger amounts. The row of shapes has 3, 4 and 5 sides, and the choices a to d
 * have 3, 0, 6 and 8, so the hexagon, c, continues it. Reordering that list moves the answer to
 * another letter.
 */
const exercises: Picture[] = [
  exercise(
    "question-account.png",
    640,
    300,
    `${label(320, 44, "银行存款")}<path d="M40 64H600M320 64V280"/>
     ${label(60, 108, "期初余额", "start")}${label(296, 108, "50 000", "end")}
     ${label(60, 156, "收到货款", "start")}${label(296, 156, "30 000", "end")}
     ${label(60, 204, "收到投资", "start")}${label(296, 204, "12 000", "end")}
     ${label(344, 156, "支付房租", "start")}${label(580, 156, "18 000", "end")}
     <path d="M40 226H600"/>${label(60, 266, "期末余额", "start")}${label(296, 266, "？", "end")}`,
  ),
  exercise(
    "question-chart.png",
    640,
    400,
    `${label(320, 40, "青禾县茶叶产量（万吨）")}<path d="M50 340H600"/>${TEA.map(
      ([year, amount], index) => {
        const [x, height] = [100 + index * 110, amount * 66];
        return `<rect x="${x - 30}" y="${340 - height}" width="60" height="${height}" fill="#8fc3a7"/>${label(x, 330 - height, amount.toFixed(1))}${label(x, 374, year)}`;
      },
    ).join("")}`,
  ),
  exercise(
    "question-figure.png",
    640,
    180,
    `${[3, 4, 5].map((sides, index) => shape(90 + index * 150, sides)).join("")}${label(550, 102, "？")}`,
  ),
  ...[3, 0, 6, 8].map((sides, index) =>
    exercise(
      `question-figure-${"abcd"[index]}.png`,
      120,
      120,
      `<g transform="scale(0.67)">${shape(90, sides)}</g>`,
    ),
  ),
];

/**
 * Joins the groups into one list in this order. A new group has to be added here, since the arrays
 * themselves are not exported. File names should stay unique across the groups, because nothing
 * here checks for a repeated one.
 */
export const pictures: Picture[] = [
  ...covers,
  ...people,
  ...things,
  ...signs,
  ...pages,
  ...exercises,
];
