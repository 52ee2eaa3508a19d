import { isIP } from "node:net";
import { answerControl, type CannedAnswer } from "./control.ts";
import { type DialectName, translate } from "./dialects.ts";
import { readBody } from "./requestBody.ts";
import { type Call, Envelope, findRoute, int, isRecord, Page } from "./router.ts";
import { routes } from "./routes/index.ts";
import { freshState, type SchoolState } from "./state.ts";

export interface SchoolRequest {
  method: string;
  /** Path and query. */
  url: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  body?: string | Uint8Array | FormData;
}

export interface SchoolReply {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

export interface School {
  handle(request: SchoolRequest): Promise<SchoolReply>;
}

const HEADERS = {
  "access-control-allow-origin": "*",
  "access-control-allow-methods": "GET, POST, PUT, PATCH, DELETE",
  "access-control-allow-headers":
    "DeviceType, DeviceId, schoolid, Authorization, Content-Type, Access-Control-Expose-Headers, Access-Control-Allow-Origin",
  "access-control-expose-headers": "date",
  "access-control-max-age": "600",
  // A browser mustn't take a learner's file for a page, and run it.
  "x-content-type-options": "nosniff",
};

/** What records say for the school's own use. */
const OWN_FIELDS =
  /^((learner|lesson|customer|distributor)_id|(campus|teacher|attr_val|item|point)_ids|is_class|has_contract|chat_link|marking_time|clicks|qq_openid|vip_number|shipped_at)$/;

const told = (field: string, value: unknown) => (OWN_FIELDS.test(field) ? undefined : value);

/** A school with a state of its own, which answers the whole API from memory. */
export function createSchool(dialect?: DialectName): School {
  const state: SchoolState = { ...freshState(), dialect };
  return {
    async handle(request) {
      const headers = { ...HEADERS, date: new Date().toUTCString() };
      if (request.method === "OPTIONS") return { status: 204, headers, body: "" };
      const { status, type, body } = await answer(state, request);
      return {
        status,
        headers: { ...headers, "content-type": type, "cache-control": "no-store" },
        body,
      };
    },
  };
}

/** The files of learners that a browser may show. Any other might be a page, which would run in the school's name. */
const SAFE_TYPES = /^((image|audio|video)\/[\w.-]+|application\/pdf|text\/plain)$/;

/** As in many schools, pictures, films and files are named by their path alone. Pages and links have whole addresses. */
const MEDIA = /(?<!"(?:poster_img|ios_url|android_url)":)"\/demo\/media\/(?![\w-]+\.html)/g;

interface Answer {
  status: number;
  type: string;
  body: string | Uint8Array;
}

async function answer(state: SchoolState, request: SchoolRequest): Promise<Answer> {
  const { method, headers } = request;
  const url = new URL(request.url.replace(/^\/+/, "/"), "http://school.test");
  const path = url.pathname.replace(/\/{2,}/g, "/");
  const query = Object.fromEntries(url.searchParams);
  const origin = `http://${headers.host ?? "school.test"}`;
  const json = (status: number, value: unknown, write?: typeof told): Answer => ({
    status,
    type: "application/json; charset=utf-8",
    body: JSON.stringify(value, write)
      .replace(MEDIA, '"demo/media/')
      .replaceAll('"/demo/', `"${origin}/demo/`),
  });

  const unreadable = Symbol();
  const body = await readBody(request).catch(() => unreadable);
  if (body === unreadable) return json(400, new Envelope(400, "表单不完整，请重新提交"));

  const upload = state.data.uploads[/^\/demo\/uploads\/(\d+)$/.exec(path)?.[1] ?? ""];
  if (upload) {
    const bytes = Buffer.from(upload.base64, "base64");
    const type = SAFE_TYPES.test(upload.type) ? upload.type : "application/octet-stream";
    return { status: 200, type, body: bytes };
  }
  if (path.startsWith("/demo/")) {
    // Any site that is open in the same browser could ask, also under a name of its own for this machine.
    const isForeign = headers.origin && !headers.origin.endsWith(`//${headers.host}`);
    if (isForeign || !isOwnHost(headers.host ?? "localhost")) {
      return json(403, new Envelope(403, "Only the school's own pages may steer it"));
    }
    const control = answerControl(state, method, path, body);
    return json(control.status, control.body);
  }

  state.requests.push({ method, path, query, headers, body, at: Date.now() });
  const canned = takeCannedAnswer(state.answers, method, path);
  const act = () => handle(state, method, path, { query, body, headers, origin });
  const acted = canned?.acts ? await act() : undefined;
  if (canned?.delay) await new Promise((resolve) => setTimeout(resolve, canned.delay));
  if (canned?.text !== undefined) {
    return { status: canned.status ?? 200, type: "text/html; charset=utf-8", body: canned.text };
  }
  if (canned && ["code", "msg", "data", "status"].some((field) => field in canned)) {
    const { status = 200, code = status, msg = "", data = null } = canned;
    return json(status, translate(path, { code, msg, data }, state.dialect));
  }

  const { status, envelope } = acted ?? (await act());
  if (envelope.data instanceof Page)
    return { status, type: "text/html; charset=utf-8", body: envelope.data.html };
  return json(status, translate(path, envelope, state.dialect), told);
}

/** A foreign site can point a name of its own at this machine, and pass for the school. It can't have these names. */
const isOwnHost = (host: string): boolean => {
  const name = host.replace(/:\d+$/, "").replace(/^\[|\]$/g, "");
  return isIP(name) > 0 || ["localhost", "school.test"].includes(name);
};

type Sent = Pick<Call, "query" | "headers" | "origin"> & { body: unknown };

/** What the school does with a request, and says to it. */
async function handle(
  { data }: SchoolState,
  method: string,
  path: string,
  { query, body, headers, origin }: Sent,
): Promise<{ status: number; envelope: Envelope }> {
  const found = findRoute(routes, method, path);
  if (!found)
    return { status: 404, envelope: new Envelope(404, `没有这个接口：${method} ${path}`) };
  const token = /^Bearer (.+)$/.exec(headers.authorization ?? "")?.[1] ?? "";
  const session = Object.hasOwn(data.sessions, token) ? data.sessions[token] : null;
  try {
    const result = await found.route.handler({
      data,
      now: Math.floor(Date.now() / 1000),
      learner: (session && data.learners[session.learner_id]) ?? null,
      campus: int(headers.schoolid),
      params: found.params,
      query,
      body: isRecord(body) ? body : {},
      headers,
      origin,
    });
    const envelope = result instanceof Envelope ? result : new Envelope(200, "success", result);
    return { status: 200, envelope };
  } catch (error) {
    if (error instanceof Envelope) return { status: 200, envelope: error };
    console.error(`${method} ${path}`, error);
    return { status: 500, envelope: new Envelope(500, "服务器开小差了，请稍后再试") };
  }
}

function takeCannedAnswer(
  answers: CannedAnswer[],
  method: string,
  path: string,
): CannedAnswer | undefined {
  const index = answers.findIndex(
    (answer) => answer.path === path && (answer.method ?? method) === method,
  );
  const answer = answers[index];
  if (answer && --answer.times <= 0) answers.splice(index, 1);
  return answer;
}
