const PATIENCE = 60_000;

/** Downloads a file through the browser, under its name or the time. */
export async function savePicture(url: string, fileName = String(Date.now())): Promise<void> {
  if (!url) return;
  const signal = AbortSignal.timeout(PATIENCE);
  const answer = fetch(url.startsWith("data:") ? url : afresh(url), { signal });
  const response = await answer.catch(() => undefined);
  if (response?.status !== 200) return;
  const link = document.createElement("a");
  link.href = URL.createObjectURL(await response.blob());
  link.download = fileName;
  link.click();
  // Safari reads the data only some time after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 10000);
}

/** The time keeps the browser from answering with a copy that it may not hand to this page. */
const afresh = (url: string) => `${url}${url.includes("?") ? "&" : "?"}${Date.now()}`;
