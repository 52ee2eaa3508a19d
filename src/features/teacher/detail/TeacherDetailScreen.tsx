/*
 * Loads a teacher into a store of its own and lays out the page from it. LoadedView calls the
 * store's load, hands the result to take, and shows the outline in the meantime. The parts below
 * then read the store: the head of the page, the tabs and the booking buttons.
 */
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ShareContentType } from "../../../school/share/ShareApi";
import { Tabs } from "../../../ui/kit/Tabs";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ShareButton } from "../../../ui/share/ShareButton";
import { LoadedView } from "../../../ui/states/LoadedView";
import { BookingButtons } from "./BookingButtons";
import { EvaluationPage } from "./EvaluationPage";
import { MainCourseView } from "./MainCourseView";
import { TeacherDetailStore } from "./TeacherDetailStore";
import { TeacherDetailView } from "./TeacherDetailView";
import { TeacherInfoView } from "./TeacherInfoView";
import { TeacherOutline } from "./TeacherOutline";

/** Who the teacher is, what the teacher teaches, what learners say, and how to book a lesson. */
export default function TeacherDetailScreen(props: ScreenProps<"teacherDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  // The initializer runs once, so later renders keep the same store, with its loaded data and the
  // chosen kind of reviews. load and take are handed on as bare functions below and depend on
  // being bound to it.
  const [store] = useState(() => new TeacherDetailStore(id));
  useNextScreens("courseDetail", "consultingCenter");
  return (
    <TitledPage rightView={<ShareButton id={id} type={ShareContentType.TEACHER} />} isBottomSafe>
      <LoadedView load={store.load} take={store.take} outline={TeacherOutline}>
        {() => {
          // Read inside this function and not in the screen's body, since the screen isn't an
          // observer. The children of Tabs must keep the order of the store's tabs. Two names are
          // fixed, and the third comes only with a way of booking, so a length of 2 means that
          // there is no page for reviews.
          const { info, isPeriods, tabs, facts } = store;
          return (
            <>
              {info ? <TeacherInfoView data={info} isPeriods={isPeriods} /> : null}
              <Tabs tabs={tabs.map((title) => ({ title }))} style={styles.tabs}>
                <TeacherDetailView facts={facts} />
                <MainCourseView id={id} />
                {tabs.length > 2 ? <EvaluationPage store={store} /> : null}
              </Tabs>
              <SloganView needShowSchool style={styles.slogan} />
              <BookingButtons store={store} />
            </>
          );
        }}
      </LoadedView>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  tabs: { marginTop: 10 },
  slogan: { marginTop: 0, backgroundColor: "#fff" },
});
