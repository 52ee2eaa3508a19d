/*
 * Lists the things that a coupon can be used on, fetched page by page. The type in the route picks
 * a pair of functions from `KINDS`: `read` turns the school's reply into a page of beans, and
 * `draw` puts one of these beans on its card. Both come from the same call of `kind`, which lets
 * the compiler check that card and bean belong together.
 */
import type { ComponentType } from "react";
import { type BeanClass, pageOf, readId } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ClassesBean } from "../../school/classes/classBeans";
import { CouponApi } from "../../school/coupon/CouponApi";
import { CouponTypeEnum } from "../../school/coupon/CouponBean";
import { CourseItemBean } from "../../school/course/courseBeans";
import { EbookBean, GoodsBean } from "../../school/shop/shopBeans";
import { OtoTeacherBean } from "../../school/teacher/TeacherItemBean";
import AppointmentItem from "../../ui/cards/AppointmentItem";
import ClassesItem from "../../ui/cards/ClassesItem";
import CourseItemView from "../../ui/cards/CourseItemView";
import EbookItem from "../../ui/cards/EbookItem";
import GoodsItem from "../../ui/cards/GoodsItem";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";

/** How the things of one kind are read and drawn. */
const kind = <T extends object>(bean: BeanClass<T>, Card: ComponentType<{ data: T }>) => ({
  read: (reply: unknown) => pageOf(bean, reply),
  // The table holds pairs for different beans, so the item's type is lost there. The cast holds as
  // long as `draw` gets only what `read` of the same pair has made.
  draw: (item: object) => <Card data={item as T} />,
});

/** Documents of the library have no card that could be drawn here. */
const OTHER = kind(Object, () => null);

/**
 * Being a `Record` over the enum, the table fails to compile when a coupon type is added without
 * an entry here.
 */
const KINDS: Record<CouponTypeEnum, ReturnType<typeof kind>> = {
  [CouponTypeEnum.COURSE]: kind(CourseItemBean, CourseItemView),
  [CouponTypeEnum.GOODS]: kind(GoodsBean, GoodsItem),
  [CouponTypeEnum.LIBRARY]: OTHER,
  [CouponTypeEnum.OTO]: kind(OtoTeacherBean, AppointmentItem),
  [CouponTypeEnum.CLASSES]: kind(ClassesBean, ClassesItem),
  [CouponTypeEnum.EBOOk]: kind(EbookBean, EbookItem),
};

/** What a coupon can be used on. */
export default function CouponGoodsScreen(props: ScreenProps<"couponGoods">) {
  const params = globalRouter.getParams(props);
  // Parameters from an address may be text: "2" becomes 2, while a missing type or one that is no
  // number becomes 0.
  const [type, coupon_id] = [Number(params.type) || 0, readId(params.id)];
  // A number outside the table falls back to `OTHER`, whose rows draw nothing, instead of failing
  // on the destructuring.
  const { read, draw } = KINDS[type as CouponTypeEnum] ?? OTHER;
  return (
    <TitledPage>
      <RefreshListView
        onFetch={async (page) => read(await CouponApi.getGoodsList({ page, type, coupon_id }))}
        renderItem={({ item }) => draw(item)}
      />
    </TitledPage>
  );
}
