import { firstPageRests } from "../../core/firstPageRests";

/** The icon waits until the page has all that it needs itself. */
export async function setPageIcon(url: string): Promise<void> {
  await firstPageRests();
  const link =
    document.querySelector<HTMLLinkElement>('link[rel~="icon"]') ?? document.createElement("link");
  link.type = "image/x-icon";
  link.rel = "shortcut icon";
  link.href = url;
  document.head.append(link);
}
