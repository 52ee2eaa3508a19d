/*
 * Lets a learner choose a campus, either to register there or to visit it. The route's `source`
 * decides which of the two views appears and how the title reads.
 */
import { useEffect } from "react";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStore } from "../../school/globalStore";
import { TitledPage } from "../../ui/page/TitledPage";
import { RegisterCampus } from "./RegisterCampus";
import { VisitCampus } from "./VisitCampus";

/** Chooses the campus where a new learner registers, or the one whose courses are shown. */
export default function CampusScreen(props: ScreenProps<"campus">) {
  const { source, bindBean } = globalRouter.getParams(props);
  // Only the exact text "register" leads to registration. A missing or different `source` shows
  // the campuses to visit.
  const isRegister = source === "register";
  // Runs once, after the first render. Nothing waits for it, so the view below is drawn before it
  // has finished.
  useEffect(() => {
    void globalStore.campusStore.restoreRegisterSchool();
  }, []);
  return (
    <TitledPage title={`选择${isRegister ? "注册" : "访问"}校区`} isBottomSafe>
      {isRegister ? <RegisterCampus bindBean={bindBean} /> : <VisitCampus />}
    </TitledPage>
  );
}
