import type { ViewInstance } from "react-native";

export async function capturePng(view: ViewInstance): Promise<string> {
  const { domToPng } = await import("modern-screenshot");
  const address = await domToPng(view as unknown as HTMLElement, { scale: 2 });
  return address.slice(address.indexOf(",") + 1);
}
