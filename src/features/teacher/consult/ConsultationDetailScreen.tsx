import { ScrollView, View } from "react-native";
import { plainToClass, readRecord } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { itn } from "../../../core/text/dictionary";
import { ConsultBean } from "../../../school/teacher/consultBeans";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { ConsultationItemView } from "./ConsultationItemView";

/** A question and its answer, out of the record that the list hands over. */
export default function ConsultationDetailScreen(props: ScreenProps<"consultationDetail">) {
  const params = globalRouter.getParams(props);
  const data = readRecord(params.data);
  const isMyConsult = params.isMyConsult === "1";
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={isMyConsult ? "我的咨询" : itn("consultationDetail")} />
      {data ? (
        <ScrollView contentContainerStyle={column}>
          <ConsultationItemView
            data={plainToClass(ConsultBean, data)}
            isDetail
            isAll={params.isAll === "1"}
            isMyConsult={isMyConsult}
          />
        </ScrollView>
      ) : (
        <EmptyStateView />
      )}
    </View>,
  );
}
