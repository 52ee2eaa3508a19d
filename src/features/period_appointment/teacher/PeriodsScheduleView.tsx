/*
 * Lists the periods of the store's selected day, each with its time, its mode and either a state
 * or a button to book. The rows come from periodsOf, so they follow both the selected day and the
 * week last shown. Nothing is booked here: the button passes the period's data on to the
 * periodsClassAction screen.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { schoolHours } from "../../../core/dates/format";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import { globalStore } from "../../../school/globalStore";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import type { BookablePeriodBean } from "../PeriodAppointmentApi";
import type { PeriodsTeacherDetailStore } from "./PeriodsTeacherDetailStore";

/**
 * Any type other than 1 is labelled as taught in person.
 */
const LIVE = 1;

/** The periods of the selected day. */
export const PeriodsScheduleView = observer(function PeriodsScheduleView({
  store,
}: {
  store: PeriodsTeacherDetailStore;
}) {
  const periods = store.periodsOf(store.date);
  // Also reached when the day has periods but none of their timetable_id values occurs in the
  // week's course_time, since periodsOf drops those.
  if (periods.length === 0) return <EmptyStateView emptyText="暂无约课数据" />;
  return (
    <View style={styles.list}>
      {periods.map(({ period, time }) => (
        <View key={period.id} style={styles.row}>
          <View style={globalStyles.flex}>
            <Text style={styles.time}>{schoolHours(time)}</Text>
            <Text style={styles.mode}>{period.type === LIVE ? "直播" : "线下面授"}</Text>
          </View>
          <State period={period} price={store.teacher.section_price} />
        </View>
      ))}
    </View>
  );
});

const State = observer(function State({
  period,
  price,
}: {
  period: BookablePeriodBean;
  price: number;
}) {
  const { accountStore } = globalStore;
  const { id, teacher_id, type, start_play, end_play, user_id } = period;
  // Expiry is checked before ownership, so a period that the learner booked shows as expired once
  // it is over, not as booked.
  if (period.is_expired === YesOrNoEnum.YES)
    return <Text style={[styles.state, styles.expired]}>过期</Text>;
  // A period is free only while both user_id and confirm_at are 0. With user_id 7 it reads as
  // booked for account 7 and as full for everyone else; with user_id 0 but confirm_at set it can't
  // be booked either.
  if (user_id !== 0 || period.confirm_at !== 0) {
    const isOwn = user_id === accountStore.user_id;
    return <Text style={styles.state}>{isOwn ? "已预约" : "约满"}</Text>;
  }
  const book = () => {
    // Without a sign-in the press ends here, and the route is not opened.
    if (!requireSignIn()) return;
    // The price belongs to the teacher, not to the period, which is why it is passed in
    // separately. The other values are copied from the period under the names that the route
    // declares.
    routeTo("periodsClassAction", {
      invite_course_id: id,
      teacher_id,
      section_price: price,
      type,
      start_play,
      end_play,
    });
  };
  return (
    <Button size="small" type="ghost" onPress={book}>
      立即预约
    </Button>
  );
});

const styles = ScaledStyleSheet.create({
  list: { ...formColumn, marginTop: 10, backgroundColor: "#fff" },
  row: {
    ...globalStyles.rowItemCenter,
    marginHorizontal: 15,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: "#f0f0f0",
  },
  time: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  mode: { fontSize: 12, lineHeight: 18, color: globalColors.contentColor },
  expired: { paddingVertical: 3, borderWidth: 1, borderColor: "#ccc", borderRadius: 13 },
  state: { minWidth: 65, textAlign: "center", fontSize: 13, color: globalColors.quietColor },
});
