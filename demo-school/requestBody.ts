import type { SchoolRequest } from "./school.ts";

/** The body as data: JSON, or the fields of a form with its files as Base64. */
export async function readBody({ headers, body }: SchoolRequest): Promise<unknown> {
  if (body === undefined) return null;
  if (typeof body === "string") return parseJson(body);
  // Not `instanceof`: under test runners the caller's classes may be another realm's.
  if (!ArrayBuffer.isView(body)) return formRecord(body);
  const type = headers["content-type"] ?? "";
  if (type.startsWith("application/x-www-form-urlencoded"))
    return formRecord(new URLSearchParams(new TextDecoder().decode(body)));
  if (!type.startsWith("multipart/form-data")) return parseJson(new TextDecoder().decode(body));
  const response = new Response(body as BodyInit, { headers: { "content-type": type } });
  return formRecord(await response.formData());
}

function parseJson(body: string): unknown {
  if (!body) return null;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

/** "file[]" arrives once for each file and becomes a list. */
async function formRecord(form: object): Promise<Record<string, unknown>> {
  const record: Record<string, unknown> = {};
  for (const [name, value] of formFields(form)) {
    const field = typeof value === "string" ? value : await fileRecord(value);
    if (!name.endsWith("[]")) record[name] = field;
    else record[name] = [...((record[name] as unknown[] | undefined) ?? []), field];
  }
  return record;
}

interface FormFile {
  name: string;
  type: string;
  arrayBuffer?(): Promise<ArrayBuffer>;
}

/** React Native's forms list their parts under another name than the browser's. */
function formFields(form: object): Iterable<[string, string | FormFile]> {
  if ("entries" in form) return (form as { entries(): Iterable<[string, FormFile]> }).entries();
  const parts = (
    form as { getParts(): (FormFile & { fieldName: string; string?: string })[] }
  ).getParts();
  return parts.map((part) => [part.fieldName, part.string ?? part]);
}

async function fileRecord(file: FormFile) {
  const bytes = (await file.arrayBuffer?.()) ?? new ArrayBuffer(0);
  return { name: file.name, type: file.type, base64: Buffer.from(bytes).toString("base64") };
}
