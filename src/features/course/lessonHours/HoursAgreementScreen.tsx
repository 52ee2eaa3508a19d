/*
 * Puts the agreement on lesson hours before the checkout. `TextPage` gets the request for the
 * text, and the buttons are its children: one goes back, the other goes on to pay for the same
 * package.
 */
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CourseApi } from "../../../school/course/CourseApi";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { TextPage } from "../../../ui/html/TextPage";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import { useNextScreens } from "../../../ui/page/useNextScreens";

/** The agreement that learners accept each time before they buy lesson hours. */
export default function HoursAgreementScreen(props: ScreenProps<"packageTre">) {
  // The id isn't used to load the text, which is the same for each package. It is kept for the
  // checkout.
  const { id = 0 } = globalRouter.getParams(props);
  useNextScreens("payConfirm");
  const agree = () => routeTo("payConfirm", { id, type: ShopTypeEnum.PERIODS_PACKAGE });
  return (
    <TextPage onFetch={CourseApi.getPackageTreatyContent}>
      <FooterButton>
        <BarButton onPress={() => globalRouter.goBack()}>不同意</BarButton>
        <BarButton type="primary" onPress={agree}>
          同意
        </BarButton>
      </FooterButton>
    </TextPage>
  );
}
