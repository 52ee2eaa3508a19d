/*
 * Loads a class and shows it with its buy bar and sharing, or closes the page when the class is
 * over. DetailBody runs `load` and passes the result to the function inside it. The flash sale is
 * fetched beside the class and kept in this screen's state, from where both the page and the buy
 * bar get it. When the sale ends, both are drawn again at once.
 */
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { ClassesHelper } from "../../../school/classes/ClassesHelper";
import { CourseApi } from "../../../school/course/CourseApi";
import { ShopDisCountBean } from "../../../school/course/offerBeans";
import { ShareGoodsTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { ShareContentType } from "../../../school/share/ShareApi";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { BackFromLink } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { useWayBack } from "../../../ui/page/useWayBack";
import { ShareButton } from "../../../ui/share/ShareButton";
import { ShareDistribution } from "../../../ui/share/ShareDistribution";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { ClassesApi } from "../ClassesApi";
import { BuyBar } from "./BuyBar";
import { ClassPage } from "./ClassPage";
import type { ClassesDetailInfoBean } from "./classDetailBeans";

/** A class that the school sells: several courses and their teachers. */
export default function ClassDetailScreen(props: ScreenProps<"classesDetail">) {
  const { id = 0, distribute_uid, jumpToHome } = globalRouter.getParams(props);
  /** The flash sale. It only counts while the class itself says that one is on. */
  const [sale, setSale] = useState(() => new ShopDisCountBean());
  useNextScreens("payConfirm", "myClassDetail");

  const load = async () => {
    // Not awaited, so a slow answer doesn't hold up the class. A failure is swallowed, and the
    // class then shows with the sale it had before, at first an empty one.
    CourseApi.getShopDisCount("2", id).then(setSale, () => undefined);
    // This promise is the one that counts: if it fails, so does the load.
    return ClassesApi.getClassesDetail(id);
  };
  // Changes the loaded bean in place, which React doesn't notice by itself. The new empty sale is
  // what causes the redraw, and the buy bar then passes on `is_limit_time` 0.
  const endSale = (info: ClassesDetailInfoBean) => {
    info.is_limit_time = 0;
    setSale(new ShopDisCountBean());
  };
  return (
    <TitledPage
      rightView={
        <ShareButton id={id} type={ShareContentType.CLASS} isAlwaysShown={jumpToHome === "1"} />
      }
      isBottomSafe
    >
      <DetailBody distributor={distribute_uid} refusal="班级不存在" load={load}>
        {({ info, coupon, distribute_item }) =>
          isOver(info) ? (
            <Over />
          ) : (
            <>
              <ClassPage info={info} coupons={coupon} sale={sale} onSaleEnd={() => endSale(info)} />
              <BuyBar info={info} sale={sale} />
              <ShareDistribution
                data={distribute_item}
                id={id}
                disType={ShareGoodsTypeEnum.CLASS}
              />
            </>
          )
        }
      </DetailBody>
      <BackFromLink />
    </TitledPage>
  );
}

/**
 * Used for the toast and for the empty page, so that both say the same.
 */
const OVER = "该班级已过期 ~";

/**
 * `checkValidClass` answers true when the term is over: `valid_type` 2 with `valid_time` 1, a
 * moment long past, leads to `Over`.
 */
const isOver = ({ valid_type, valid_time }: ClassesDetailInfoBean) =>
  ClassesHelper.checkValidClass(valid_type, valid_time);

/**
 * A component of its own because hooks can't be called conditionally: `useWayBack` runs just when
 * the class is over. It leaves the page with the toast, and waits with that while another page is
 * in front.
 */
function Over() {
  useWayBack(OVER);
  return <EmptyStateView emptyText={OVER} />;
}
