import type { EarlyAnswer } from "../core/http/earlyAnswers";
import type { SharedPage } from "./sharedPages";

/** What the build knows of the pages. */
interface Build {
  baseUrl: string;
  /** The app's own script. */
  main: string;
  /** By the first part of the address, which the front page doesn't have. */
  pages: Record<string, Omit<SharedPage, "screens"> & { scripts: string[] }>;
  /** The scripts of any other page. */
  common: string[];
  /** What is asked on every page, and for the front page, by name. */
  startQuestions: Record<string, string>;
  homeQuestions: Record<string, string>;
  /** Parameters of an address that don't belong to its page. */
  addedParams: string[];
}

/**
 * Runs in the page's head before anything else and starts the app. While its script is on its way, it asks the school
 * what the app will ask first, and while that starts, it fetches the scripts and the large picture that the page will
 * need. It stands in the page as text, so it uses nothing from outside.
 */
export function beginPage(build: Build): void {
  const { baseUrl, main, pages, common, startQuestions, homeQuestions, addedParams } = build;
  const partsOf = (path: string) => path.split("/").filter((part) => part && part !== "h5");
  const pageAt = (path: string) => pages[partsOf(path)[0] ?? ""];
  const openedPage = () => pageAt(location.pathname);
  let isFrontPage = true;
  const chooseOutline = () => {
    isFrontPage = location.pathname === "/";
    const { place } = openedPage() ?? {};
    const inner = place ? `inner detail ${place}` : "inner";
    document.documentElement.className = isFrontPage ? "" : inner;
  };
  chooseOutline();

  // The app's own script is fetched alone, to come soonest. The page's other ones are asked for just before it runs,
  // since it then keeps the browser busy.
  const mainIsThere = new Promise<void>((resolve) => {
    if (document.createElement("link").relList.supports("modulepreload")) preload(main, resolve);
    else resolve();
  });
  let isRunning = false;
  const tellOfLoss = () => {
    document.querySelector("#lost")?.removeAttribute("hidden");
    document.querySelector("#lost button")?.addEventListener("click", () => location.reload());
  };
  const patience = setTimeout(tellOfLoss, 30_000);
  // A short link leads to another page. The app starts with that one if the school tells it soon.
  let tellPage = () => {};
  const pageIsKnown =
    openedPage()?.leadsOn &&
    new Promise<void>((resolve) => {
      tellPage = resolve;
      setTimeout(resolve, 1000);
    });
  const run = () => {
    isRunning = true;
    for (const name of openedPage()?.scripts ?? common) preload(name);
    const script = document.createElement("script");
    script.type = "module";
    script.src = `/${main}`;
    script.onload = () => {
      clearTimeout(patience);
      // On a very slow line the notice may be shown already.
      document.querySelector("#lost")?.remove();
    };
    script.onerror = tellOfLoss;
    document.head.append(script);
  };
  mainIsThere.then(() => pageIsKnown).then(run);

  function preload(name: string, onEnd?: () => void): void {
    const link = document.createElement("link");
    link.rel = "modulepreload";
    link.href = `/${name}`;
    if (onEnd) link.onload = link.onerror = onEnd;
    document.head.append(link);
  }

  // An app around the page may have a session and a campus of its own.
  try {
    if (document.cookie.includes("ZR-")) {
      tellPage();
      return;
    }
  } catch {
    // A frame may be allowed no cookies.
  }

  const base = baseUrl || `${location.origin}/`;
  const stored = (key: string) => {
    try {
      return JSON.parse(localStorage.getItem(key) ?? "null");
    } catch {
      return null;
    }
  };
  const token = stored("login")?.token;
  const authorization =
    typeof token === "string" && /^[!-~]+$/.test(token) ? `Bearer ${token}` : "";
  const answers = new Map<string, EarlyAnswer>();
  window.earlyAnswers = answers;

  /** `read` sees the data before the app does. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
  const ask = (path: string, schoolid: string, read?: (data: any) => void, body?: string): void => {
    const headers = {
      DeviceType: "H5",
      "Access-Control-Expose-Headers": "date",
      "Access-Control-Allow-Origin": "*",
      "Content-Type": "application/json",
      schoolid,
      ...(authorization ? { Authorization: authorization } : {}),
    };
    const receive = async (response: Response) => {
      answer.arrivedAt = Date.now();
      try {
        if (read) read((await response.clone().json()).data);
      } catch {
        // The app tells of whatever is wrong.
      }
      return response;
    };
    const answer: EarlyAnswer = {
      schoolid,
      authorization,
      response: fetch(base + path, { method: body ? "POST" : "GET", headers, body }).then(receive),
    };
    const key = base + path + (body ?? "");
    answer.response.catch(() => answers.delete(key));
    answers.set(key, answer);
  };

  const parameter = (name: string) => {
    const query = new URLSearchParams(location.search);
    if (name !== "last") return query.get(name) ?? partsOf(location.pathname)[1] ?? "0";
    return [...query].filter(([key]) => !addedParams.includes(key)).at(-1)?.[1] ?? "";
  };
  const fill = (path: string) =>
    path.replace(/:(\w+)/g, (_, name: string) =>
      // Dots alone would lead to another path.
      encodeURIComponent(parameter(name).replace(/^\.+$/, "0")),
    );

  /** What the page shows, and its picture. */
  const askForThing = (schoolid: string) => {
    const { asks = [], place } = openedPage() ?? {};
    for (const [index, { path, body, isLong }] of asks.entries()) {
      const sent = body && JSON.stringify({ [body[0]]: parameter(body[1]) });
      // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
      const read = (data: any) => {
        const [picture, ...others] = picturesOf(data);
        if (place && index === 0) showPicture(picture);
        else fetchPicture(picture);
        others.forEach(fetchPicture);
      };
      ask(fill(path), schoolid, isLong ? undefined : read, sent);
    }
  };

  /** What the outline shows of the answers, by the names of the questions. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
  const reads: Record<string, (data: any) => void> = {
    settings({ app_download }) {
      const digits = { year: "numeric", month: "2-digit", day: "2-digit" } as const;
      const today = new Date().toLocaleDateString("zh-CN", digits);
      // The school's phone app is offered above the front page.
      if (app_download.h5_banner_open === 1 && stored("app_download_info")?.date !== today)
        document.documentElement.style.setProperty("--strip", "calc(64 * var(--size))");
    },
    banners(banners) {
      if (banners.length > 0) showPicture(banners[0].banner_img);
      else pictureStyle("height: calc(106 * var(--size)); background: #fff");
    },
  };
  const askAll = (questions: Record<string, string>, schoolid: string) => {
    for (const [name, path] of Object.entries(questions)) ask(path, schoolid, reads[name]);
  };

  const askForPage = (schoolid: string) => {
    askAll(startQuestions, schoolid);
    askForThing(schoolid);
    if (isFrontPage) askAll(homeQuestions, schoolid);
  };

  /** The largest pictures of a page. Each kind of answer has its own name for them. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
  const picturesOf = ({ info, ...thing }: any): unknown[] => {
    const { cover_img, cover_image, background_image, wap_banner, resources, img } = info ?? thing;
    const [file] = resources ?? [];
    const ofPost = file?.type === 1 ? file.resource_url : undefined;
    const cover = cover_img ?? cover_image ?? background_image ?? wap_banner?.[0]?.banner_img;
    // A text may begin with a picture, and a question may have a lesson that explains it.
    const start = String(thing.ques_stem ?? thing.content ?? "").slice(0, 10_000);
    const text = new DOMParser().parseFromString(start, "text/html");
    const inText = text.images[0]?.getAttribute("src");
    return [cover ?? img ?? ofPost, inText, thing.small_course?.[0]?.cover_img];
  };

  const load = (address: string) => {
    const picture = new Image();
    const isWhole = /^(https?:|\/\/|data:)/.test(address);
    picture.src = isWhole ? address : base + address.replace(/^\//, "");
    return picture;
  };

  const fetchPicture = (address: unknown) => {
    if (typeof address === "string" && address) mainIsThere.then(() => load(address));
  };

  /** The largest picture comes before the app's script and stands in the outline, until the app draws it there. */
  const showPicture = (address: unknown) => {
    if (typeof address !== "string" || !address) return;
    const picture = load(address);
    picture.decode().then(
      () => pictureStyle(`--picture: url(${JSON.stringify(picture.src)})`),
      // Its place stays light.
      () => undefined,
    );
  };

  const pictureStyle = (style: string) => {
    const places = document.querySelectorAll<HTMLElement>(
      isFrontPage ? "first-page .banner" : "first-thing b",
    );
    for (const place of places) place.style.cssText = style;
  };

  /** The page that a short link leads to takes its place, and may be that of another campus. */
  const askWhereTo = (path: string, schoolid: string) =>
    ask(path, schoolid, (data) => {
      if (isRunning) return;
      const { href, origin, pathname } = new URL(data?.origin_url || location.href);
      const target = origin === location.origin ? pageAt(pathname) : undefined;
      if (target && !target.leadsOn) {
        answers.delete(base + path);
        history.replaceState(null, "", href);
        chooseOutline();
        const campus = addressed();
        // The list of campuses is the same for all of them.
        if (campus) for (const answer of answers.values()) answer.schoolid = String(campus);
        askForPage(String(campus || schoolid));
      } else {
        // The app itself follows any other address, such as one of another site.
        askAll(startQuestions, schoolid);
      }
      tellPage();
    });

  const begin = (schoolid: string) => {
    const { asks = [], leadsOn } = openedPage() ?? {};
    if (leadsOn && asks[0]) askWhereTo(fill(asks[0].path), schoolid);
    else askForPage(schoolid);
  };

  const addressed = () => Number(new URLSearchParams(location.search).get("school_id"));
  const chosen = addressed() || stored("currentSchool")?.currentSchool?.id;
  // Without a choice it is the first campus of the first city.
  // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
  const beginAtFirst = ([{ city }]: any) => begin(String(city[0].schools[0].school_id));
  ask("api/app/getSchool", String(chosen || 0), chosen ? undefined : beginAtFirst);
  if (chosen) begin(String(chosen));
}
