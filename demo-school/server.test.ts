/*
 * Runs one server on a free port over a small web build in a temporary folder, and checks what it
 * answers over HTTP. The tests share that server and folder and change neither, so they don't
 * depend on their order. Most go through get, which sends a path just as it is written and gathers
 * the whole reply. The check of addresses opens bare sockets instead, and the last test asks for
 * the port that the shared server holds.
 */
import { once } from "node:events";
import { mkdir, mkdtemp, rm, writeFile } from "node:fs/promises";
import { request } from "node:http";
import { connect } from "node:net";
import { networkInterfaces, tmpdir } from "node:os";
import { join } from "node:path";
import { brotliDecompressSync } from "node:zlib";
import { type SchoolServer, startServer } from "./server.ts";

let folder: string;
let server: SchoolServer;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), "web-"));
  await mkdir(join(folder, "web", "assets"), { recursive: true });
  // Lies beside the web root, not in it. A path that climbed out would bring "secret" instead of
  // the start page.
  await writeFile(join(folder, "secret.txt"), "secret");
  await writeFile(join(folder, "web", "index.html"), "start page");
  await mkdir(join(folder, "web", "pictures"));
  await writeFile(join(folder, "web", "pictures", "back.png"), "picture");
  await writeFile(join(folder, "web", "assets", "index-Bx3kQ9aZ.js"), "script();");
  server = await startServer({ port: 0, webRoot: join(folder, "web") });
});

afterAll(async () => {
  await server.close();
  await rm(folder, { recursive: true });
});

/** Not `fetch`, which tidies paths before it sends them. */
function get(path: string, headers: Record<string, string> = {}) {
  return new Promise<{ status?: number; headers: Record<string, unknown>; body: Buffer }>(
    (done, fail) => {
      request({ port: server.port, path, headers }, (response) => {
        const chunks: Buffer[] = [];
        response.on("data", (chunk: Buffer) => chunks.push(chunk));
        response.on("end", () =>
          done({
            status: response.statusCode,
            headers: response.headers,
            body: Buffer.concat(chunks),
          }),
        );
      })
        .on("error", fail)
        .end();
    },
  );
}

// None of these names a file of the build: "/" is the folder itself, "/..%2fsecret.txt" decodes to
// a path outside the root, "/%00" holds a null byte, and "/%" can't be decoded and is looked up as
// it stands.
test.each([
  "/",
  "/h5//login",
  "/h5/course_detail?id=101",
  "/../secret.txt",
  "/%2e%2e/secret.txt",
  "/..%2fsecret.txt",
  "/%00",
  "/%",
])("%s leads to the start page, which is asked for anew each time", async (path) => {
  const { headers, body } = await get(path);
  expect(body.toString()).toBe("start page");
  expect(headers["cache-control"]).toBe("no-cache");
});

test("scripts come compressed and may be kept for ever", async () => {
  const { headers, body } = await get("/assets/index-Bx3kQ9aZ.js", {
    "accept-encoding": "gzip, br",
  });
  expect(brotliDecompressSync(body).toString()).toBe("script();");
  expect(headers["cache-control"]).toContain("immutable");
});

test("a picture may be kept for ever when its address names its version", async () => {
  const keeping = async (path: string) => (await get(path)).headers["cache-control"];
  expect(await keeping("/pictures/back.png?v=1")).toContain("immutable");
  expect(await keeping("/pictures/back.png")).toBe("no-cache");
  // Here ?v= changes nothing, since the file sent is index.html, which lies in neither pictures
  // nor assets.
  expect(await keeping("/h5/login?v=1")).toBe("no-cache");
});

// Both ends of a range count, so 0-99 is 100 bytes. A start beyond the film's end gets 416 and an
// empty body.
test.each([
  ["bytes=0-99", 206, 100],
  ["bytes=-50", 206, 50],
  ["bytes=99999999-", 416, 0],
])("the video answers the range %s", async (range, status, length) => {
  const reply = await get("/demo/media/lesson-11.mp4", { range });
  expect(reply.status).toBe(status);
  expect(reply.body).toHaveLength(length);
});

test("only this machine reaches it, at both of its addresses", async () => {
  const addresses = Object.values(networkInterfaces()).flatMap((found) => found ?? []);
  // An address with a scope, such as a link-local one of IPv6, needs its interface named to be
  // reached, so it is left out.
  const reached = addresses
    .filter(({ scopeid }) => !scopeid)
    .map(async ({ address, internal }) => {
      const socket = connect(server.port, address);
      // once rejects when the socket emits an error, so a refused connection counts as not open.
      const isOpen = await once(socket, "connect").then(
        () => true,
        () => false,
      );
      socket.destroy();
      return { address, isOpen, internal };
    });
  for (const { internal, ...machine } of await Promise.all(reached)) {
    expect(machine).toEqual({ ...machine, isOpen: internal });
  }
});

test("a script of an earlier build is missing, not the start page", async () => {
  expect((await get("/assets/index-0ldBu1ld.js")).status).toBe(404);
});

// get sends no Origin here, so the host alone decides. Its port and brackets are cut off first:
// "[::1]:8080" is judged as "::1".
test.each([
  ["localhost:8080", 200],
  ["192.168.1.7", 200],
  ["[::1]:8080", 200],
  ["evil.test", 403],
])("under the name %s steering it ends with %d", async (host, status) => {
  expect((await get("/demo/requests", { host })).status).toBe(status);
});

test("a taken port is named", async () => {
  await expect(startServer({ port: server.port, webRoot: folder })).rejects.toThrow(
    `Port ${server.port} is already in use`,
  );
});
