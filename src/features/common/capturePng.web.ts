import type { ViewInstance } from "react-native";
import { onDemand } from "../../core/onDemand";

const painter = onDemand(() => import("modern-screenshot"));

export async function capturePng(view: ViewInstance): Promise<string> {
  const { domToPng } = await painter();
  const address = await domToPng(view as unknown as HTMLElement, { scale: 2 });
  return address.slice(address.indexOf(",") + 1);
}
