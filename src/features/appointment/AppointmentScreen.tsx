/*
 * Lets a learner search teachers for one-to-one lessons by name, by day and time, and by kind of
 * teacher. One `OtoListStore` per page holds the choices of both filter panels and fetches the
 * list, while the typed name lives in a global store. `TeacherSearch` joins the two: it shows the
 * panels, resets each through its own function and draws the teachers that were found. The page
 * clears the global search text when it goes.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { ChoiceChips } from "../../ui/booking/ChoiceChips";
import { TeacherSearch } from "../../ui/booking/TeacherSearch";
import { TimeWindow } from "../../ui/booking/TimeWindow";
import AppointmentItem from "../../ui/cards/AppointmentItem";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { SearchablePage } from "../../ui/search/SearchablePage";
import { LoadedView } from "../../ui/states/LoadedView";
import { OtoListStore } from "./OtoListStore";
import { WEEK } from "./weekTime";

interface Props {
  store: OtoListStore;
}

/** Finds a teacher for one-to-one lessons. */
export default observer(function AppointmentScreen() {
  const [store] = useState(() => new OtoListStore());
  const search = globalStore.appointmentStore;
  // A ref keeps its value when the effect is cleaned up and run again, and writing to it causes no
  // drawing. On the first run the effect merely puts back the text that was just read.
  const kept = useRef(search.searchText);
  useEffect(() => {
    // After a new sign-in the same page is shown again, which runs this once more: it gets its search back.
    search.setSearchText(kept.current);
    // The search store outlives the page, so its text is cleared here or it would still be there
    // on the next visit. The text has to be copied before the reset; the other way round, only the
    // cleared text would be kept.
    return () => {
      kept.current = search.searchText;
      search.resetSearchText();
    };
  }, [search]);
  return (
    <SearchablePage url="appointment_search" placeholder="搜索名师">
      <TeacherSearch
        panels={[
          {
            title: "选择上课时间",
            content: <TimePanel store={store} />,
            onReset: store.resetTime,
          },
          {
            title: "选择老师条件",
            content: <TeacherPanel store={store} />,
            onReset: store.resetAttr,
          },
        ]}
        active={store.active}
        onActive={store.setActive}
        search={search}
        onFetch={store.fetch}
        renderItem={(teacher) => <AppointmentItem data={teacher} style={styles.card} />}
        emptyText="暂无一对一约课讲师~"
      />
    </SearchablePage>
  );
});

/**
 * The weekday names and the days are cells of one wrapping row, seven to a line. The columns agree
 * only if `WEEK` has seven names and `store.days` begins on the first of them.
 */
const TimePanel = observer(function TimePanel({ store }: Props) {
  return (
    <>
      <Text style={styles.title}>日期</Text>
      <View style={styles.days}>
        {WEEK.map((name) => (
          <Text key={name} style={[styles.cell, styles.weekday]}>
            {name}
          </Text>
        ))}
        {store.days.map((entry) => {
          const { month, day, dateString, isPast, isToday } = entry;
          // Compares the dates as text, so a day still counts as chosen when the list holds a new
          // object for it. While no day is chosen, nothing matches.
          const isChosen = dateString === store.day?.dateString;
          // Later styles win over earlier ones. When today is chosen, its circle gets the light
          // colour and then the main one, and its number turns from the main colour to white. Past
          // days are greyed and can't be tapped.
          return (
            <Touchable
              key={dateString}
              role="radio"
              aria-checked={isChosen}
              label={`${month}月${day}日`}
              clickEnable={!isPast}
              style={styles.cell}
              onPress={() => store.setDay(entry)}
            >
              <View style={[styles.circle, isToday && styles.today, isChosen && styles.chosen]}>
                <Text
                  style={[
                    styles.day,
                    isPast && styles.past,
                    isToday && styles.todayText,
                    isChosen && styles.chosenText,
                  ]}
                >
                  {day}
                </Text>
              </View>
              <Text style={styles.caption}>{isToday ? "今天" : ""}</Text>
            </Touchable>
          );
        })}
      </View>
      <TimeWindow title="时段" times={store.times} onChange={store.setTimes} />
    </>
  );
});

/**
 * The options are loaded through `LoadedView`, which is also given those the store already has.
 * The choice for an attribute is stored under its position in `attrList`, so the second attribute
 * reads `values.get(1)`. The order must therefore stay the same while choices are held. The names
 * serve as keys and have to differ from one another.
 */
const TeacherPanel = ({ store }: Props) => (
  <LoadedView known={store.options} load={store.loadOptions}>
    {({ otoTeacherLevel, attrList }) => (
      <>
        <ChoiceChips
          title="老师类型"
          choices={otoTeacherLevel.map(({ level_id, level_name }) => ({
            id: level_id,
            name: level_name,
          }))}
          value={store.levelId}
          onChoose={store.setLevel}
        />
        {attrList.map(({ attr_name, child }, index) => (
          <ChoiceChips
            key={attr_name}
            title={attr_name}
            choices={child.map(({ attr_val_id, attr_val_name }) => ({
              id: attr_val_id,
              name: attr_val_name,
            }))}
            value={store.values.get(index)}
            onChoose={(id) => store.setValue(index, id)}
          />
        ))}
      </>
    )}
  </LoadedView>
);

/**
 * Seven cells of 14.28% make 99.96%, just under the full width, so the seventh doesn't wrap.
 * `caption` has a fixed height, so a day without the word for today takes as much room as the one
 * with it.
 */
const styles = ScaledStyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 12, borderRadius: 8 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  days: { flexDirection: "row", flexWrap: "wrap", marginTop: 12 },
  cell: { width: "14.28%", alignItems: "center" },
  weekday: { marginBottom: 8, textAlign: "center", fontSize: 13, color: globalColors.contentColor },
  circle: { ...globalStyles.center, width: 34, height: 34, borderRadius: 17 },
  today: { backgroundColor: globalColors.mainColorLight1 },
  chosen: { backgroundColor: globalColors.mainColor },
  day: { fontSize: 15, color: globalColors.titleColor },
  past: { color: "#ccc" },
  todayText: { color: globalColors.mainColor },
  chosenText: { color: "#fff" },
  caption: { height: 16, fontSize: 11, lineHeight: 16, color: globalColors.mainColor },
});
