/*
 * Loads one floor by its id and stacks its banner, entries and courses in a scroll view.
 * LoadedView runs the request, shows FloorOutline meanwhile and hands the finished floor to the
 * three parts, which fetch nothing themselves. It also gets PAY_END_EVENT as an occasion to renew,
 * as a payment can change what the floor says of its courses.
 */
import { ScrollView } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadedView } from "../../../ui/states/LoadedView";
import { GoodsApi } from "../GoodsApi";
import { FloorBanner, FloorOutline } from "./FloorBanner";
import { FloorCourses } from "./FloorCourses";
import { FloorEntries } from "./FloorEntries";

/** A floor of books on the home page: what is sold and taught with them. */
export default function HomeFloorScreen(props: ScreenProps<"homeFloorDetail">) {
  // A missing id becomes 0, so the request is still made and its outcome is left to LoadedView.
  const { id = 0 } = globalRouter.getParams(props);
  useNextScreens("courseDetail", "goods");
  return (
    <TitledPage isWhite>
      <LoadedView
        load={() => GoodsApi.getHomeFloorInfo(id)}
        renewOn={[PAY_END_EVENT]}
        outline={FloorOutline}
      >
        {(floor) => (
          <ScrollView contentContainerStyle={column} showsVerticalScrollIndicator={false}>
            <FloorBanner pictures={floor.wap_banner} />
            <FloorEntries floor={floor} />
            <FloorCourses floor={floor} />
          </ScrollView>
        )}
      </LoadedView>
    </TitledPage>
  );
}
