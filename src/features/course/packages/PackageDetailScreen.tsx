import { useEffect, useState } from "react";
import { found } from "../../../core/beans";
import { PAY_END_EVENT } from "../../../core/events/eventNames";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { CourseApi } from "../../../school/course/CourseApi";
import { isOffSale } from "../../../school/course/courseLabels";
import {
  PackageCourseBuyState,
  PackageCourseBuyStateText,
} from "../../../school/course/courseVocabulary";
import { PackageCourseDetailBean } from "../../../school/course/offerBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { ShareContentType } from "../../../school/share/ShareApi";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { FooterButton } from "../../../ui/page/FooterButton";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { PackagePage } from "./PackagePage";

/** Courses that are sold together, for one price. */
export default function PackageDetailScreen(props: ScreenProps<"packageCourseDetail">) {
  const { id = 0, distribute_uid } = globalRouter.getParams(props);
  const [item, setItem] = useState(() => new PackageCourseDetailBean());
  useEffect(() => void globalStore.distributeStore.bindDistribute(distribute_uid), []);
  useNextScreens("payConfirm", "courseDetail");
  return wrapWithBottomSafe(
    <>
      <HeaderView
        title={itn("packageCourseDetail")}
        rightView={<ShareButton id={id} type={ShareContentType.PACKAGE_COURSE} />}
      />
      <LoadDataContainerView
        keepsContent
        initView={DetailOutline}
        loadingView={DetailOutline}
        loadingDelayTime={1000}
        refreshKeys={PAY_END_EVENT}
        onFetch={async () => found(await CourseApi.packageCourseDetail(id))}
        onLoadSuccess={(loaded) => setItem(loaded)}
      >
        {isOffSale(item.status) ? (
          <EmptyPageView title="课程包" onPress={() => globalRouter.push("coursePackage")} />
        ) : (
          <>
            <PackagePage item={item} />
            <BuyButton item={item} />
          </>
        )}
        <ShareDistribution
          shareContent
          type={ShareContentType.PACKAGE_COURSE}
          data={item.distribute_item}
          id={Number(id)}
          disType={ShareGoodsTypeEnum.PACKAGE}
        />
      </LoadDataContainerView>
    </>,
  );
}

function BuyButton({ item }: { item: PackageCourseDetailBean }) {
  const state = item.buyState();
  const disabled = state !== PackageCourseBuyState.BUY;
  const buy = () => {
    if (!requireSignIn()) return;
    const lines = item.package_course_items.map(({ course_id, course_type }) => ({
      shop_id: course_id,
      coupon_id: 0,
      shop_type: course_type,
    }));
    globalRouter.push("payConfirm", {
      id: item.id,
      order_type: OrderTypeReqEnum.CoursePackage,
      shop_infos: JSON.stringify(lines),
    });
  };
  return (
    <FooterButton
      title={PackageCourseBuyStateText[state]}
      btnProps={{ disabled }}
      buttonStyle={disabled && { opacity: 0.5 }}
      onSubmit={buy}
    />
  );
}
