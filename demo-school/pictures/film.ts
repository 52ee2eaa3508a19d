/**
 * Makes a film for the lessons of each subject, the sound and the handout that all lessons share, and the film that
 * learners read along with in the morning:
 *
 *   npx node demo-school/pictures/film.ts
 *
 * Needs ffmpeg beside what draw.ts needs.
 */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { writeFile } from "node:fs/promises";
import { chromium } from "@playwright/test";
import { browserPath } from "../../tests/chromium.ts";
import { mark } from "./icons.ts";
import { type MotifName, motifs } from "./motifs.ts";
import { type Palette, palettes } from "./palettes.ts";
import { portrait, teachers } from "./people.ts";

/**
 * At 20 seconds this makes 240 screenshots for each lesson, so a higher rate lengthens the run in
 * proportion.
 */
const FRAMES_A_SECOND = 12;
/**
 * Has to equal FILM_SECONDS in outline.ts, by which progress is reckoned: there a learner at
 * second 10 has watched 50 per cent.
 */
const SECONDS = 20;
/** Long enough for two minutes of a clock-in challenge. */
const READING_SECONDS = 150;
const MEDIA = "demo-school/media";

/** Everything in the film appears at a second of its own and eases into place. */
const entry = (at: number, style: string, content: string) =>
  `<div class="entry" style="--at:${at}s;${style}">${content}</div>`;

/**
 * The texts are put into the page as HTML, which is why they may carry line breaks and bold type;
 * a literal angle bracket would need escaping.
 */
interface Lesson {
  palette: Palette;
  motif: MotifName;
  title: string;
  /** The place in `teachers` of the one who speaks. */
  teacher: number;
  /**
   * Only the caption. The portrait is chosen by the teacher's place in the list, so the two must
   * change together.
   */
  name: string;
  question: string;
  /**
   * Exactly two, because filmOf gives them fixed places and the seconds 7 and 9.5.
   */
  steps: [string, string];
  example: string;
  end: string;
}

/** By the subject of the courses that show it. */
const LESSONS: Record<number, Lesson> = {
  11: {
    ...{ palette: palettes.finance, motif: "milkTea", teacher: 0, name: "沈知秋" },
    title: "奶茶店的<br>第一笔账",
    question: "卖出一杯奶茶，怎么记？",
    steps: ["第一步：钱多了，现金增加 <b>18 元</b>", "第二步：为什么多？因为有了收入"],
    example: "借：库存现金　　18<br>　贷：主营业务收入　18",
    end: "左右相等，这就是<b>记账</b>。",
  },
  12: {
    ...{ palette: palettes.teaching, motif: "blackboard", teacher: 2, name: "林若溪" },
    title: "一节好课<br>长什么样",
    question: "十分钟试讲，怎么安排？",
    steps: ["第一步：用一个问题开头，<b>一分钟</b>", "第二步：学生先试，老师再讲"],
    example: "导入 1 ＋ 新授 6<br>练习 2 ＋ 小结 1",
    end: "学生在动，这就是<b>好课</b>。",
  },
  13: {
    ...{ palette: palettes.civil, motif: "stopwatch", teacher: 1, name: "周砚" },
    title: "增长率<br>不用算到底",
    question: "去年 4123，增长了 512？",
    steps: ["第一步：分母截两位，看成 <b>41</b>", "第二步：分子跟着移，51.2÷41"],
    example: "512 ÷ 4123<br>≈ 51.2 ÷ 41 × 10%",
    end: "约 <b>12.5%</b>，够选答案了。",
  },
  14: {
    ...{ palette: palettes.exam, motif: "book", teacher: 4, name: "许念安" },
    title: "长难句<br>先找主干",
    question: "一句话四行，从哪儿读起？",
    steps: ["第一步：找到真正的<b>谓语</b>", "第二步：从句先放进括号里"],
    example: "The idea (that…) <b>is</b><br>older than it looks.",
    end: "主干清楚，意思就<b>清楚</b>。",
  },
  15: {
    ...{ palette: palettes.building, motif: "crane", teacher: 5, name: "秦川" },
    title: "看图纸<br>先看轴线",
    question: "一张平面图，先看哪里？",
    steps: ["第一步：横向编号用<b>数字</b>", "第二步：竖向编号用字母"],
    example: "柱 3–B：<br>3 轴与 B 轴相交处",
    end: "位置找对，尺寸才<b>不会错</b>。",
  },
  16: {
    ...{ palette: palettes.skill, motif: "terminal", teacher: 3, name: "顾北辰" },
    title: "重复的活<br>交给电脑",
    question: "一百个文件，怎么改名？",
    steps: ["第一步：先写对<b>一个</b>文件的做法", "第二步：让循环做完剩下的"],
    example: "for file in files:<br>　rename(file)",
    end: "写一次，<b>省一下午</b>。",
  },
  17: {
    ...{ palette: palettes.health, motif: "calendar", teacher: 6, name: "宋晚晴" },
    title: "好习惯<br>从小处开始",
    question: "计划总是坚持不下来？",
    steps: ["第一步：小到<b>两分钟</b>就能做完", "第二步：接在每天必做的事后面"],
    example: "刷完牙 → 写一行<br>写完 → 画一个勾",
    end: "不断的小事，就是<b>改变</b>。",
  },
};

/**
 * Builds a page whose look depends on --now alone. The animations are paused, and their delay is
 * the start minus --now: an entry of second 7 has a delay of -0.25s at 7.25 and so stands halfway
 * through its half second. Before its start the fill mode keeps it invisible, afterwards in place.
 * The title comes last in the markup to cover the rest until it slides away at second 4, shortly
 * before the drawing appears at 4.4.
 */
const filmOf = ({
  palette,
  motif,
  name,
  title,
  question,
  steps,
  example,
  end,
  ...lesson
}: Lesson) => {
  const teacher = teachers[lesson.teacher];
  // A place beyond the end of the list gives undefined, so a wrong number stops the run here
  // instead of filming an empty portrait.
  if (!teacher) throw new Error(`Nobody teaches ${title}`);
  return `<!doctype html><meta charset="utf-8"><style>
  * { box-sizing: border-box; margin: 0 }
  body { width: 640px; height: 360px; overflow: hidden; background: color-mix(in srgb, ${palette.light} 35%, #fff); font-family: "Noto Sans CJK SC"; color: ${palette.ink} }
  .entry { position: absolute; animation: enter .5s ease-out both paused; animation-delay: calc(var(--at) - var(--now)) }
  @keyframes enter { from { opacity: 0; transform: translateY(26px) } }
  .title { animation: leave .5s ease-in both paused; animation-delay: calc(4s - var(--now)); position: absolute; inset: 0; background: ${palette.ground}; color: #fff }
  @keyframes leave { to { transform: translateX(-100%) } }
  b { color: #d63f1f }
</style>
${entry(4.4, "left:8px;top:84px;width:230px", `<svg viewBox="0 0 320 320">${motifs[motif](palette)}</svg>`)}
${entry(4.8, "left:260px;top:34px;font-size:30px;font-weight:900", question)}
${entry(7, "left:262px;top:98px;font-size:23px", steps[0])}
${entry(9.5, "left:262px;top:138px;font-size:23px", steps[1])}
${entry(12, "left:260px;top:190px;padding:14px 22px;border-radius:16px;background:#fff;font-size:25px;font-weight:700;line-height:1.7", example)}
${entry(15.5, "left:262px;top:306px;font-size:23px", end)}
<div class="title">
  <div style="position:absolute;left:40px;top:36px;width:48px;height:48px">${mark("#ffffff", palette.ground, palette.light)}</div>
  <div style="position:absolute;left:100px;top:42px;font-size:23px;font-weight:700">禾屿学堂</div>
  ${entry(0.3, "left:40px;top:128px;font-size:52px;font-weight:900;line-height:1.25", title)}
  ${entry(0.9, "left:42px;top:276px;font-size:22px", `主讲　${name}`)}
  <div style="position:absolute;right:20px;bottom:0;width:270px;height:288px">${portrait({ ...teacher, ground: "transparent" }, "0 20 300 320")}</div>
</div>`;
};

/**
 * They share the 150 seconds evenly: ten sentences get 15 seconds each, and the fourth begins at
 * 45. Adding more shortens the time to read each one.
 */
const SENTENCES = [
  "每一笔账，都要回答两个问题：<br>什么变了？为什么变？",
  "资产＝负债＋所有者权益。",
  "有借必有贷，借贷必相等。",
  "收入减去费用，才是利润。",
  "有利润，不等于有现金。",
  "固定资产每天都在变旧，<br>这叫折旧。",
  "先把今天的账记完，<br>再想明天的生意。",
  "看报表，先看现金。",
  "账记得清，心里才有底。",
  "今天也学了一点。<br>明早见！",
];

/** Sentence after sentence to read aloud, in a silence that the learner fills. */
const READING = `<!doctype html><meta charset="utf-8"><style>
  * { box-sizing: border-box; margin: 0 }
  body { width: 640px; height: 360px; overflow: hidden; background: #fff1d6; font-family: "Noto Sans CJK SC"; color: #4a2a0a }
  div { position: absolute; left: 40px }
  .sentence { top: 112px; font-size: 34px; font-weight: 900; line-height: 1.6; animation: show ${READING_SECONDS / SENTENCES.length}s linear both paused; animation-delay: calc(var(--at) - var(--now)) }
  @keyframes show { 0%, 100% { opacity: 0 } 4%, 96% { opacity: 1 } }
  .left { bottom: 0; left: 0; height: 8px; width: calc(var(--now) / ${READING_SECONDS}s * 100%); background: #f18d00 }
</style>
<div style="top:32px;font-size:20px;color:#b45f00">禾屿晨读　跟着读，读出声</div>
${SENTENCES.map((sentence, index) => `<div class="sentence" style="--at:${(index * READING_SECONDS) / SENTENCES.length}s">${sentence}</div>`).join("")}
<div class="left"></div>`;

/**
 * A still page without --now, printed to PDF at the very end.
 */
const HANDOUT = `<!doctype html><meta charset="utf-8"><style>
  body { font-family: "Noto Sans CJK SC"; margin: 48px; color: #333; line-height: 1.9 }
  h1 { color: #f18d00 } td { border: 1px solid #ddd; padding: 8px 24px } table { border-collapse: collapse }
</style><h1>奶茶店的第一笔账</h1><p>课后讲义　主讲：沈知秋</p>
<h2>一、记账的两个问题</h2><p>什么变了？为什么变？每一笔账都要同时回答这两个问题。</p>
<h2>二、例子</h2><table><tr><td>借：库存现金</td><td>18</td></tr><tr><td>贷：主营业务收入</td><td>18</td></tr></table>
<h2>三、练一练</h2><p>买进一袋珍珠，付现金 60 元。什么变了？为什么变？</p>`;

/** A calm tune: one bell a beat, each fading away. */
const NOTES = [523, 659, 784, 659, 587, 698, 880, 698];
/**
 * Each note strikes when its mod() reaches 0, half a second after the one before, and again every
 * 4 seconds, which the eight notes just fill. Beat 3 adds 2.5, so it strikes at 1.5 and has faded
 * to exp(-2), about 0.14, when the next one sounds. The backslash keeps ffmpeg from reading the
 * comma as the end of a filter.
 */
const TUNE = NOTES.map(
  (pitch, beat) => `sin(2*PI*${pitch}*t)*exp(-4*mod(t+${4 - beat / 2}\\,4))`,
).join("+");

/**
 * Runs ffmpeg once and resolves when it has ended. With a feed, the pictures go in through its
 * standard input; without one, the input is closed at once and the arguments must name every
 * source. Existing files are overwritten because of -y.
 */
async function ffmpeg(
  args: string[],
  feed?: (write: (frame: Buffer) => Promise<void>) => Promise<void>,
) {
  const child = spawn("ffmpeg", ["-y", "-loglevel", "error", ...args], {
    stdio: ["pipe", "inherit", "inherit"],
  });
  // write() returns false when the pipe's buffer is full. Waiting for it to drain before the next
  // frame keeps hundreds of pictures from piling up in memory.
  await feed?.(async (frame) => {
    if (!child.stdin.write(frame))
      await Promise.race([once(child.stdin, "drain"), once(child, "close")]);
  });
  // The end of the input tells ffmpeg that no more frames follow, so that it can finish the file;
  // without it the wait below would not end.
  child.stdin.end();
  const [code] = (await once(child, "close")) as [number];
  if (code) throw new Error(`ffmpeg ended with ${code}`);
}

const browser = await chromium.launch({ executablePath: browserPath() });
/**
 * The same size as the body in the film pages, and so the size of the video. Both sides must be
 * even for yuv420p.
 */
const page = await browser.newPage({ viewport: { width: 640, height: 360 } });

/**
 * yuv420p is the pixel format that browsers play most widely in H.264. The slow preset and the
 * high CRF favour small files over encoding time and fine detail.
 */
const PICTURE = ["-c:v", "libx264", "-preset", "veryslow", "-crf", "30", "-pix_fmt", "yuv420p"];

interface Film {
  html: string;
  seconds: number;
  /** Frames a second. */
  rate: number;
  sound?: string[];
  /** The still that a cloud storage makes of a film. */
  still?: string;
}

/** Films a page that knows the time as `--now`. */
async function film(file: string, { html, seconds, rate, sound = [], still }: Film) {
  // Loaded once for the whole film; from frame to frame only --now changes.
  await page.setContent(html);
  // The frame rate stands before -i because it belongs to the input: piped pictures carry no times
  // of their own.
  const pictures = ["-f", "image2pipe", "-framerate", String(rate), "-i", "-"];
  // faststart moves the index to the front of the file, so playback can begin before everything
  // has loaded.
  const output = ["-movflags", "+faststart", `${MEDIA}/${file}`];
  const codecs = [...PICTURE, "-c:a", "aac", "-b:a", "32k"];
  await ffmpeg([...pictures, ...sound, ...codecs, ...output], async (write) => {
    for (let frame = 0; frame < seconds * rate; frame++) {
      await page.evaluate(
        (now) => document.body.style.setProperty("--now", `${now}s`),
        frame / rate,
      );
      const picture = await page.screenshot({ type: "jpeg", quality: 95 });
      // The frame numbered like the rate is the one at second 1: frame 12 of a lesson, when the
      // title has already eased in.
      if (still && frame === rate) await writeFile(`${MEDIA}/${still}`, picture);
      await write(picture);
    }
  });
}

/**
 * The source would play without end, so -t before -i cuts it to the length of the film. Eight
 * notes of at most 1 times 0.12 make 0.96 at the loudest, which stays below clipping.
 */
const sound = ["-f", "lavfi", "-t", String(SECONDS), "-i", `aevalsrc=0.12*(${TUNE}):s=22050`];
// One after another, as all films are shot on the same page.
for (const [subject, lesson] of Object.entries(LESSONS))
  await film(`lesson-${subject}.mp4`, {
    html: filmOf(lesson),
    seconds: SECONDS,
    rate: FRAMES_A_SECOND,
    sound,
    still: `lesson-${subject}.jpg`,
  });
// Little moves here, so 4 frames a second will do: 600 pictures. No sound is given, and the film
// is silent.
await film("reading.mp4", { html: READING, seconds: READING_SECONDS, rate: 4 });
await ffmpeg([...sound, "-b:a", "32k", `${MEDIA}/lesson.mp3`]);
await page.setContent(HANDOUT);
await page.pdf({ path: `${MEDIA}/handout.pdf`, format: "A5" });
await browser.close();
