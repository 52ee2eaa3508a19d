/** The first answers of the school, by address, for the HTTP client to take over. */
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

/**
 * Runs in the page's head before anything else: asks the school what the app will ask first, and fetches the scripts
 * and the large picture that the front page will need, while the app's own script is still on its way. It stands in
 * the page as text, so it uses nothing from outside.
 */
export function askEarly(baseUrl: string, scripts: string[]): void {
  if (!/^\/(home\/.*)?$/.test(location.pathname)) document.documentElement.classList.add("inner");
  // An app around the page may have a session and a campus of its own.
  if (document.cookie.includes("ZR-")) return;
  const isFrontPage = location.pathname === "/";
  // The app's own script has the network to itself; the rest comes while it starts.
  const [main, ...others] = scripts;
  const mainIsThere = new Promise<void>((resolve) => {
    preload(main, resolve);
  });
  mainIsThere.then(() => {
    if (isFrontPage) for (const name of others) preload(name);
  });

  function preload(name = "", onEnd?: () => void): void {
    const link = document.createElement("link");
    link.rel = "modulepreload";
    link.href = `/${name}`;
    if (onEnd) link.onload = link.onerror = onEnd;
    document.head.append(link);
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
  const answers = new Map();
  window.earlyAnswers = answers;

  const ask = (path: string, schoolid: string): Promise<Response> => {
    const headers = {
      DeviceType: "H5",
      "Access-Control-Expose-Headers": "date",
      "Access-Control-Allow-Origin": "*",
      "Content-Type": "application/json",
      schoolid,
      ...(authorization ? { Authorization: authorization } : {}),
    };
    const answer = {
      schoolid,
      authorization,
      response: fetch(base + path, { headers }),
      arrivedAt: 0,
    };
    answer.response.then(
      () => {
        answer.arrivedAt = performance.now();
      },
      () => answers.delete(base + path),
    );
    answers.set(base + path, answer);
    return answer.response;
  };

  const askForPage = (schoolid: string) => {
    ask(
      "api/app/config/system_webConfig,project_common_setting,other_setting,point_info,common_setting,course_setting,app_download,community_setting,vip_setting",
      schoolid,
    );
    ask("api/app/systemSet/available/oauthConfig", schoolid);
    ask("api/app/systemSet/available/shareConfig", schoolid);
    ask("api/app/nav/bottom", schoolid);
    if (!isFrontPage) return;
    ask("api/app/recommend/appIndex", schoolid);
    ask("api/app/nav", schoolid);
    ask("api/app/config/down_setting", schoolid);
    ask("api/app/banner?type=1", schoolid)
      .then((response) => response.clone().json())
      .then(({ data }) => {
        const picture = String(data[0].banner_img);
        return mainIsThere.then(() => picture);
      })
      .then((picture) => {
        new Image().src = /^https?:/.test(picture) ? picture : base + picture;
      })
      // The app tells of whatever is wrong.
      .catch(() => {});
  };

  const addressed = Number(new URLSearchParams(location.search).get("school_id"));
  const chosen = addressed || stored("currentSchool")?.currentSchool?.id;
  const campuses = ask("api/app/getSchool", String(chosen || 0));
  if (chosen) askForPage(String(chosen));
  else {
    // Without a choice it is the first campus of the first city.
    campuses
      .then((response) => response.clone().json())
      .then(({ data }) => askForPage(String(data[0].city[0].schools[0].school_id)))
      .catch(() => {});
  }
}
