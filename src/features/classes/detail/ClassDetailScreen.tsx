import { useEffect, useState } from "react";
import { showToast } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { APP_LAUNCH_ACTION } from "../../../core/events/eventNames";
import { isEnvelope } from "../../../core/http/HttpClient";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { ClassesHelper } from "../../../school/classes/ClassesHelper";
import { CLASSES_DETAIL_KEY } from "../../../school/classes/classesVocabulary";
import { CourseApi } from "../../../school/course/CourseApi";
import { ShopDisCountBean } from "../../../school/course/offerBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { ShareContentType } from "../../../school/share/ShareApi";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { BackView } from "../../../ui/page/BackView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { RouteFocus } from "../../../ui/page/RouteFocus";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { FailedPage } from "../../../ui/states/FailedPage";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { ClassesApi } from "../ClassesApi";
import { BuyBar } from "./BuyBar";
import { ClassPage } from "./ClassPage";
import { ClassesDetailBean } from "./classDetailBeans";

/** A class that the school sells: several courses and their teachers. */
export default function ClassDetailScreen(props: ScreenProps<"classesDetail">) {
  const { id = 0, distribute_uid, share_source, jumpToHome } = globalRouter.getParams(props);
  const [detail, setDetail] = useState(() => new ClassesDetailBean());
  /** The flash sale; it counts while the class says that one runs. */
  const [sale, setSale] = useState(() => new ShopDisCountBean());
  const [failure, setFailure] = useState<{ msg?: string }>();
  const { info, coupon, distribute_item } = detail;
  useEffect(() => void globalStore.distributeStore.bindDistribute(distribute_uid), []);
  useNextScreens("payConfirm", "myClassDetail");

  const load = async () => {
    CourseApi.getShopDisCount("2", id).then(setSale, () => undefined);
    return ClassesApi.getClassesDetail(id);
  };
  const show = (loaded: ClassesDetailBean) => {
    setFailure(loaded.info.id ? undefined : { msg: MISSING });
    if (!loaded.info.id) return;
    setDetail(loaded);
    if (!ClassesHelper.checkValidClass(loaded.info.valid_type, loaded.info.valid_time)) return;
    showToast("该班级已过期 ~");
    globalRouter.goBack();
  };
  const refresh = () => {
    sendEvent(CLASSES_DETAIL_KEY);
    void globalStore.distributeStore.bindDistribute();
  };
  const isFromAdvert = jumpToHome === "1";
  const goBack = () => {
    globalRouter.goBack();
    if (isFromAdvert) sendEvent(APP_LAUNCH_ACTION);
  };
  return wrapWithBottomSafe(
    <>
      <RouteFocus callback={refresh} />
      <HeaderView
        title={itn("classesDetail")}
        onBack={goBack}
        rightView={
          <ShareButton id={id} type={ShareContentType.CLASS} isAlwaysShown={isFromAdvert} />
        }
      />
      <LoadDataContainerView
        alwaysShowListView
        keepsContent
        initView={DetailOutline}
        loadingView={DetailOutline}
        loadingDelayTime={150}
        refreshKeys={CLASSES_DETAIL_KEY}
        onFetch={load}
        onLoadSuccess={show}
        onLoadFail={(error) => {
          // Without an answer a page that has its content stays as it is.
          if (isEnvelope(error)) setFailure({ msg: MISSING });
          else if (!info.id) setFailure({});
        }}
      >
        {failure ? (
          <FailedPage msg={failure.msg} onRetry={() => sendEvent(CLASSES_DETAIL_KEY)} />
        ) : (
          <ClassPage info={info} coupons={coupon} sale={sale} />
        )}
        {info.id ? <BuyBar info={info} sale={sale} /> : null}
      </LoadDataContainerView>
      {failure ? null : (
        <ShareDistribution
          shareContent
          type={ShareContentType.CLASS}
          data={distribute_item}
          id={id}
          disType={ShareGoodsTypeEnum.CLASS}
        />
      )}
      {share_source ? <BackView /> : null}
    </>,
  );
}

const MISSING = "班级不存在";
