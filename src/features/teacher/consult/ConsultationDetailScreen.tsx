import { ScrollView } from "react-native";
import { isRecord, plainToClass, readRecord } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { column } from "../../../core/style/column";
import { ConsultBean } from "../../../school/teacher/consultBeans";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { TitledPage } from "../../../ui/page/TitledPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ConsultationItemView } from "./ConsultationItemView";

/** A question and its answer, out of the record that the list hands over. */
export default function ConsultationDetailScreen(props: ScreenProps<"consultationDetail">) {
  const { data, isAll, isMyConsult, ...ids } = globalRouter.getParams(props);
  // Anybody can write an address, where a record is a text. Of that only the ids count, which older links have there.
  const given = isRecord(data) ? plainToClass(ConsultBean, data) : undefined;
  const { id, teacher_id } = { ...readRecord(data), ...ids };
  const find = () => TeacherApi.findConsult(plainToClass(ConsultBean, { id, teacher_id }));
  return (
    <TitledPage title={isMyConsult === "1" ? "我的咨询" : undefined}>
      <LoadedView known={given} load={async () => given ?? find()}>
        {(consult) =>
          consult ? (
            <ScrollView contentContainerStyle={column}>
              <ConsultationItemView
                data={consult}
                isDetail
                isAll={isAll === "1"}
                isMyConsult={isMyConsult === "1"}
              />
            </ScrollView>
          ) : (
            <EmptyStateView />
          )
        }
      </LoadedView>
    </TitledPage>
  );
}
