import { when } from "mobx";
import { Image } from "react-native";
import { listOf } from "../core/beans";
import { askEarly, earlyAnswers } from "../core/http/earlyAnswers";
import { configGroups } from "../school/config/ConfigStore";
import { globalStore } from "../school/globalStore";
import { BannerBean } from "../school/main/mainBeans";
import { homeQuestions, startQuestions } from "../school/startQuestions";

/** The launch screen, which browsers don't have, waits for it. */
const ADVERT = "api/app/getOpenUp";

/** Asks what the start and the home page will want as soon as requests can name a campus. */
export const askForStart = (): (() => void) =>
  when(
    () => globalStore.campusStore.getSchoolId() !== 0,
    async () => {
      // Android sends five requests at a time, and the one for the campuses must be the first of them.
      await undefined;
      const settings = `api/app/config/${configGroups()}`;
      askEarly(
        ADVERT,
        ...Object.values({ ...startQuestions, settings }),
        ...Object.values(homeQuestions),
      );
      await fetchFirstBanner().catch(() => {});
    },
  );

/** The largest picture of the home page comes while the advert still stands. */
async function fetchFirstBanner(): Promise<void> {
  const [, answer] =
    [...earlyAnswers].find(([address]) => address.endsWith(homeQuestions.banners)) ?? [];
  const reply = await (await answer?.response)?.clone().json();
  const [first] = listOf(BannerBean, reply?.data);
  if (first?.banner_img) await Image.prefetch(first.banner_img);
}
