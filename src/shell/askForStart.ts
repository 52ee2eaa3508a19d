import { when } from "mobx";
import { askEarly } from "../core/http/earlyAnswers";
import { globalStore } from "../school/globalStore";
import { MainApi } from "../school/main/MainApi";

/**
 * On a phone: asks what the start and the home page will want as soon as requests can name a campus. In a browser the
 * page's head has asked.
 */
export const askForStart = (): (() => void) =>
  when(
    () => globalStore.campusStore.getSchoolId() !== 0,
    async () => {
      // Android sends five questions at a time, and the one for the campuses comes first.
      await undefined;
      globalStore.configStore.askEarly();
      askEarly("api/app/getOpenUp");
      MainApi.askForHome();
    },
  );
