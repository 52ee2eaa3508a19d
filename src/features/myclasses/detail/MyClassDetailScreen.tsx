/*
 * Loads the record of a class, its announcements and its calendar, and draws them as one page.
 * `load` starts all three at once, but only the record is needed before the class can be shown. A
 * class that is closed or over makes `load` throw `ClosedClass`, which `failedView` tells from
 * other failures: `Closed` takes the learner back, while the rest get a page with a retry. Beside
 * the loading, the screen takes orders from `contractAlert` for as long as it is open.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { aMomentOrFailure } from "../../../core/aMoment";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ClassesHelper } from "../../../school/classes/ClassesHelper";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import type { AnnouncementBean } from "../../../school/classes/myClassesBeans";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { contractAlert } from "../../../school/order/contractAlert";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { getSignContract } from "../../../ui/order/contracts";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useWayBack } from "../../../ui/page/useWayBack";
import { FailedPage } from "../../../ui/states/FailedPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { WechatJoinView } from "../../../ui/study/WechatJoinView";
import { MyClassCalendarContent } from "./MyClassCalendarContent";
import { MyClassCalendarStore } from "./MyClassCalendarStore";
import { MyClassCourseList } from "./MyClassCourseList";
import { MyClassesAnnouncementItem } from "./MyClassesAnnouncementItem";
import { MyClassesHeaderInfoItem } from "./MyClassesHeaderInfoItem";

/** A class that the learner has joined, and the way to all that belongs to it. */
export default function MyClassDetailScreen(props: ScreenProps<"myClassDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  // The initializer runs once, so the calendar keeps its store through every redraw.
  const [calendar] = useState(() => new MyClassCalendarStore(id));
  // Kept apart from the record, because announcements may come after the class is already shown.
  // Until then the list is empty and their row is left out.
  const [announcements, setAnnouncements] = useState<readonly AnnouncementBean[]>([]);
  useEffect(() => {
    const subscription = contractAlert.take(getSignContract);
    return () => subscription.remove();
  }, []);

  const load = async () => {
    // Not awaited, so a slow calendar doesn't hold up the class. It loads again with each retry or
    // renewal.
    void calendar.load();
    const record = MyClassesApi.myUserClassDetail(id);
    const news = MyClassesApi.myAnnouncementList(id).then(setAnnouncements);
    // If the record fails or the class is closed, `load` ends before it awaits `news`, and a
    // failure there would go unhandled. This handler prevents that, while `news` itself still
    // rejects for the wait below.
    news.catch(() => undefined);
    const detail = await record;
    // Comes before the check of the dates, so a class that is both closed and over gives the
    // message for closed.
    if (detail.isClosed()) throw new ClosedClass(CLOSED);
    if (ClassesHelper.checkValidClass(detail.valid_type, detail.valid_end_time))
      throw new ClosedClass("当前班级已过期，无法继续学习");
    // Announcements that come quickly are drawn together with the class. Slower ones reach the
    // page through `setAnnouncements`, but a failure within this moment fails the load.
    await aMomentOrFailure(news);
    return detail;
  };
  return (
    <TitledPage>
      <LoadedView load={load} outline={DetailOutline} failedView={failedView}>
        {(detail) => (
          <SloganWrapper isNeedSlogan>
            <View style={[column, styles.content]}>
              <MyClassesHeaderInfoItem detail={detail} />
              {announcements.length > 0 ? (
                <MyClassesAnnouncementItem list={announcements} classId={id} />
              ) : null}
              {detail.has_qrcode === YesOrNoExEnum.YES ? (
                <WechatJoinView
                  isBuy
                  title={detail.qrcode_title}
                  type={detail.qrcode_type}
                  url={detail.qrcode_url}
                  viewStyle={styles.group}
                />
              ) : null}
              <MyClassCourseList detail={detail} classId={id} />
              <MyClassCalendarContent store={calendar} />
            </View>
          </SloganWrapper>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/** A refusal also replaces a class that is already shown. */
class ClosedClass extends Refusal {}

const failedView = (failure: unknown, retry: () => void) =>
  failure instanceof ClosedClass ? (
    <Closed failure={failure} retry={retry} />
  ) : (
    <FailedPage failure={failure} onRetry={retry} />
  );

function Closed({ failure, retry }: { failure: ClosedClass; retry: () => void }) {
  // Only the closed class passes on its message to be shown; one that is over sends the learner
  // back without a word.
  useWayBack(failure.msg === CLOSED ? CLOSED : "");
  return <FailedPage failure={failure} onRetry={retry} />;
}

/**
 * Serves both as the message of the refusal and as the mark by which `Closed` recognises it, so
 * both places must use this constant.
 */
const CLOSED = "班级已下架无法继续学习，\n如有疑问请联系班主任～";

const styles = ScaledStyleSheet.create({
  content: { paddingBottom: 12 },
  group: { marginTop: 12, marginHorizontal: 12 },
});
