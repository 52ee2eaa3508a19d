/*
 * Lets the learner narrow down teachers by time, grade, classification and subject, and lists
 * those found. One PeriodTeacherListStore is created per mounted screen and handed to both panels:
 * they write the date, times and choice into it, and its fetch reads them when TeacherSearch asks
 * for a page. The name searched for comes from the shared periodAppointmentStore instead, because
 * it is entered on another screen.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalColors } from "../../../core/style/colors";
import { globalStore } from "../../../school/globalStore";
import { ChoiceChips } from "../../../ui/booking/ChoiceChips";
import { TeacherSearch } from "../../../ui/booking/TeacherSearch";
import { TimeWindow } from "../../../ui/booking/TimeWindow";
import { schoolToday } from "../../../ui/calendar/calendarDates";
import { StudyCalenderView } from "../../../ui/calendar/StudyCalenderView";
import { SearchablePage } from "../../../ui/search/SearchablePage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { PeriodTeacherItem } from "./PeriodTeacherItem";
import { PeriodTeacherListStore } from "./PeriodTeacherListStore";

interface Props {
  store: PeriodTeacherListStore;
}

/** Finds a teacher with whom lesson hours can be spent. */
export default observer(function PeriodAppointmentScreen() {
  // The initializer keeps one store for as long as the screen is mounted. A store built on each
  // render would lose the choices and request the options again.
  const [store] = useState(() => new PeriodTeacherListStore());
  return (
    <SearchablePage url="periodAppointmentSearch" placeholder="搜索约课讲师">
      <TeacherSearch
        panels={[
          {
            title: "上课时间",
            content: <TimePanel store={store} />,
            onReset: store.resetTime,
            onConfirm: store.confirm,
          },
          {
            title: "筛选",
            isPlain: true,
            content: <ChoicePanel store={store} />,
            onReset: store.resetChoice,
            onConfirm: store.confirm,
          },
        ]}
        active={store.active}
        onActive={store.setActive}
        tabColor={globalColors.contentColor}
        search={globalStore.periodAppointmentStore}
        onFetch={store.fetch}
        renderItem={(teacher) => <PeriodTeacherItem teacher={teacher} />}
        emptyText="暂无课时约课讲师~"
      />
    </SearchablePage>
  );
});

/**
 * An empty date is only displayed as today, not stored, so with no times chosen either, fetch
 * still sends empty start and end times. Scrolling the calendar sets the date just as pressing a
 * day does.
 */
const TimePanel = observer(function TimePanel({ store }: Props) {
  return (
    <>
      <StudyCalenderView
        disablePan
        currentDay={store.date || schoolToday()}
        onDayPress={store.setDate}
        onScrollDateChange={({ dateString }) => store.setDate(dateString)}
      />
      <TimeWindow title="时间段" times={store.times} onChange={store.setTimes} />
    </>
  );
});

/**
 * Options already in the store are passed as known, and loadOptions returns those same ones
 * instead of requesting them again. If the request made by the store's constructor failed,
 * loadOptions can try once more from here.
 */
const ChoicePanel = ({ store }: Props) => (
  <LoadedView known={store.options} load={store.loadOptions}>
    {({ grades, courseClassify, subjects }) => {
      const { configStore } = globalStore;
      // Each group of chips passes only its own key, and choose merges it into the rest: with
      // grade_id 3 already set, choosing subjects_id 8 keeps the grade.
      const { choice, choose } = store;
      return (
        <>
          {configStore.getSwitch("grade") ? (
            <ChoiceChips
              title="年级"
              choices={grades}
              value={choice.grade_id}
              onChoose={(grade_id) => choose({ grade_id })}
            />
          ) : null}
          {configStore.getSwitch("classify") ? (
            <ChoiceChips
              title="分类"
              choices={courseClassify.map(({ id, classify_name }) => ({ id, name: classify_name }))}
              value={choice.course_classify_id}
              onChoose={(course_classify_id) => choose({ course_classify_id })}
            />
          ) : null}
          <ChoiceChips
            title="科目"
            choices={subjects.map(({ id, sub_name }) => ({ id, name: sub_name }))}
            value={choice.subjects_id}
            onChoose={(subjects_id) => choose({ subjects_id })}
          />
        </>
      );
    }}
  </LoadedView>
);
