/*
 * Loads goods together with their group offer and lays out the page, its buy bar and the sharing
 * parts. DetailBody runs load and passes the result to the render function, which puts the offer
 * into the group context for the page and the bar. The list of open groups travels separately
 * through state, because it may arrive after the page is shown. Comments have their own paged
 * source, started during load.
 */
import { useState } from "react";
import { readId } from "../../../core/beans";
import { earlyPages } from "../../../core/earlyPages";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { GroupApi } from "../../../school/group/GroupApi";
import type { OpenGroupBean } from "../../../school/group/groupBeans";
import { ShareContentType } from "../../../school/share/ShareApi";
import { GroupContextContext } from "../../../ui/group/GroupContext";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { BackFromLink } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { GoodsApi } from "../GoodsApi";
import { GoodsBuyBar } from "./GoodsBuyBar";
import { GoodsOutline, GoodsPage } from "./GoodsPage";

/** Goods that are sent by post, sold alone and perhaps in a group. */
export default function GoodsDetailScreen(props: ScreenProps<"goodsDetail">) {
  const { id = 0, distribute_uid, jumpToHome } = globalRouter.getParams(props);
  const [openGroups, setOpenGroups] = useState<readonly OpenGroupBean[]>();
  // Kept in state so that load and the comment section use the same object across renders; a new
  // one per render would lose what was asked early.
  const [comments] = useState(() => earlyPages((page) => GoodsApi.getGoodsComment(id, page)));
  useNextScreens("payConfirm", "groupDetail");

  const load = async () => {
    const main = Promise.all([GoodsApi.getGoodsDetail(id), GoodsApi.spellGroupGoodsInfo(id)]);
    // Stands between starting the main requests and awaiting them, so the comments neither delay
    // those two nor wait for them.
    comments.askEarly();
    const [goods, offer] = await main;
    // After a failure an unknown list becomes empty and a known one stays, so a failed reload
    // doesn't wipe out groups already shown.
    const keep = () => setOpenGroups((known = []) => known);
    // Not awaited on purpose: a slow or failing list must not hold back the goods. An offer
    // without an id means that there is no group buy, and nothing is asked.
    if (offer.id) GroupApi.spellGroupJoin(offer.id).then(setOpenGroups, keep);
    return { goods, offer, isShowGroup: Boolean(offer.id) };
  };
  return (
    <TitledPage
      rightView={
        <ShareButton id={id} type={ShareContentType.GOODS} isAlwaysShown={jumpToHome === "1"} />
      }
      isBottomSafe
    >
      <DetailBody distributor={distribute_uid} outline={GoodsOutline} load={load}>
        {({ goods, offer, isShowGroup }) => (
          <>
            <GroupContextContext value={{ spellGroupData: offer, isShowGroup }}>
              <GoodsPage
                goods={goods}
                joinNumber={offer.join_num}
                openGroups={isShowGroup ? openGroups : []}
                onFetchComments={comments.get}
              />
              <GoodsBuyBar goods={goods} />
            </GroupContextContext>
            <ShareDistribution
              data={goods.distribute_item}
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
