/** Leaves the page for an address. One that would run as a script in this page is refused. */
export function openLink(url: string): void {
  if (url && !runsAsScript(url)) window.location.assign(url);
}

export function openWindow(url: string): void {
  if (url && !runsAsScript(url)) window.open(url, "_blank", "noopener");
}

export const openAppLink = async (url: string): Promise<void> => openLink(url);

function runsAsScript(url: string): boolean {
  try {
    return ["javascript:", "data:", "vbscript:"].includes(
      new URL(url, window.location.href).protocol,
    );
  } catch {
    return true;
  }
}
