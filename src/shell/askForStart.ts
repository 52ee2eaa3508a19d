import { when } from "mobx";
import { askEarly } from "../core/http/earlyAnswers";
import { configGroups } from "../school/config/ConfigStore";
import { globalStore } from "../school/globalStore";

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
        "api/app/banner?type=1",
        "api/app/config/down_setting",
      );
    },
  );
