import type { Data } from "../data/index.ts";
import { get, insert, isRecord, post, refuse, text } from "../router.ts";

/** Keeps a file of a form and gives the path under which it can be seen. */
function keep(data: Data, file: unknown): string {
  if (!isRecord(file) || typeof file.base64 !== "string") return refuse("请选择要上传的文件");
  const { base64 } = file;
  const upload = insert(data.uploads, { name: text(file.name), type: text(file.type), base64 });
  return `/demo/uploads/${upload.id}`;
}

export const uploadRoutes = [
  post("api/app/public/images", ({ data, body }) => {
    const files = Array.isArray(body["file[]"]) ? body["file[]"] : [body["file[]"]];
    return files.map((file: unknown) => ({
      path: keep(data, file),
      originalName: isRecord(file) ? text(file.name) : "",
    }));
  }),

  post("api/app/public/file", ({ data, body }) => ({ path: keep(data, body.file) })),

  // Large files go straight to the storage host, which here is the school itself.
  get("api/app/upload/signature", ({ query, origin }) => ({
    host: `${origin}/api/storage`,
    dir: `uploads/${text(query.filename)}`,
    accessid: "demo-access",
    policy: "demo-policy",
    signature: "demo-signature",
    callback: "demo-callback",
    domain: `${origin}/demo/uploads`,
  })),

  post("api/storage", ({ data, body }) => {
    if (body.signature !== "demo-signature") refuse("上传凭证无效");
    return { filename: keep(data, body.file).replace("/demo/uploads/", "") };
  }),
];
