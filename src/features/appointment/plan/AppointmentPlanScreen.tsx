/*
 * Lets a learner pick a day, then a slot of that day, and book it. One PlanStore, made by the
 * screen, is passed down to the parts, which read it as observers and change it through setDay,
 * setSlot and book. A tap on a day changes the key of the LoadedView, which then loads that day's
 * slots; the slot tapped there shows up in the bar, whose button starts the booking.
 * BOOKINGS_CHANGED has the slots loaded again after a booking, so that their states keep up.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { ScrollView, type ScrollViewInstance, View } from "react-native";
import { formatInBeijing } from "../../../core/dates/format";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { BOOKINGS_CHANGED } from "../../../school/appointment/bookingEvents";
import { globalStore } from "../../../school/globalStore";
import { Avatar } from "../../../ui/kit/Avatar";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { InviteStatusEnum, type SlotBean } from "../AppointmentApi";
import { type DayEntry, WEEK } from "../weekTime";
import { PlanStore } from "./PlanStore";

interface Props {
  store: PlanStore;
}

/** The slots of one teacher, of which the learner books one. */
export default observer(function AppointmentPlanScreen(props: ScreenProps<"appointment_plan">) {
  // The initialiser runs once per mount, so the choice outlives each render. The route's
  // parameters are read only then.
  const [store] = useState(() => new PlanStore(globalRouter.getParams(props)));
  // The key holds the count of visits beside the date: a second tap on the same day leaves the
  // date as it is but still gives a new key, so the old slots go and a new load starts. With the
  // date alone that tap would do nothing. The date is needed too, since the day can change without
  // a tap when the chosen one has passed.
  return (
    <TitledPage isBottomSafe>
      <View style={styles.page}>
        <ChosenTeacher store={store} />
        <Text style={styles.heading}>选择时间（北京时间）</Text>
        <Days store={store} />
        <View style={globalStyles.flex}>
          <LoadedView
            key={`${store.day.dateString} ${store.visits}`}
            load={store.load}
            renewOn={[BOOKINGS_CHANGED]}
          >
            {(slots) => <Slots store={store} slots={slots} />}
          </LoadedView>
        </View>
        <SloganView needShowSchool />
      </View>
      <Bar store={store} />
    </TitledPage>
  );
});

/**
 * The teacher starts as an empty bean and is filled in when the card arrives, which may fail
 * without stopping the booking. Until there is an id the line of facts stays blank, since the
 * defaults would read as real ones. The details button uses the teacherId of the route and so
 * works without the card. A sex of 1 reads 女, any other value 男.
 */
const ChosenTeacher = observer(function ChosenTeacher({ store: { teacher, teacherId } }: Props) {
  return (
    <View style={styles.teacher}>
      <Avatar url={teacher.avatar} size={56} />
      <View style={styles.about}>
        <Text style={styles.name} numberOfLines={1}>
          {teacher.teacher_name}
        </Text>
        <Text style={styles.facts}>
          {teacher.id ? `${teacher.sex === 1 ? "女" : "男"}  ${teacher.teach_age}年教龄` : ""}
        </Text>
      </View>
      <Button size="small" type="ghost" onPress={() => routeTo("teacherDetail", { id: teacherId })}>
        查看详情
      </Button>
    </View>
  );
});

/**
 * Pads to two digits, so that 3 becomes "03" and 12 stays "12".
 */
const two = (value: number) => String(value).padStart(2, "0");

/**
 * Draws the fourteen days of the store as tabs. Past days stay in the row, so that each week is
 * whole, but can't be pressed.
 */
const Days = observer(function Days({ store }: Props) {
  const row = useRef<ScrollViewInstance>(null);
  // Compares with store.day, not with the last tap: once the tapped day is past, store.day falls
  // back to today and the mark moves along.
  const isChosen = ({ dateString }: DayEntry) => dateString === store.day.dateString;
  // Past days are to the left of it, out of sight.
  const showToday = () =>
    row.current?.scrollTo({
      x: store.days.findIndex(isChosen) * styles.day.width,
      animated: false,
    });
  // The row is scrolled from onLayout, as it has no size to scroll within before that. The offset
  // is the number of days to the left times the width of one: on a Thursday, index 3, it is three
  // widths. This holds only while the days have a fixed numeric width and no gaps or padding
  // between them.
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      style={styles.days}
      showsHorizontalScrollIndicator={false}
      onLayout={showToday}
    >
      {store.days.map((entry) => {
        // The two looks never meet on one day, because store.day is never a past day. Entries that
        // are false add no style.
        const look = [isChosen(entry) && styles.chosenText, entry.isPast && styles.past];
        return (
          <Touchable
            key={entry.dateString}
            role="tab"
            aria-selected={isChosen(entry)}
            clickEnable={!entry.isPast}
            style={styles.day}
            onPress={() => store.setDay(entry)}
          >
            <Text style={[styles.weekday, look]}>{WEEK[entry.weekday - 1]}</Text>
            <Text style={[styles.date, look]}>
              {two(entry.month)}/{two(entry.day)}
            </Text>
            <View style={[styles.line, isChosen(entry) && styles.chosenLine]} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
});

/**
 * OPEN and FREE look the same to the learner; the difference between paid and free shows only in
 * the booking. A status without an entry is drawn with no text and no colour of its own, which is
 * why the lookups below use "?.".
 */
const STATES: Record<number, { text: string; color: string }> = {
  [InviteStatusEnum.OPEN]: { text: "可预约", color: globalColors.mainColor },
  [InviteStatusEnum.FREE]: { text: "可预约", color: globalColors.mainColor },
  [InviteStatusEnum.FULL]: { text: "已约满", color: globalColors.quietColor },
  [InviteStatusEnum.OWN]: { text: "已预约", color: globalColors.deepRedColor },
  [InviteStatusEnum.OVER]: { text: "已过期", color: globalColors.quietColor },
};

interface SlotsProps extends Props {
  slots: readonly SlotBean[];
}

/**
 * The chosen slot is recognised by its id, since a new load brings new objects for the same slots.
 * With no slot chosen the id is compared with undefined and none is marked.
 */
const Slots = observer(function Slots({ store, slots }: SlotsProps) {
  // An empty list is a proper answer for a day without slots. A refusal doesn't get here: the
  // store's load throws it.
  if (slots.length === 0) return <EmptyStateView />;
  return (
    <ScrollView contentContainerStyle={styles.slots}>
      {slots.map((slot) => (
        <Slot
          key={slot.oto_course_id}
          slot={slot}
          isChosen={slot.oto_course_id === store.slot?.oto_course_id}
          onPress={() => store.setSlot(slot)}
        />
      ))}
    </ScrollView>
  );
});

interface SlotProps {
  slot: SlotBean;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Draws one slot with its time in Beijing, whatever zone the device is in, to agree with the
 * heading above the days.
 */
const Slot = observer(function Slot({ slot, isChosen, onPress }: SlotProps) {
  const { start_play, invite_status } = slot;
  // This leans on the numeric order of the enum: a status up to FREE can be pressed, a higher one
  // can't. A new status has to be numbered on the right side of FREE.
  const isFree = invite_status <= InviteStatusEnum.FREE;
  // Only learners who are signed in read which slots are over.
  const isTold = invite_status !== InviteStatusEnum.OVER || globalStore.accountStore.isLogin;
  const state = STATES[invite_status];
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      clickEnable={isFree}
      style={[styles.slot, isChosen && styles.chosenSlot]}
      onPress={onPress}
    >
      <Text style={[styles.time, !isFree && styles.past]}>
        {formatInBeijing(start_play, "hh:mm")}
      </Text>
      <Text style={[styles.state, { color: state?.color }]}>{isTold ? state?.text : ""}</Text>
    </Touchable>
  );
});

/**
 * Disappears altogether while the school refuses the chosen day. Without a chosen slot only the
 * line of text is missing: the button stays, and book answers it with a request to choose a time.
 */
const Bar = observer(function Bar({ store }: Props) {
  const { slot, teacher, isClosed } = store;
  if (isClosed) return null;
  return (
    <>
      {slot ? (
        <Text style={styles.choice}>
          您已选择：{teacher.teacher_name}
          {formatInBeijing(slot.start_play, "yyyy.MM.dd hh:mm")} 的课程
        </Text>
      ) : null}
      <FooterButton title="立即预约" onSubmit={store.book} />
    </>
  );
});

/**
 * The width of a day is also read by the scrolling in Days, so it has to stay a number. Slots take
 * 25% each, four to a row.
 */
const styles = ScaledStyleSheet.create({
  page: { ...formColumn, flex: 1, backgroundColor: "#fff" },
  teacher: { ...globalStyles.rowItemCenter, padding: 15 },
  about: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: "bold", color: globalColors.titleColor },
  facts: { marginTop: 4, fontSize: 13, color: globalColors.contentColor },
  heading: {
    marginTop: 5,
    marginHorizontal: 15,
    fontSize: 15,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  days: { flexGrow: 0, marginTop: 10 },
  day: { alignItems: "center", width: 56 },
  weekday: { fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
  date: { fontSize: 12, lineHeight: 18, color: globalColors.contentColor },
  chosenText: { color: globalColors.mainColor },
  past: { color: "#ccc" },
  line: { width: 20, height: 3, marginTop: 6, borderRadius: 2 },
  chosenLine: { backgroundColor: globalColors.mainColor },
  slots: { flexDirection: "row", flexWrap: "wrap", padding: 10 },
  slot: { alignItems: "center", width: "25%", paddingVertical: 12, borderRadius: 8 },
  chosenSlot: { backgroundColor: globalColors.backgroundColor },
  time: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  state: { fontSize: 12, lineHeight: 18 },
  choice: {
    padding: 12,
    textAlign: "center",
    fontSize: 13,
    color: globalColors.contentColor,
    backgroundColor: "#fff",
  },
});
