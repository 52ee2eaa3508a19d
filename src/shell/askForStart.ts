import { when } from "mobx";
import { Image } from "react-native";
import { listOf } from "../core/beans";
import { UrlHelper } from "../core/host/UrlHelper";
import { askEarly, earlyAnswers } from "../core/http/earlyAnswers";
import { configGroups } from "../school/config/ConfigStore";
import { globalStore } from "../school/globalStore";
import { BannerBean } from "../school/main/mainBeans";

const BANNERS = "api/app/banner?type=1";

/** Asks what the start and the home page will want as soon as requests can name a campus. */
export const askForStart = (): (() => void) =>
  when(
    () => globalStore.campusStore.getSchoolId() !== 0,
    async () => {
      // Android sends five questions at a time, and the one for the campuses comes first.
      await undefined;
      askEarly(
        `api/app/config/${configGroups()}`,
        "api/app/systemSet/available/oauthConfig",
        "api/app/systemSet/available/shareConfig",
        "api/app/getOpenUp",
        "api/app/nav/bottom",
        "api/app/recommend/appIndex",
        "api/app/nav",
        BANNERS,
        "api/app/config/down_setting",
      );
      await fetchFirstBanner().catch(() => {});
    },
  );

/** The largest picture of the home page comes while the advert still stands. */
async function fetchFirstBanner(): Promise<void> {
  const [, answer] = [...earlyAnswers].find(([address]) => address.endsWith(BANNERS)) ?? [];
  const reply = await (await answer?.response)?.clone().json();
  const [first] = listOf(BannerBean, reply?.data);
  if (first?.banner_img) await Image.prefetch(UrlHelper.getImageSourceUrl(first.banner_img));
}
