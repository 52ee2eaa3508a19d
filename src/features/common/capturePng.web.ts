import type { ViewInstance } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { onDemand } from "../../core/onDemand";

const painter = onDemand(() => import("modern-screenshot"));

export async function capturePng(view: ViewInstance): Promise<string> {
  const { domToPng } = await painter();
  let isWhole = true;
  const address = await domToPng(view as unknown as HTMLElement, {
    scale: 2,
    fetch: {
      // The browser mustn't hand this page the copy that it has kept from showing a picture.
      requestInit: { cache: "reload" },
      placeholderImage() {
        isWhole = false;
        return "";
      },
    },
  });
  if (!isWhole) {
    showToast("海报的图片无法读取，没有保存，请截屏后发给好友");
    throw new Error("A picture's host doesn't allow this page to read it");
  }
  return address.slice(address.indexOf(",") + 1);
}
