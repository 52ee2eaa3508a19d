import { useState } from "react";
import { ScrollView, View } from "react-native";
import { PAY_END_EVENT } from "../../../core/events/eventNames";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { itn } from "../../../core/text/dictionary";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";
import { GoodsApi, HomeFloorInfoBean } from "../GoodsApi";
import { FloorBanner, FloorOutline } from "./FloorBanner";
import { FloorCourses } from "./FloorCourses";
import { FloorEntries } from "./FloorEntries";

/** A floor of books on the home page: what is sold and taught with them. */
export default function HomeFloorScreen(props: ScreenProps<"homeFloorDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  const [floor, setFloor] = useState(() => new HomeFloorInfoBean());
  useNextScreens("courseDetail", "goods");
  return wrapWithSafe(
    <View style={[globalStyles.flex, { backgroundColor: "#fff" }]}>
      <HeaderView title={itn("homeFloorDetail")} />
      <LoadDataContainerView
        keepsContent
        initView={FloorOutline}
        loadingView={FloorOutline}
        refreshKeys={PAY_END_EVENT}
        onFetch={() => GoodsApi.getHomeFloorInfo(id)}
        onLoadSuccess={(loaded) => setFloor(loaded)}
      >
        <ScrollView contentContainerStyle={column} showsVerticalScrollIndicator={false}>
          <FloorBanner pictures={floor.wap_banner} />
          <FloorEntries floor={floor} />
          <FloorCourses floor={floor} />
        </ScrollView>
      </LoadDataContainerView>
    </View>,
  );
}
