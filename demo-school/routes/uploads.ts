import { randomUUID } from "node:crypto";
import type { Data } from "../data/index.ts";
import { get, insert, isRecord, post, refuse, signedIn, text } from "../router.ts";

/** Whoever sends it may store files: the storage knows no learners. */
const SIGNATURE = randomUUID();

/** Keeps a file of a form and gives the path under which it can be seen. */
function keep(data: Data, file: unknown): string {
  if (!isRecord(file) || typeof file.base64 !== "string") return refuse("请选择要上传的文件");
  const { base64 } = file;
  const upload = insert(data.uploads, { name: text(file.name), type: text(file.type), base64 });
  return `/demo/uploads/${upload.id}`;
}

export const uploadRoutes = [
  post("api/app/public/images", (call) => {
    signedIn(call);
    const { data, body } = call;
    const files = Array.isArray(body["file[]"]) ? body["file[]"] : [body["file[]"]];
    return files.map((file: unknown) => ({
      path: keep(data, file),
      originalName: isRecord(file) ? text(file.name) : "",
    }));
  }),

  post("api/app/public/file", (call) => {
    signedIn(call);
    return { path: keep(call.data, call.body.file) };
  }),

  // Large files go straight to the storage host, which here is the school itself.
  get("api/app/upload/signature", (call) => {
    signedIn(call);
    const { query, origin } = call;
    return {
      host: `${origin}/api/storage`,
      dir: `uploads/${text(query.filename)}`,
      accessid: "demo-access",
      policy: "demo-policy",
      signature: SIGNATURE,
      callback: "demo-callback",
      domain: `${origin}/demo/uploads`,
    };
  }),

  post("api/storage", ({ data, body }) => {
    if (body.signature !== SIGNATURE) refuse("上传凭证无效");
    const filename = keep(data, body.file).replace("/demo/uploads/", "");
    return { filename, mimeType: data.uploads[filename]?.type };
  }),
];
