/*
 * Loads one course package and shows its page, with a share button in the title bar and a buy
 * button at the foot. The id from the route goes to CourseApi through DetailBody, which draws
 * Outline as its placeholder and hands the loaded bean to the child function. A package that is
 * off sale gets an empty page leading back to the package list, so neither the buy button nor the
 * distribution part is drawn for it.
 */
import { readId } from "../../../core/beans";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { CourseApi } from "../../../school/course/CourseApi";
import { isOffSale } from "../../../school/course/courseLabels";
import {
  PackageCourseBuyState,
  PackageCourseBuyStateText,
} from "../../../school/course/courseVocabulary";
import type { PackageCourseDetailBean } from "../../../school/course/offerBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { ShareContentType } from "../../../school/share/ShareApi";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { FooterButton } from "../../../ui/page/FooterButton";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { PackagePage } from "./PackagePage";

/** Courses that are sold together, for one price. */
export default function PackageDetailScreen(props: ScreenProps<"packageCourseDetail">) {
  const { id = 0, distribute_uid } = globalRouter.getParams(props);
  useNextScreens("payConfirm", "courseDetail");
  return (
    <TitledPage
      rightView={<ShareButton id={id} type={ShareContentType.PACKAGE_COURSE} />}
      isBottomSafe
    >
      <DetailBody
        distributor={distribute_uid}
        load={() => CourseApi.packageCourseDetail(id)}
        outline={Outline}
      >
        {(item) =>
          isOffSale(item.status) ? (
            <EmptyPageView title="课程包" onPress={() => routeTo("coursePackage")} />
          ) : (
            <>
              <PackagePage item={item} />
              <BuyButton item={item} />
              <ShareDistribution
                data={item.distribute_item}
                id={readId(id)}
                disType={ShareGoodsTypeEnum.PACKAGE}
              />
            </>
          )
        }
      </DetailBody>
    </TitledPage>
  );
}

/**
 * Defined outside the screen so that it stays the same component on every render; one made inside
 * would be a new type each time, and React would mount it afresh. The shape matches the "low" head
 * of PackagePage.
 */
const Outline = () => <DetailOutline shape="low" />;

function BuyButton({ item }: { item: PackageCourseDetailBean }) {
  // One state decides both the caption and whether the button works, so the two can't disagree.
  const state = item.buyState();
  const disabled = state !== PackageCourseBuyState.BUY;
  const buy = () => {
    // Nothing is sent to the checkout unless requireSignIn returns a truthy value; the tap ends
    // here otherwise.
    if (!requireSignIn()) return;
    // The checkout takes one line for each course, with coupon_id 0 throughout. A course with
    // course_id 7 and course_type 1 becomes {"shop_id":7,"coupon_id":0,"shop_type":1}.
    const lines = item.package_course_items.map(({ course_id, course_type }) => ({
      shop_id: course_id,
      coupon_id: 0,
      shop_type: course_type,
    }));
    routeTo("payConfirm", {
      id: item.id,
      order_type: OrderTypeReqEnum.CoursePackage,
      shop_infos: JSON.stringify(lines),
    });
  };
  return (
    <FooterButton
      title={PackageCourseBuyStateText[state]}
      btnProps={{ disabled }}
      buttonStyle={disabled && globalStyles.faded}
      onSubmit={buy}
    />
  );
}
