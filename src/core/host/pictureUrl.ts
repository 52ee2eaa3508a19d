/** The address of a picture: one that is complete stays, a path of the server gets the base address in front. */
export function pictureUrl(baseUrl: string, path: unknown): string {
  const text = String(path ?? "");
  return /^(https?:\/\/|data:)/.test(text) ? text : baseUrl + text;
}
