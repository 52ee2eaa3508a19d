/*
 * Loads one e-book and hands it to the page, the buy bar and the sharing part, which therefore
 * have a whole record from their first render. Until then `DetailBody` has the outline to show in
 * their place. `BackFromLink` stands outside that body, so it doesn't depend on the loading. The
 * distributor who shared the link comes with the route and is passed on to `DetailBody`.
 */
import { readId } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { BackFromLink } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { EbookApi } from "../EbookApi";
import { EbookBuyBar } from "./EbookBuyBar";
import { EbookOutline, EbookPage } from "./EbookPage";

/** An e-book: bought, and then read. */
export default function EbookDetailScreen(props: ScreenProps<"eBooksDetail">) {
  // Without an id the school is asked for e-book 0, not for an address that ends in "undefined".
  const { id = 0, distribute_uid } = globalRouter.getParams(props);
  useNextScreens("payConfirm");

  return (
    <TitledPage title="电子书详情" isBottomSafe>
      <DetailBody
        distributor={distribute_uid}
        outline={EbookOutline}
        load={() => EbookApi.getEbooksDetail(id)}
      >
        {(book) => (
          <>
            <EbookPage book={book} />
            <EbookBuyBar book={book} />
            <ShareDistribution
              data={book.distribute_item}
              id={readId(id)}
              disType={ShareGoodsTypeEnum.GOODS}
            />
          </>
        )}
      </DetailBody>
      <BackFromLink />
    </TitledPage>
  );
}
