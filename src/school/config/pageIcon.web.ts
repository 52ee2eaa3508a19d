import { firstPageRests } from "../../core/firstPageRests";

/** The page itself needs the line first. */
export async function setPageIcon(url: string): Promise<void> {
  await firstPageRests();
  const link =
    document.querySelector<HTMLLinkElement>('link[rel~="icon"]') ?? document.createElement("link");
  link.type = "image/x-icon";
  link.rel = "shortcut icon";
  link.href = url;
  document.head.append(link);
}
