/*
 * Shows questions in tabs, each with a list of its own that loads its pages through one shared
 * ConsultStore. The route's parameters decide whether the store serves a teacher's questions or
 * the learner's own. A teacher's page also has the AskBar, whose numbers come from the replies
 * that the lists have stored, for the tab that is chosen. The screen and the bar are observers, so
 * they redraw when the tabs, the chosen tab or the numbers change.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Tabs } from "../../../ui/kit/Tabs";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";
import { ConsultationItemView } from "./ConsultationItemView";
import { ConsultStore } from "./ConsultStore";
import { CONSULTING_CENTER_REFRESH } from "./consultEvents";

/** The questions to a teacher, or with `myConsult` all of the learner's own. */
export default observer(function ConsultingCenterScreen(props: ScreenProps<"consultingCenter">) {
  // `myConsult` may be a number or, out of an address, text; Number makes 1 and "1" the same. When
  // it is missing the result is NaN, which isn't 1, so the teacher's questions are shown.
  const { id = 0, myConsult } = globalRouter.getParams(props);
  // The function form creates one store for the life of the screen. Without it each render would
  // construct another, and for the learner's own questions the constructor sends two requests.
  // Parameters that change later don't reach the store.
  const [store] = useState(() => new ConsultStore(id, Number(myConsult) === 1));
  useNextScreens("consultationDetail", "consultation");
  // A teacher's tabs are there at the first render. The learner's own appear only with the totals,
  // and until then no list is mounted that could call load.
  const { tabs, isMyConsult } = store;
  // The lists are keyed by `isMy` and not by the title, because the learner's titles contain
  // numbers that change with the totals, and a changed key would mount a list anew and lose its
  // pages. Under a teacher the askers are shown only in the tab "0"; among the learner's own
  // questions they are shown in each tab.
  return (
    <TitledPage>
      {tabs.length > 0 ? (
        <View style={globalStyles.flex}>
          <Tabs tabs={tabs} onChange={({ isMy }) => store.setCurrentTab(isMy)}>
            {tabs.map(({ isMy }) => (
              <RefreshListView
                key={isMy}
                isColumn
                refreshKeys={CONSULTING_CENTER_REFRESH}
                ListHeaderComponent={isMyConsult ? null : <View style={styles.room} />}
                onFetch={(page) => store.load(page, isMy)}
                renderItem={({ item }) => (
                  <ConsultationItemView
                    data={item}
                    isAll={isMyConsult || isMy === "0"}
                    isMyConsult={isMyConsult}
                  />
                )}
              />
            ))}
          </Tabs>
          {isMyConsult ? null : <AskBar store={store} />}
        </View>
      ) : (
        <LoadingStateView />
      )}
    </TitledPage>
  );
});

/** How quickly the teacher answers, and the button to ask something. */
const AskBar = observer(function AskBar({ store: { id, extra } }: { store: ConsultStore }) {
  // `id` and `extra` are read from the store in the parameter list, which still runs within the
  // observed render, so the bar follows the chosen tab and its numbers. Until a tab's first reply
  // is in, the numbers are those of a blank ExtraBean.
  return (
    <View style={styles.bar}>
      <View style={[column, styles.line]}>
        <Text style={styles.count}>已回复({extra.recover_num})</Text>
        <Text style={styles.count}>待回复({extra.not_recover_num})</Text>
        <View style={globalStyles.flex} />
        <Touchable style={styles.ask} onPress={() => routeTo("consultation", { id })}>
          <Image picture="module_teacher_ic_consultation" style={styles.icon} />
          <Text style={styles.askText}>我要咨询</Text>
        </Touchable>
      </View>
    </View>
  );
});

/**
 * `bar` is positioned absolutely and takes no room in the layout, so it would cover the top of the
 * lists. `room` is the lists' header and keeps 60 free for the bar's height of 55; if the bar
 * grows, `room` has to grow with it.
 */
const styles = ScaledStyleSheet.create({
  room: { height: 60 },
  bar: {
    position: "absolute",
    top: 44,
    left: 0,
    right: 0,
    height: 55,
    borderTopWidth: 1,
    borderColor: globalColors.splitLine,
    backgroundColor: "#fff",
  },
  line: { ...globalStyles.rowItemCenter, flex: 1, gap: 16, paddingHorizontal: 15 },
  count: { fontSize: 13, color: globalColors.contentColor },
  ask: { ...globalStyles.rowItemCenter, height: "100%" },
  icon: { width: 18, height: 18, marginRight: 5 },
  askText: { fontSize: 14, color: globalColors.mainTextColor },
});
