export { IntegralApi, MallKind } from "./IntegralApi";
export { HeadPill, IntegralHeadView } from "./IntegralHeadView";
export { MallsGoodsView } from "./MallsGoodsView";
