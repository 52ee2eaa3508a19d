/*
 * Shows one of two review lists, chosen by the store's active kind. Chips to change the kind
 * appear only when the teacher has both ways of booking. A press sets the kind in the store, and
 * the observer renders again with the other list.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import { PeriodAppointmentTeacherItem } from "../../../ui/comment/PeriodAppointmentTeacherItem";
import { Chip } from "../../../ui/kit/Chip";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { StudentEvaluationView } from "./StudentEvaluationView";
import { ReviewKind, type TeacherDetailStore } from "./TeacherDetailStore";

const KINDS = [
  { kind: ReviewKind.PERIODS, title: "课时约课" },
  { kind: ReviewKind.BILLING, title: "计费约课" },
];

interface Props {
  store: TeacherDetailStore;
}

/** What learners say of the teacher, with a list for each way of booking. */
export const EvaluationPage = observer(function EvaluationPage({ store }: Props) {
  // Until a chip is pressed, active is PERIODS for a teacher with isPeriods and BILLING otherwise.
  // changeActive is called without the store in front of it, so it must stay bound to its
  // instance.
  const { active, isBilling, isPeriods, changeActive } = store;
  return (
    <View style={styles.page}>
      {isBilling && isPeriods ? (
        <View style={[column, styles.kinds]} role="radiogroup">
          {KINDS.map(({ kind, title }) => (
            <Chip
              key={kind}
              text={title}
              isChosen={kind === active}
              onPress={() => changeActive(kind)}
            />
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

/**
 * Fetches once, without a page number, and loads no more after that. It uses periodsId, which can
 * differ from the store's id, and takes inviteComment from the answer where the other list reads
 * comment.
 */
const PeriodEvaluationView = ({ store: { periodsId } }: Props) => (
  <RefreshListView
    isNeedSlogan={false}
    isColumn
    enableLoadMore={false}
    onFetch={() => TeacherApi.getCommentList(periodsId)}
    resultCovertToList={({ inviteComment }) => inviteComment.list}
    renderItem={({ item }) => <PeriodAppointmentTeacherItem data={item} />}
    placeHolderProps={{ emptyStyle: styles.empty }}
  />
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  kinds: { flexDirection: "row", gap: 10, paddingHorizontal: 15, paddingTop: 12 },
  empty: { minHeight: 400 },
});
