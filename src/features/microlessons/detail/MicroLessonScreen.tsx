/*
 * Loads one lesson by the id of the route and lays it out as the header of a list of recommended
 * lessons, with the play and buy buttons below. Events keep it fresh: the lesson is loaded again
 * on its detail key and at the end of a payment. Playing sends that key itself, and the key of the
 * lesson list with it. Both playing and buying first require a sign-in. What members are offered,
 * here and on the cards, goes by the `vipType` of the route.
 */
import { useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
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
import type { VirtualListHandle } from "../../../ui/list/VirtualList";
import { WaterfallList } from "../../../ui/list/WaterfallList";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { BackFromLink, BackRoom } from "../../../ui/page/BackView";
import { SloganView } from "../../../ui/page/SloganView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareHeader } from "../../../ui/share/ShareHeader";
import { LoadedView } from "../../../ui/states/LoadedView";
import { type MicroLessonDetailBean, SmallLessonsApi } from "../SmallLessonsApi";
import { LessonBottomView } from "./LessonBottomView";
import { LessonDetailHeaderView } from "./LessonDetailHeaderView";

/** One micro-lesson, with others below it. */
export default function MicroLessonScreen(props: ScreenProps<"lessonDetail">) {
  // A missing `id` becomes 0. `vipType` is made a number below, where text that isn't numeric
  // gives NaN and so falls back to 0 as well.
  const { id = 0, vipType: sentType } = globalRouter.getParams(props);
  // Without it the page shows no offers to members.
  const vipType = Number(sentType) || 0;
  // Set from each lesson that loads, and false until the first one has. It feeds `staysOnReturn`,
  // so that applies only to a lesson the learner has bought.
  const [isOwn, setOwn] = useState(false);
  const list = useRef<VirtualListHandle>(null);
  // A window 768 wide gets three columns, one of 767 gets two. The hook follows changes of the
  // window's size.
  const isWide = useWindowDimensions().width >= 768;
  useNextScreens("payConfirm", "video");

  // The events go out when `playMicroLesson` calls back, not at the press. They make this page and
  // the list fetch again what a view may change, such as the number of free views left.
  const play = (lesson: MicroLessonDetailBean) => {
    if (!requireSignIn()) return undefined;
    return playMicroLesson(lesson, () => {
      sendEvent(LESSON_DETAIL_KEY, true);
      sendEvent(LESSON_LIST_KEY, true);
    });
  };
  // Without a sign-in the press ends here. Nothing resumes the purchase afterwards, so the learner
  // has to press again.
  const buy = () => {
    if (!requireSignIn()) return;
    routeTo("payConfirm", { id, type: ShopTypeEnum.LESSON, isEntityGoods: false });
  };

  // The share header and the way back lie outside the loaded view, so they don't depend on the
  // lesson having loaded.
  return wrapWithBottomSafe(
    <>
      <LoadedView
        staysOnReturn={isOwn}
        load={() => SmallLessonsApi.getSmallCourseDetail(id)}
        take={({ is_buy }) => setOwn(is_buy === YesOrNoExEnum.YES)}
        renewOn={[LESSON_DETAIL_KEY, PAY_END_EVENT]}
        outline={Outline}
      >
        {(lesson) => (
          <>
            <WaterfallList
              ref={list}
              numColumns={isWide ? 3 : 2}
              contentContainerStyle={column}
              data={lesson.recommend}
              ListHeaderComponent={<LessonDetailHeaderView lesson={lesson} vipType={vipType} />}
              ListFooterComponent={Footer}
              renderItem={(row) => <SmallLessonsComponent {...row} vipType={vipType} isDetail />}
            />
            <LessonBottomView lesson={lesson} onPlay={() => play(lesson)} onBuy={buy} />
          </>
        )}
      </LoadedView>
      <ShareHeader title={itn("lessonDetail")} courseId={id} isLesson opacity={0} jumpToHome="1" />
      <BackFromLink />
    </>,
    { isBottomSafe: true },
    false,
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders. One created
 * inside would be mounted anew each time the screen redraws.
 */
const Footer = () => (
  <>
    <SloganView needShowSchool />
    <BackRoom />
  </>
);

/**
 * Takes `isUnderButtons` like the `DetailHead` whose place it holds.
 */
const Outline = () => <DetailOutline isUnderButtons />;
