import type { ShareWxCard } from "../../core/host/hostVocabulary";

/** Only pages in WeChat's browser have a card of this kind. */
export async function shareWx(_card: ShareWxCard): Promise<void> {}
