import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { isEnvelope } from "../../../core/http/HttpClient";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { ClassesHelper } from "../../../school/classes/ClassesHelper";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import { type AnnouncementBean, MyClassDetailBean } from "../../../school/classes/myClassesBeans";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { contractAlert } from "../../../school/order/contractAlert";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { getSignContract } from "../../../ui/order/contracts";
import { HeaderView } from "../../../ui/page/HeaderView";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { FailedPage } from "../../../ui/states/FailedPage";
import {
  type LoadDataContainerHandle,
  LoadDataContainerView,
} from "../../../ui/states/LoadDataContainerView";
import { WechatJoinView } from "../../../ui/study/WechatJoinView";
import { MyClassCalendarContent } from "./MyClassCalendarContent";
import { MyClassCalendarStore } from "./MyClassCalendarStore";
import { MyClassCourseList } from "./MyClassCourseList";
import { MyClassesAnnouncementItem } from "./MyClassesAnnouncementItem";
import { MyClassesHeaderInfoItem } from "./MyClassesHeaderInfoItem";

/** A class that the learner has joined, and the way to all that belongs to it. */
export default function MyClassDetailScreen(props: ScreenProps<"myClassDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  const container = useRef<LoadDataContainerHandle>(null);
  const [calendar] = useState(() => new MyClassCalendarStore(id));
  const [detail, setDetail] = useState(() => new MyClassDetailBean());
  const [announcements, setAnnouncements] = useState<readonly AnnouncementBean[]>([]);
  const [failure, setFailure] = useState<{ msg?: string }>();
  useEffect(() => {
    const subscription = contractAlert.take((order) => void getSignContract(order));
    return () => subscription.remove();
  }, []);

  const load = () => {
    void calendar.load();
    return Promise.all([MyClassesApi.myUserClassDetail(id), MyClassesApi.myAnnouncementList(id)]);
  };
  const show = ([loaded, list]: [MyClassDetailBean, AnnouncementBean[]]) => {
    const isClosed = loaded.isClosed();
    if (isClosed) showToast(CLOSED);
    if (isClosed || ClassesHelper.checkValidClass(loaded.valid_type, loaded.valid_end_time)) {
      // Whoever came by a link has no page to go back to.
      setFailure({ msg: isClosed ? CLOSED : "当前班级已过期，无法继续学习" });
      if (globalRouter.canGoBack()) globalRouter.goBack();
      return;
    }
    setFailure(undefined);
    setDetail(loaded);
    setAnnouncements(list);
  };
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={itn("classDetail")} />
      <LoadDataContainerView
        ref={container}
        alwaysShowListView
        keepsContent
        initView={DetailOutline}
        loadingView={DetailOutline}
        onFetch={load}
        onLoadSuccess={show}
        onLoadFail={(error) =>
          setFailure(isEnvelope(error) ? { msg: error.msg || itn("noData") } : {})
        }
      >
        {failure ? (
          <FailedPage msg={failure.msg} onRetry={() => void container.current?.loadData()} />
        ) : (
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
      </LoadDataContainerView>
    </View>,
  );
}

const CLOSED = "班级已下架无法继续学习，\n如有疑问请联系班主任～";

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  content: { paddingBottom: 12 },
  group: { marginTop: 12, marginHorizontal: 12 },
});
