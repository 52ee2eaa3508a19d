/*
 * Shows a teacher's profile above two tabs, one with a week of bookable periods and one with
 * reviews. A single PeriodsTeacherDetailStore holds the teacher, the week and the selected day,
 * and the profile, the calendar and the schedule all read from it. Loading is split in two: load
 * fetches, and take decides whether the answer still fits what the learner has selected by then.
 * Reviews bypass the store and are fetched by their own list.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { weekdayNames } from "../../../ui/calendar/calendarDates";
import { PeriodAppointmentTeacherItem } from "../../../ui/comment/PeriodAppointmentTeacherItem";
import { Avatar } from "../../../ui/kit/Avatar";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Tabs } from "../../../ui/kit/Tabs";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { APPOINT_ANSWERED } from "../events";
import { PeriodAppointmentApi } from "../PeriodAppointmentApi";
import { PeriodsScheduleView } from "./PeriodsScheduleView";
import { PeriodsTeacherDetailStore } from "./PeriodsTeacherDetailStore";

/**
 * Titles and children of Tabs are separate lists, so their order has to agree: the schedule first,
 * the reviews second.
 */
const TABS = [{ title: "讲师档期" }, { title: "约课评价" }];

interface Props {
  store: PeriodsTeacherDetailStore;
}

export default function PeriodsTeacherDetailScreen(props: ScreenProps<"PeriodsTeacherDetail">) {
  // Built once from the route's params, so the store stays with one teacher. Building it again
  // would throw away the selected day and the week on show.
  const [store] = useState(() => new PeriodsTeacherDetailStore(globalRouter.getParams(props)));
  // APPOINT_ANSWERED is given as the event to renew on, since an answered booking changes which
  // periods are free. A renewal goes through load and take as well, so a day selected while it
  // runs is kept.
  return (
    <TitledPage>
      <LoadedView load={store.load} take={store.take} renewOn={[APPOINT_ANSWERED]}>
        {() => (
          <>
            <View style={styles.band}>
              <Profile store={store} />
            </View>
            <Tabs tabs={TABS} style={styles.tabs}>
              <ScrollView key="periods">
                <View style={styles.band}>
                  <Week store={store} />
                </View>
                <PeriodsScheduleView store={store} />
              </ScrollView>
              <RefreshListView
                key="reviews"
                enableLoadMore={false}
                onFetch={() => PeriodAppointmentApi.getTeacherEvaluate(store.id)}
                placeHolderProps={{ emptyText: "暂无评价" }}
                renderItem={({ item }) => <PeriodAppointmentTeacherItem data={item} />}
              />
            </Tabs>
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * Joins names for one line of text: two entries named "A" and "B" give "A/B", and an empty list
 * gives an empty string.
 */
const namesOf = (list: readonly { name: string }[]) => list.map(({ name }) => name).join("/");

/**
 * Reads the teacher inside its own observer, so a newly loaded bean redraws the profile. The grade
 * and classification lines depend on the same two switches as the filters on the search page;
 * price and subjects are shown regardless.
 */
const Profile = observer(function Profile({ store: { teacher } }: Props) {
  const { configStore } = globalStore;
  return (
    <View style={styles.profile}>
      <View style={globalStyles.rowItemCenter}>
        <Avatar url={teacher.avatar} size={56} />
        <View style={styles.about}>
          <Text style={styles.name} numberOfLines={1}>
            {teacher.teacher_name}
          </Text>
          <View style={styles.facts}>
            <Text style={styles.text}>{teacher.sex === 0 ? "男" : "女"}</Text>
            <View style={styles.divider} />
            <Text style={styles.text}>{teacher.age}岁</Text>
            <View style={styles.divider} />
            <Text style={styles.text}>{teacher.teach_age}年教龄</Text>
          </View>
        </View>
        <Button
          size="small"
          type="ghost"
          onPress={() => routeTo("teacherDetail", { id: teacher.teacher_id })}
        >
          查看详情
        </Button>
      </View>
      <View style={styles.terms}>
        <Text style={styles.text}>价格：{teacher.section_price}课时/课次</Text>
        {configStore.getSwitch("grade") ? (
          <Text style={styles.text}>年级：{namesOf(teacher.grade)}</Text>
        ) : null}
        {configStore.getSwitch("classify") ? (
          <Text style={styles.text}>分类：{namesOf(teacher.course_classify)}</Text>
        ) : null}
        <Text style={styles.text}>科目：{namesOf(teacher.subjects)}</Text>
      </View>
    </View>
  );
});

/**
 * Draws the week on show and moves through it. The arrows and the way back to today call turn,
 * which changes the day only after the new week has arrived; pressing a date calls select, which
 * changes it at once and requests nothing.
 */
const Week = observer(function Week({ store }: Props) {
  // This is the day noted when the week was last shown, not the clock at each render. After
  // midnight the marks for today and for past days stay as they are until the store shows a week
  // again.
  const { table, today } = store;
  return (
    <View style={styles.week}>
      <View style={styles.head}>
        <Text style={[styles.month, globalStyles.flex]}>{store.month}</Text>
        <Touchable style={styles.turn} onPress={() => store.turn(0)}>
          <Text style={styles.back}>返回今天</Text>
        </Touchable>
        <Touchable label="上一周" style={styles.turn} onPress={() => store.turn(-1)}>
          <Image picture="module_period_appointment_last_week" style={styles.arrow} />
        </Touchable>
        <Touchable label="下一周" style={styles.turn} onPress={() => store.turn(1)}>
          <Image picture="module_period_appointment_next_week" style={styles.arrow} />
        </Touchable>
      </View>
      <View style={styles.days}>
        {weekdayNames(1).map((name) => (
          <Text key={name} style={[styles.cell, styles.weekday]}>
            {name}
          </Text>
        ))}
        {table.date.map((date) => {
          // Dates are "yyyy-MM-dd" strings, so comparing them as text also orders them by time:
          // "2027-01-03" is less than "2027-01-04". The same format lets the split give the day,
          // "04", with its leading zero. The styles for the chosen day come last so that a chosen
          // past day gets white text on the filled circle instead of the quiet colour.
          const isChosen = date === store.date;
          return (
            <Touchable
              key={date}
              role="radio"
              aria-checked={isChosen}
              label={date}
              style={styles.cell}
              onPress={() => store.select(date)}
            >
              <View style={[styles.circle, isChosen && styles.chosen]}>
                <Text
                  style={[styles.day, date < today && styles.past, isChosen && styles.chosenText]}
                >
                  {date === today ? "今" : date.split("-")[2]}
                </Text>
                {store.periodsOf(date).length > 0 ? (
                  <View style={[styles.dot, isChosen && styles.chosenDot]} />
                ) : null}
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
});

/**
 * Weekday names and dates are cells of one wrapping row. Seven cells of 14.28% fill 99.96% of it,
 * so the eighth starts the next line under the first name; at 14.29% seven would need 100.03%,
 * more than the row has.
 */
const styles = ScaledStyleSheet.create({
  // White across the whole width, as the tabs between two of them.
  band: { backgroundColor: "#fff" },
  profile: { ...formColumn, padding: 15 },
  about: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  facts: { ...globalStyles.rowItemCenter, gap: 8 },
  divider: { width: 1, height: 10, backgroundColor: "#ddd" },
  text: { fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  terms: { marginTop: 12 },
  tabs: { marginTop: 10 },
  week: { ...formColumn, paddingBottom: 10 },
  head: { ...globalStyles.rowItemCenter, paddingLeft: 15 },
  month: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  turn: { height: 44, justifyContent: "center", paddingHorizontal: 15 },
  back: { fontSize: 13, color: globalColors.mainTextColor },
  arrow: { width: 6.5, height: 11 },
  days: { flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "14.28%", alignItems: "center" },
  weekday: { marginBottom: 6, textAlign: "center", fontSize: 13, color: globalColors.contentColor },
  circle: { ...globalStyles.center, width: 38, height: 38, borderRadius: 19 },
  chosen: { backgroundColor: globalColors.mainColor },
  day: { fontSize: 15, lineHeight: 20, color: globalColors.titleColor },
  past: { color: globalColors.quietColor },
  chosenText: { color: "#fff" },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: globalColors.mainColor },
  chosenDot: { backgroundColor: "#fff" },
});
