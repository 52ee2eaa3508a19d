import { globalStore } from "../../school/globalStore";

/** The currency sign that the school has drawn, in another colour. */
export const priceSign = (color: string): string =>
  globalStore.configStore.getOtherPriceText().replace(/fill="#[^"]*"/gi, `fill="${color}"`);
