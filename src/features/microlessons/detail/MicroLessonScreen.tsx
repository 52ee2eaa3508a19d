import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { playMicroLesson } from "../../../school/practise/playMicroLesson";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { LESSON_DETAIL_KEY, LESSON_LIST_KEY } from "../../../school/study/studyVocabulary";
import SmallLessonsComponent from "../../../ui/cards/SmallLessonsComponent";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { BackFromLink, BackRoom } from "../../../ui/page/BackView";
import { SloganView } from "../../../ui/page/SloganView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareHeader } from "../../../ui/share/ShareHeader";
import { type MicroLessonDetailBean, SmallLessonsApi } from "../SmallLessonsApi";
import { LessonBottomView } from "./LessonBottomView";
import { LessonDetailHeaderView } from "./LessonDetailHeaderView";

/** One micro-lesson, with others below it. */
export default function MicroLessonScreen(props: ScreenProps<"lessonDetail">) {
  const { id = 0, vipType: sentType } = globalRouter.getParams(props);
  // Without it the page shows no offers to members.
  const vipType = Number(sentType) || 0;
  const [lesson, setLesson] = useState<MicroLessonDetailBean>();
  const isWide = useWindowDimensions().width >= 768;
  useNextScreens("payConfirm", "video");

  const load = async () => {
    try {
      return await SmallLessonsApi.getSmallCourseDetail(id);
    } catch (failure) {
      // What the school refuses to show isn't sold either.
      if (failure instanceof Refusal) setLesson(undefined);
      throw failure;
    }
  };
  const play = () => {
    if (!lesson || !requireSignIn()) return undefined;
    return playMicroLesson(lesson, () => {
      sendEvent(LESSON_DETAIL_KEY, true);
      sendEvent(LESSON_LIST_KEY, true);
    });
  };
  const buy = () => {
    if (!requireSignIn()) return;
    routeTo("payConfirm", { id, type: ShopTypeEnum.LESSON, isEntityGoods: false });
  };

  return wrapWithBottomSafe(
    <>
      <RefreshListView
        staysOnReturn={lesson?.is_buy === YesOrNoExEnum.YES}
        isWaterFlow
        numColumns={isWide ? 3 : 2}
        contentContainerStyle={column}
        refreshKeys={[LESSON_DETAIL_KEY, PAY_END_EVENT]}
        enableRefresh={false}
        enableLoadMore={false}
        showEmptyView={false}
        placeHolderProps={{ initView: Outline, loadingView: Outline }}
        onFetch={load}
        take={setLesson}
        resultCovertToList={({ recommend }) => recommend}
        ListHeaderComponent={
          lesson ? <LessonDetailHeaderView lesson={lesson} vipType={vipType} /> : null
        }
        ListFooterComponent={
          <>
            <SloganView needShowSchool />
            <BackRoom />
          </>
        }
        renderItem={(row) => <SmallLessonsComponent {...row} vipType={vipType} isDetail />}
      />
      {lesson ? <LessonBottomView lesson={lesson} onPlay={play} onBuy={buy} /> : null}
      <ShareHeader title={itn("lessonDetail")} courseId={id} isLesson opacity={0} jumpToHome="1" />
      <BackFromLink />
    </>,
    { isBottomSafe: true },
    false,
  );
}

const Outline = () => <DetailOutline isUnderButtons />;
