import { ScrollView, View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { itn } from "../../../core/text/dictionary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { GoodsApi } from "../GoodsApi";
import { FloorBanner, FloorOutline } from "./FloorBanner";
import { FloorCourses } from "./FloorCourses";
import { FloorEntries } from "./FloorEntries";

/** A floor of books on the home page: what is sold and taught with them. */
export default function HomeFloorScreen(props: ScreenProps<"homeFloorDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  useNextScreens("courseDetail", "goods");
  return wrapWithSafe(
    <View style={[globalStyles.flex, { backgroundColor: "#fff" }]}>
      <HeaderView title={itn("homeFloorDetail")} />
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
    </View>,
  );
}
