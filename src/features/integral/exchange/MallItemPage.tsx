/*
 * Loads one mall item by its id and builds the page around it from the caller's parts: Head and
 * the school's text inside SloganWrapper, Bar below them. PAY_END_EVENT has LoadedView renew the
 * item, so that a purchase shows in is_check and in the places left without the page being opened
 * again.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { column } from "../../../core/style/column";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { DetailOutline, OutlineLines } from "../../../ui/offers/DetailOutline";
import { DescriptionSection } from "../../../ui/offers/sections";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadedView } from "../../../ui/states/LoadedView";
import { IntegralApi, type ShopDetailBean } from "../IntegralApi";

/**
 * Head and Bar are rendered from LoadedView's child function, so they can count on a loaded item.
 */
export interface ItemProps {
  item: ShopDetailBean;
}

interface Props {
  id: Id;
  head: ComponentType<ItemProps>;
  /** Stands above what the school has written about the item. */
  introTitle: (item: ShopDetailBean) => string;
  /** The buttons at the bottom. */
  bar: ComponentType<ItemProps>;
}

/** The page of something that points buy. */
export function MallItemPage({ id, head: Head, introTitle, bar: Bar }: Props) {
  // A successful exchange redirects to exchangeRecord, see useExchange.
  useNextScreens("exchangeRecord");
  return (
    <TitledPage isBottomSafe>
      <LoadedView
        renewOn={[PAY_END_EVENT]}
        outline={Outline}
        load={() => IntegralApi.getShopDetail(id)}
      >
        {(item) => (
          <>
            <SloganWrapper isNeedSlogan tabIndex={0}>
              <View style={column}>
                <Head item={item} />
                <DescriptionSection title={introTitle(item)} html={item.intro} />
              </View>
            </SloganWrapper>
            <Bar item={item} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/** No picture fills its top. */
const Outline = () => <DetailOutline head={<OutlineLines />} />;
