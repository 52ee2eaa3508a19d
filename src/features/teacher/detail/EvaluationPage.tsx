import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { PeriodAppointmentTeacherItem } from "../../../ui/teacher/PeriodAppointmentTeacherItem";
import { StudentEvaluationView } from "./StudentEvaluationView";
import { ReviewKind, type TeacherDetailStore } from "./TeacherDetailStore";

const KINDS = [
  { kind: ReviewKind.PERIODS, title: "课时约课" },
  { kind: ReviewKind.BILLING, title: "计费约课" },
];

interface Props {
  store: TeacherDetailStore;
}

/** What learners say, apart for each way of booking. */
export const EvaluationPage = observer(function EvaluationPage({ store }: Props) {
  const { active, isBilling, isPeriods, changeActive } = store;
  return (
    <View style={styles.page}>
      {isBilling && isPeriods ? (
        <View style={styles.kinds}>
          {KINDS.map(({ kind, title }) => (
            <Touchable
              key={kind}
              style={[styles.kind, kind === active && styles.chosen]}
              aria-pressed={kind === active}
              onPress={() => changeActive(kind)}
            >
              <Text style={[styles.title, kind === active && styles.chosenTitle]}>{title}</Text>
            </Touchable>
          ))}
        </View>
      ) : null}
      {active === ReviewKind.BILLING ? (
        <StudentEvaluationView id={store.id} />
      ) : (
        <PeriodEvaluationView store={store} />
      )}
    </View>
  );
});

const PeriodEvaluationView = ({ store: { head, id } }: Props) => (
  <RefreshListView
    isNeedSlogan={false}
    isColumn
    enableLoadMore={false}
    onFetch={() => TeacherApi.getCommentList(head.inviteTeacher?.teacher_id || id)}
    resultCovertToList={({ inviteComment }) => inviteComment.list}
    renderItem={({ item }) => <PeriodAppointmentTeacherItem data={item} />}
    placeHolderProps={{ emptyStyle: styles.empty }}
  />
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  kinds: { flexDirection: "row", gap: 10, paddingHorizontal: 15, paddingTop: 12 },
  kind: {
    ...globalStyles.center,
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: globalColors.backgroundColor,
  },
  chosen: { backgroundColor: globalColors.mainColorLight1 },
  title: { fontSize: 13, color: globalColors.contentColor },
  chosenTitle: { color: globalColors.mainColor },
  empty: { minHeight: 400 },
});
