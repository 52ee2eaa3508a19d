/*
 * Shows one package of lesson hours with its buttons to share and to buy. Loading starts two
 * requests: the page waits for the package, while the answer about the agreement arrives on its
 * own in a ref that the buy bar reads at the press. A package that is off sale gives way to an
 * empty page that leads to the list.
 */
import { useRef } from "react";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CourseApi } from "../../../school/course/CourseApi";
import { isOffSale } from "../../../school/course/courseLabels";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { ShareContentType } from "../../../school/share/ShareApi";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { BackFromLink } from "../../../ui/page/BackView";
import { EmptyPageView } from "../../../ui/page/EmptyPageView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { BuyBar } from "./BuyBar";
import { HoursPage } from "./HoursPage";

/** Lesson hours that are bought in advance. */
export default function HoursDetailScreen(props: ScreenProps<"classPackageDetail">) {
  // `distribute_uid` has no default and may be undefined when it is handed to the page's body.
  const { id = 0, distribute_uid } = globalRouter.getParams(props);
  /** Buyers must accept the school's agreement. It counts from when the school has said so. */
  const hasAgreement = useRef(false);
  // Two routes, because the buy bar goes to either of them, depending on the agreement.
  useNextScreens("packageTre", "payConfirm");

  const load = async () => {
    // Isn't awaited, so a slow answer doesn't hold up the page. A failure is swallowed and leaves
    // the ref as it was, which is false at first: buyers then go straight to the checkout.
    CourseApi.getPackageOpen().then(
      (isOpen) => {
        // A ref is enough, as nothing drawn depends on it. Setting it causes no new render, and
        // the function given to the bar reads the latest value.
        hasAgreement.current = isOpen;
      },
      () => undefined,
    );
    // This promise alone decides whether the page counts as loaded or failed.
    return CourseApi.classPackageDetail(id);
  };
  return (
    <TitledPage
      rightView={<ShareButton id={id} type={ShareContentType.CLASS_PACKAGE} isAlwaysShown />}
      isBottomSafe
    >
      <DetailBody distributor={distribute_uid} load={load}>
        {(item) =>
          isOffSale(item.status) ? (
            <EmptyPageView title="课时包" onPress={() => routeTo("periods")} />
          ) : (
            <>
              <HoursPage item={item} />
              <BuyBar item={item} hasAgreement={() => hasAgreement.current} />
              <ShareDistribution
                data={item.distribute_item}
                id={id}
                disType={ShareGoodsTypeEnum.PERIOD}
              />
              <BackFromLink />
            </>
          )
        }
      </DetailBody>
    </TitledPage>
  );
}
