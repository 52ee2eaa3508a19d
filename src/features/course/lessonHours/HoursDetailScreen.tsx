import { useEffect, useRef, useState } from "react";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { CourseApi } from "../../../school/course/CourseApi";
import { isOffSale } from "../../../school/course/courseLabels";
import { ClassPackageDetailBean } from "../../../school/course/offerBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { ShareContentType } from "../../../school/share/ShareApi";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { BackView } from "../../../ui/page/BackView";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { RouteFocus } from "../../../ui/page/RouteFocus";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { BuyBar } from "./BuyBar";
import { HoursPage } from "./HoursPage";

const REFRESH_KEY = "ClassPackageDetailRefresh";

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [REFRESH_KEY]: boolean;
  }
}

/** Lesson hours that are bought in advance. */
export default function HoursDetailScreen(props: ScreenProps<"classPackageDetail">) {
  const { id = 0, distribute_uid, share_source } = globalRouter.getParams(props);
  const [item, setItem] = useState(() => new ClassPackageDetailBean());
  /** Buyers must accept the school's agreement. It counts from when the school has said so. */
  const hasAgreement = useRef(false);
  useEffect(() => void globalStore.distributeStore.bindDistribute(distribute_uid), []);
  useNextScreens("packageTre", "payConfirm");

  const load = () => {
    CourseApi.getPackageOpen().then(
      (isOpen) => {
        hasAgreement.current = isOpen;
      },
      () => undefined,
    );
    return CourseApi.classPackageDetail(id);
  };
  const refresh = () => {
    sendEvent(REFRESH_KEY, false);
    void globalStore.distributeStore.bindDistribute();
  };
  return wrapWithBottomSafe(
    <>
      <RouteFocus callback={refresh} />
      <HeaderView
        title={itn("classPackageDetail")}
        rightView={<ShareButton id={id} type={ShareContentType.CLASS_PACKAGE} isAlwaysShown />}
      />
      <LoadDataContainerView
        keepsContent
        initView={DetailOutline}
        loadingView={DetailOutline}
        refreshKeys={REFRESH_KEY}
        onFetch={load}
        onLoadSuccess={(loaded) => setItem(loaded)}
      >
        {isOffSale(item.status) ? (
          <EmptyPageView title="课时包" onPress={() => globalRouter.push("periods")} />
        ) : (
          <>
            <HoursPage item={item} />
            <BuyBar item={item} hasAgreement={() => hasAgreement.current} />
            <ShareDistribution
              shareContent
              type={ShareContentType.CLASS_PACKAGE}
              data={item.distribute_item}
              id={id}
              disType={ShareGoodsTypeEnum.PERIOD}
            />
            {share_source ? <BackView /> : null}
          </>
        )}
      </LoadDataContainerView>
    </>,
  );
}
