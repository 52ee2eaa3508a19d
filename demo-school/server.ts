/*
 * Puts the in-memory school behind HTTP, together with its media files and the web build.
 * startServer makes one school and listens at one or two addresses, whose requests all pass
 * through the same answer function. The path decides whether a request goes to the media folder,
 * to the school once its body is read, or to the web build. Files are looked up by findFile, which
 * keeps to the given root, and sent by sendFile, which settles caching, compression and ranges.
 * Compressed files stay in a map that outlives a single server.
 */
import { once } from "node:events";
import { readFile, stat } from "node:fs/promises";
import {
  createServer,
  type IncomingMessage,
  type RequestListener,
  type Server,
  type ServerResponse,
} from "node:http";
import { type AddressInfo, isIPv6 } from "node:net";
import { extname, join, normalize, resolve, sep } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants } from "node:zlib";
import { createSchool } from "./school.ts";

export interface SchoolServer {
  url: string;
  port: number;
  close(): Promise<void>;
}

// Its learners' clocks show the time of Hangzhou.
process.env.TZ = "Asia/Shanghai";

// All of npm's scripts run in the project's folder.
const MEDIA_ROOT = "demo-school/media";

const TYPES: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".map": "application/json; charset=utf-8",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
  ".pdf": "application/pdf",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".txt": "text/plain; charset=utf-8",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};

/**
 * Serves one school, its pictures and the web build. Port 0 takes a free one. Without a host only this machine reaches
 * it.
 */
export async function startServer({
  port,
  host = "",
  webRoot,
}: {
  port: number;
  host?: string;
  webRoot: string;
}): Promise<SchoolServer> {
  const school = createSchool();

  async function answer(request: IncomingMessage, response: ServerResponse) {
    // The decoded path picks the branch and the file, while the school gets the address as it was
    // sent.
    let path = decodePath(request.url ?? "/");
    // A cloud storage makes stills of its films; those that learners send all get the same.
    if (request.url?.includes("x-oss-process=video/snapshot"))
      path = path
        .replace(/^\/demo\/uploads\/.*/, "/demo/media/lesson-11.mp4")
        .replace(".mp4", ".jpg");
    if (path.startsWith("/demo/media/")) {
      const file = await findFile(MEDIA_ROOT, path.slice("/demo/media/".length));
      return file ? sendFile(request, response, file) : sendText(response, 404, "Not found");
    }
    if (/^\/+(api|demo)\//.test(path)) {
      const body = await readBytes(request);
      if (body === "too large") return sendText(response, 413, "Too large");
      const reply = await school.handle({
        method: request.method ?? "GET",
        url: request.url ?? "/",
        headers: Object.fromEntries(
          Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
        ),
        body,
      });
      // Short answers go out as they are. Longer ones are made anew for each request, so they get
      // the quick quality 4 and aren't kept.
      if (reply.body.length > 1000 && takesBrotli(request)) {
        const headers = { ...reply.headers, "content-encoding": "br" };
        response.writeHead(reply.status, headers).end(await compress(reply.body, 4));
        return;
      }
      response.writeHead(reply.status, reply.headers).end(reply.body);
      return;
    }
    // A script of an earlier build is gone. The start page in its place would be run as a script, and fail.
    const instead = path.startsWith("/assets/") ? undefined : await findFile(webRoot, "index.html");
    const file =
      path === "/book/read-book"
        ? await findFile(MEDIA_ROOT, "read-book.html")
        : ((await findFile(webRoot, path)) ?? instead);
    return file
      ? sendFile(request, response, file)
      : sendText(response, 404, `Not in the web build of ${webRoot}, or there is none yet`);
  }

  const onRequest = (request: IncomingMessage, response: ServerResponse) => {
    // Once the headers are out the status can't change, so a late failure cuts the connection
    // instead of passing for a whole reply.
    answer(request, response).catch((error: unknown) => {
      console.error(error);
      if (!response.headersSent) sendText(response, 500, "The school server failed");
      else response.destroy();
    });
  };

  const servers = await listen(onRequest, port, host).catch((error: unknown) => {
    throw isTaken(error)
      ? new Error(`Port ${port} is already in use. Choose another with PORT=…`)
      : error;
  });
  const chosen = portOf(servers[0]);
  const isEverywhere = ["", "0.0.0.0", "::"].includes(host);
  return {
    url: `http://${isEverywhere ? "localhost" : isIPv6(host) ? `[${host}]` : host}:${chosen}`,
    port: chosen,
    async close() {
      for (const server of servers) {
        // close only stops new connections. Without the next call, a client still connected could
        // hold back the "close" event that is awaited below.
        server.close();
        server.closeAllConnections();
      }
      await Promise.all(servers.map((server) => once(server, "close")));
    },
  };
}

const portOf = (server: Server) => (server.address() as AddressInfo).port;

/** Without a host at both addresses that "localhost" may mean. */
async function listen(
  answer: RequestListener,
  port: number,
  host: string,
): Promise<[Server, ...Server[]]> {
  const first = await listenAt(answer, port, host || "127.0.0.1");
  if (host) return [first];
  try {
    return [first, await listenAt(answer, portOf(first), "::1")];
  } catch (error) {
    // Not every machine has IPv6.
    if (!isTaken(error)) return [first];
    first.close();
    if (port === 0) return listen(answer, port, host);
    throw error;
  }
}

async function listenAt(answer: RequestListener, port: number, host: string): Promise<Server> {
  const server = createServer(answer).listen(port, host);
  // Rejects if the server emits an error first, so a taken port surfaces here and reaches isTaken
  // in the callers.
  await once(server, "listening");
  return server;
}

const isTaken = (error: unknown) => (error as NodeJS.ErrnoException).code === "EADDRINUSE";

function decodePath(url: string): string {
  const path = url.split("?")[0] ?? "/";
  try {
    // The query is cut off before decoding, so an encoded question mark stays in the name:
    // "/a%3Fb?c=1" gives "/a?b".
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

/** So many bytes a learner can send at once. */
const MOST = 300_000_000;

async function readBytes(request: IncomingMessage): Promise<Uint8Array | "too large" | undefined> {
  const chunks: Uint8Array[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += (chunk as Uint8Array).length;
    // Past the limit the chunks gathered so far are dropped and the rest is only counted, so an
    // oversized body is read to its end without being held in memory.
    if (size <= MOST) chunks.push(chunk as Uint8Array);
    else chunks.length = 0;
  }
  if (size > MOST) return "too large";
  return chunks.length ? Buffer.concat(chunks) : undefined;
}

interface FoundFile {
  path: string;
  size: number;
  modified: number;
}

async function findFile(root: string, path: string): Promise<FoundFile | undefined> {
  const base = resolve(root);
  const full = normalize(join(base, path));
  // The separator matters: with the base /srv/web, "/../web-old/a.js" becomes /srv/web-old/a.js,
  // which begins with the base but not with "/srv/web/". The root itself is refused too.
  if (!full.startsWith(base + sep) || path.includes("\0")) return undefined;
  const info = await stat(full).catch(() => undefined);
  return info?.isFile() ? { path: full, size: info.size, modified: info.mtimeMs } : undefined;
}

const takesBrotli = (request: IncomingMessage) =>
  /\bbr\b/.test(String(request.headers["accept-encoding"]));

const compress = (bytes: string | Uint8Array, quality: number): Promise<Buffer> =>
  promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: quality } });

const compressed = new Map<string, { modified: number; bytes: Buffer }>();

/** Compresses each script and style quickly for its first reader, and as far as it goes for all others. */
async function compressFile({ path, modified }: FoundFile): Promise<Buffer> {
  const known = compressed.get(path);
  if (known?.modified === modified) return known.bytes;
  const content = await readFile(path);
  const entry = { modified, bytes: await compress(content, 4) };
  compressed.set(path, entry);
  // Nobody waits for this. Until it is done readers get the quick bytes, then the same entry holds
  // the smaller ones. If the file changes meanwhile, a new entry takes its place in the map, and
  // the late result lands in the old one without harm to the new.
  void compress(content, 11).then((bytes) => {
    entry.bytes = bytes;
  });
  return entry.bytes;
}

async function sendFile(request: IncomingMessage, response: ServerResponse, file: FoundFile) {
  const type = TYPES[extname(file.path)] ?? "application/octet-stream";
  // What changes in a new build gets another address.
  const isVersion =
    file.path.includes(`${sep}assets${sep}`) ||
    (file.path.includes(`${sep}pictures${sep}`) && request.url?.includes("?v="));
  const headers: Record<string, string> = {
    "content-type": type,
    "cache-control": isVersion ? "public, max-age=31536000, immutable" : "no-cache",
    "access-control-allow-origin": "*",
    "last-modified": new Date(file.modified).toUTCString(),
  };
  const known = Date.parse(request.headers["if-modified-since"] ?? "");
  // HTTP dates have whole seconds. A file changed at 5400 ms is dated 5 s, and the browser sends
  // back 5000. Rounding down makes these equal and gives 304; 5400 would look newer each time.
  // Without the header known is NaN, the comparison is false and the file is sent.
  if (Math.floor(file.modified / 1000) * 1000 <= known) {
    response.writeHead(304, headers).end();
    return;
  }
  // This comes before the ranges, so a compressed text is sent whole even if a part was asked for.
  if (/text|json|svg/.test(type) && takesBrotli(request)) {
    const bytes = await compressFile(file);
    response.writeHead(200, { ...headers, "content-encoding": "br", vary: "accept-encoding" });
    response.end(request.method === "HEAD" ? undefined : bytes);
    return;
  }
  headers["accept-ranges"] = "bytes";
  const bytes = await readFile(file.path);
  const range = parseRange(request.headers.range, file.size);
  if (range === "unsatisfiable") {
    response.writeHead(416, { ...headers, "content-range": `bytes */${file.size}` }).end();
    return;
  }
  // range.end is the last byte wanted, but subarray stops before its second argument.
  const part = range ? bytes.subarray(range.start, range.end + 1) : bytes;
  if (range) headers["content-range"] = `bytes ${range.start}-${range.end}/${file.size}`;
  response.writeHead(range ? 206 : 200, { ...headers, "content-length": String(part.length) });
  response.end(request.method === "HEAD" ? undefined : part);
}

/** Players ask for "bytes=0-", "bytes=500-999" or the last bytes, "bytes=-500". */
function parseRange(header: string | undefined, size: number) {
  const match = /^bytes=(\d*)-(\d*)$/.exec(header ?? "");
  if (!match || (!match[1] && !match[2])) return undefined;
  // In a file of 1000 bytes "bytes=-500" gives 500 to 999, and "bytes=-5000" starts at 0. An end
  // beyond the file is drawn back to 999, while "bytes=1000-" starts after it and is
  // unsatisfiable. A list of ranges doesn't match above, so the whole file is sent.
  const start = match[1] ? Number(match[1]) : Math.max(0, size - Number(match[2]));
  const end = match[1] && match[2] ? Math.min(Number(match[2]), size - 1) : size - 1;
  return start > end ? ("unsatisfiable" as const) : { start, end };
}

function sendText(response: ServerResponse, status: number, text: string) {
  response.writeHead(status, { "content-type": "text/plain; charset=utf-8" }).end(text);
}
