export function setPageIcon(url: string): void {
  const link =
    document.querySelector<HTMLLinkElement>('link[rel~="icon"]') ?? document.createElement("link");
  link.type = "image/x-icon";
  link.rel = "shortcut icon";
  link.href = url;
  document.head.append(link);
}
