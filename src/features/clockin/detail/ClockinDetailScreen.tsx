/*
 * Loads one challenge and shows its head, its rules and, below them, the button that joins it or
 * opens its steps. The loaded bean goes to `ClockinHead` and to `Join`, where `buttonOf` picks the
 * title and the action. A free challenge is joined right here, while a paid one goes through the
 * checkout, after which `PAY_END_EVENT` makes the page load again.
 */
import { useState } from "react";
import { View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { orderFree } from "../../../school/pay/orderFree";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { useErrand } from "../../../ui/kit/useErrand";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { DescriptionSection } from "../../../ui/offers/sections";
import { BackFromLink } from "../../../ui/page/BackView";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import { ClockinButton } from "../ClockinButton";
import type { ClockinBean } from "../clockinBeans";
import { ClockinHead, PriceCell } from "./ClockinHead";
import { buttonOf } from "./joining";
import { ShareClockin } from "./ShareClockin";

/** A challenge, and the way to take part in it. */
export default function ClockinDetailScreen(props: ScreenProps<"clockinDetail">) {
  // A route without an id asks for challenge 0.
  const { id = 0 } = globalRouter.getParams(props);
  // Undefined until the challenge has loaded, since the title comes with it.
  const [title, setTitle] = useState<string>();
  // The two screens that `Join` can open.
  useNextScreens("clockinStep", "payConfirm");
  return (
    <TitledPage title={title} rightView={<ShareClockin id={id} />} isBottomSafe>
      <LoadedView
        load={() => ClockinApi.getClockinDetail(id)}
        take={(clockin) => setTitle(clockin.title)}
        renewOn={[PAY_END_EVENT]}
        outline={DetailOutline}
      >
        {(clockin) => (
          <>
            <SloganWrapper isNeedSlogan>
              <View style={column}>
                <ClockinHead clockin={clockin}>
                  <PriceCell price={clockin.price} />
                </ClockinHead>
                <DescriptionSection title="活动规则" html={clockin.rule} />
              </View>
            </SloganWrapper>
            <Join clockin={clockin} />
          </>
        )}
      </LoadedView>
      <BackFromLink />
    </TitledPage>
  );
}

/** The button below the page. */
function Join({ clockin }: { clockin: ClockinBean }) {
  // `isFree` is a getter of `ClockinBean`, so a plain object with the same fields would read as
  // not free and be sent to the checkout.
  const { id, isFree } = clockin;
  // Shown at once, since `clockin` itself knows it only after the page has loaded again.
  const [isIn, setIn] = useState(false);
  // Either source is enough, so an older bean that still says "not joined" can't take the steps
  // away again.
  const button = buttonOf(clockin, clockin.hasJoined || isIn);

  // Signing in comes first, for free and paid challenges alike, and the errand ends there if it is
  // still needed.
  const join = useErrand(async (here) => {
    const type = ShopTypeEnum.CLOCK_IN;
    const item = { shop_id: id, shop_type: type };
    const order_type = OrderTypeReqEnum.ClockIn;
    if (!requireSignIn()) return;
    if (!isFree) {
      // `isIn` stays false here, because opening the checkout doesn't mean that anything was paid.
      // The reload after payment brings the truth.
      routeTo("payConfirm", { id, type, order_type });
    } else if (await orderFree(item, { order_type })) {
      // Set before the redirect, so that a learner who comes back from the steps finds 立即打卡 and
      // can't join twice.
      setIn(true);
      here(() => globalRouter.redirect("clockinStep", { id }));
    }
  });
  const openSteps = () => routeTo("clockinStep", { id });
  // A button without `leadsTo`, such as 未参加, gets no `onPress`, and that disables `ClockinButton`.
  // For a cancelled challenge `buttonOf` returns nothing and no footer is drawn.
  return button ? (
    <ClockinButton
      title={button.title}
      onPress={button.leadsTo && { join, steps: openSteps }[button.leadsTo]}
    />
  ) : null;
}
