/*
 * Shows a joint enrolment: its period and rules, the current course, the required courses and the
 * optional ones, with the price bar below. The screen makes one UnionStore and lets LoadedView
 * fetch through load and hand the result to take. From then on Courses reads everything from the
 * store, and ticks go back to it through toggle. The bar and the sheet share that store, so the
 * choice is the same in all three places.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { readId } from "../../../core/beans";
import { formatInBeijing, schoolHours } from "../../../core/dates/format";
import { showAlert } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadedView } from "../../../ui/states/LoadedView";
import { showChoice, UnionBar } from "./UnionBar";
import { UnionCourse } from "./UnionCourse";
import { UnionStore } from "./UnionStore";

/** A joint enrolment: which courses cost less together with the one that the learner came from. */
export default function UnionScreen(props: ScreenProps<"discountDetail">) {
  // An activity has to match discount_id, or load throws NoAnswer and there is nothing to take.
  const { course_id = 0, discount_id = 0 } = globalRouter.getParams(props);
  // The function form makes the store once per mount, so a new render keeps the learner's choice.
  // Later changes of the parameters don't reach it. The store compares ids with ===, which is why
  // both pass through readId first.
  const [store] = useState(() => new UnionStore(readId(course_id), readId(discount_id)));
  useNextScreens("payConfirm");
  // load and take are handed over without their store although they use this, so they rely on
  // being bound to it.
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={store.load} take={store.take}>
        {() => <Courses store={store} />}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * An observer of its own, because the screen around it reads no store fields while rendering and
 * wouldn't be drawn again after a tick.
 */
const Courses = observer(function Courses({ store }: { store: UnionStore }) {
  // hasChosenFirst is true when a course not yet bought is required or recommended. If the only
  // required course is already bought and none is recommended, the required section is therefore
  // hidden.
  const { activity, current, required, groups } = store;
  // Required courses are ticked unless already bought, which mirrors take: it puts each unbought
  // required course into the choice. Their ticks are fixed, while optional ones ask the store. A
  // group's heading is left out when its name is empty, as in the single group that the store
  // makes for an activity without tags.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        <View style={column}>
          <Period {...activity} />
          <TitleContainer title="当前课程" contentStyle={styles.content}>
            <Text style={styles.current} numberOfLines={1}>
              {current.title}
            </Text>
          </TitleContainer>
          {store.hasChosenFirst && required.length > 0 ? (
            <TitleContainer title="必选课程" contentStyle={styles.content}>
              {required.map((course) => (
                <UnionCourse
                  key={course.id}
                  course={course}
                  isChosen={course.has_buy !== 1}
                  isFixed
                />
              ))}
            </TitleContainer>
          ) : null}
          <TitleContainer title="可选课程" contentStyle={styles.content}>
            {groups.map(({ id, name, courses }) => (
              <View key={id}>
                {name ? <Text style={styles.group}>{name}</Text> : null}
                {courses.map((course) => (
                  <UnionCourse
                    key={course.id}
                    course={course}
                    isChosen={store.isChosen(course.id)}
                    onChange={() => store.toggle(course)}
                  />
                ))}
              </View>
            ))}
          </TitleContainer>
        </View>
        {activity.introduction ? (
          <Text style={styles.introduction}>{activity.introduction}</Text>
        ) : null}
      </ScrollView>
      <UnionBar store={store} onCart={() => showChoice(store)} />
    </>
  );
});

/**
 * Both ends of the period share this pattern, down to the minute.
 */
const minute = (time: number) => formatInBeijing(time, "yyyy/MM/dd hh:mm");

/**
 * Gets the whole activity spread into its props but uses just these three fields. The rule text is
 * shown in an alert, not on the page.
 */
const Period = ({
  start_time,
  end_time,
  rule,
}: {
  start_time: number;
  end_time: number;
  rule: string;
}) => (
  <View style={styles.period}>
    <Text style={styles.time}>{schoolHours(`${minute(start_time)} - ${minute(end_time)}`)}</Text>
    <Touchable style={styles.rules} onPress={() => showAlert(rule, itn("activeRules"))}>
      <Text style={styles.time}>{itn("activeRules")}</Text>
      <Image picture="module_course_question" style={styles.question} />
    </Touchable>
  </View>
);

/**
 * flexGrow on the page makes its content at least as tall as the scroll view; without it the
 * automatic margin of the introduction would have no room to push against.
 */
const styles = ScaledStyleSheet.create({
  page: { flexGrow: 1, gap: 10 },
  period: {
    ...globalStyles.rowItemBetweenCenter,
    height: 44,
    paddingLeft: 15,
    backgroundColor: "#fff",
  },
  time: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: globalColors.contentColor },
  rules: {
    ...globalStyles.rowItemCenter,
    flexShrink: 0,
    gap: 4,
    height: "100%",
    paddingHorizontal: 15,
  },
  question: { width: 14, height: 14 },
  content: { marginTop: 8 },
  current: { fontSize: 15, lineHeight: 28, color: globalColors.titleColor },
  group: { marginTop: 10, fontSize: 13, color: globalColors.quietColor },
  // At the foot of a page that is shorter than the window.
  introduction: {
    ...column,
    marginTop: "auto",
    paddingVertical: 8,
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 18,
    textAlign: "center",
    color: globalColors.deepRedColor,
    backgroundColor: "#FFF1EE",
  },
});
