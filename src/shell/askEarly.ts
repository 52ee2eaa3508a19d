import type { SharedPage } from "./sharedPages";

/** The first answers of the school, by address and body, for the HTTP client to take over. */
export interface EarlyAnswer {
  schoolid: string;
  authorization: string;
  response: Promise<Response>;
  /** When it arrived, by `performance.now()`. */
  arrivedAt: number;
}

declare global {
  interface Window {
    earlyAnswers?: Map<string, EarlyAnswer>;
  }
}

/** What the build knows of the pages. */
interface Build {
  baseUrl: string;
  /** The app's own script. */
  main: string;
  /** By the first part of the address, which the front page doesn't have. */
  pages: Record<string, Pick<SharedPage, "asks"> & { scripts: string[] }>;
  /** The scripts of any other page. */
  common: string[];
}

/**
 * Runs in the page's head before anything else and starts the app. While its script is on its way, it asks the school
 * what the app will ask first, and while that starts, it fetches the scripts and the large picture that the page will
 * need. It stands in the page as text, so it uses nothing from outside.
 */
export function askEarly({ baseUrl, main, pages, common }: Build): void {
  const isFrontPage = location.pathname === "/";
  if (!isFrontPage) document.documentElement.classList.add("inner");
  const partsOfAddress = () => location.pathname.split("/").filter((part) => part && part !== "h5");
  const openedPage = () => pages[partsOfAddress()[0] ?? ""];

  // The app's own script has the network to itself. Once it runs, nothing else could be asked for.
  const mainIsThere = new Promise<void>((resolve) => {
    if (document.createElement("link").relList.supports("modulepreload")) preload(main, resolve);
    else resolve();
  });
  let isRunning = false;
  mainIsThere.then(() => {
    isRunning = true;
    for (const name of openedPage()?.scripts ?? common) preload(name);
    const script = document.createElement("script");
    script.type = "module";
    script.src = `/${main}`;
    document.head.append(script);
  });

  function preload(name: string, onEnd?: () => void): void {
    const link = document.createElement("link");
    link.rel = "modulepreload";
    link.href = `/${name}`;
    if (onEnd) link.onload = link.onerror = onEnd;
    document.head.append(link);
  }

  // An app around the page may have a session and a campus of its own.
  if (document.cookie.includes("ZR-")) return;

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
  // What the app hasn't asked by then would be out of date.
  setTimeout(() => answers.clear(), 30_000);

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
      answer.arrivedAt = performance.now();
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
      arrivedAt: 0,
    };
    const key = base + path + (body ?? "");
    answer.response.catch(() => answers.delete(key));
    answers.set(key, answer);
  };

  /** What the page shows, and its picture. */
  const askForThing = (schoolid: string) => {
    const { searchParams } = new URL(location.href);
    const [, inPath = "0"] = partsOfAddress();
    const parameter = (name: string) => searchParams.get(name) ?? inPath;
    for (const { path, body } of openedPage()?.asks ?? []) {
      const filled = path.replace(/:(\w+)/g, (_, name: string) =>
        // Dots alone would lead to another path.
        encodeURIComponent(parameter(name).replace(/^\.+$/, "0")),
      );
      const sent = body && JSON.stringify({ [body[0]]: parameter(body[1]) });
      // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
      const read = (data: any) => {
        picturesOf(data).forEach(fetchPicture);
        const { origin_url } = data;
        // Until the app runs, the page of a short link can take its place.
        if (isRunning || !origin_url || new URL(origin_url).origin !== location.origin) return;
        answers.delete(base + filled);
        history.replaceState(null, "", origin_url);
        askForThing(schoolid);
      };
      ask(filled, schoolid, read, sent);
    }
  };

  const askForPage = (schoolid: string) => {
    ask(
      "api/app/config/system_webConfig,project_common_setting,other_setting,point_info,common_setting,course_setting,app_download,community_setting,vip_setting",
      schoolid,
    );
    ask("api/app/systemSet/available/oauthConfig", schoolid);
    ask("api/app/systemSet/available/shareConfig", schoolid);
    ask("api/app/nav/bottom", schoolid);
    askForThing(schoolid);
    if (!isFrontPage) return;
    ask("api/app/recommend/appIndex", schoolid);
    ask("api/app/nav", schoolid);
    ask("api/app/config/down_setting", schoolid);
    ask("api/app/banner?type=1", schoolid, (banners) => fetchPicture(banners[0].banner_img));
  };

  /** The largest of a page, by the names that the answers give them. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever the school answers
  const picturesOf = ({ info, ...thing }: any): unknown[] => {
    const { cover_img, cover_image, background_image, wap_banner, resources, img } = info ?? thing;
    const [file] = resources ?? [];
    const ofPost = file?.type === 1 ? file.resource_url : undefined;
    const cover = cover_img ?? cover_image ?? background_image ?? wap_banner?.[0]?.banner_img;
    // A text begins with its own, and a question is explained by a lesson.
    const text = new DOMParser().parseFromString(
      thing.ques_stem ?? thing.content ?? "",
      "text/html",
    );
    const inText = text.images[0]?.src;
    return [cover ?? img ?? ofPost, inText, thing.small_course?.[0]?.cover_img];
  };

  const fetchPicture = (address: unknown) => {
    if (typeof address !== "string" || !address) return;
    mainIsThere.then(() => {
      new Image().src = /^(https?|data):/.test(address) ? address : base + address;
    });
  };

  const addressed = Number(new URLSearchParams(location.search).get("school_id"));
  const chosen = addressed || stored("currentSchool")?.currentSchool?.id;
  // Without a choice it is the first campus of the first city.
  ask("api/app/getSchool", String(chosen || 0), (provinces) => {
    if (!chosen) askForPage(String(provinces[0].city[0].schools[0].school_id));
  });
  if (chosen) askForPage(String(chosen));
}
