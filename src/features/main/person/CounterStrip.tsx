/*
 * Shows a card with one cell for each entry in `personStore.entrance`, holding its number and its
 * name. The numbers come from the same store by the entry's `index`, and the strip is an observer,
 * so it redraws as observable values it reads change. A press goes to `open`, which asks for a
 * sign-in first and then picks one of two ways to the page.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { isPage } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { MainRouterHelper } from "../../../school/navigation/MainRouterHelper";
import type { Counter } from "../../../school/person/userItems";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/** Screens that the school may have put into its tab bar. */
const MAYBE_TABS: Counter["route"][] = ["studyCalendar", "appointmentRecordList", "practise"];

/**
 * Without a sign-in the press ends here. For a route in MAYBE_TABS, `isPage` decides: if it
 * accepts "practise", `MainRouterHelper` takes over with route and parameters; if not, the store
 * handles the click as it does for all other counters.
 */
function open(counter: Counter): unknown {
  if (!requireSignIn()) return undefined;
  const { route, params } = counter;
  if (MAYBE_TABS.includes(route) && isPage(route)) return MainRouterHelper.route(route, params);
  return globalStore.personStore.itemClick(counter);
}

/** The learner's figures. */
export const CounterStrip = observer(function CounterStrip() {
  const { personStore } = globalStore;
  const { entrance } = personStore;
  return (
    <View style={[column, styles.place]}>
      <View style={styles.card}>
        {entrance.map((counter) => {
          // `??` replaces only a missing number, so a real 0 is shown as 0 and not as "--". The
          // length is measured on the text, signs and decimal point included: "12345" keeps the
          // large type, "123456" gets the small one. The route is the cell's key, so it may occur
          // only once in `entrance`. Dividers are drawn for up to four cells; five go without.
          const count = personStore.getEntryCount(counter.index) ?? "--";
          return (
            <Touchable key={counter.route} style={styles.cell} onPress={() => open(counter)}>
              <Text
                style={[styles.count, String(count).length > 5 && styles.long]}
                numberOfLines={1}
              >
                {count}
              </Text>
              <Text style={styles.name} numberOfLines={1}>
                {counter.name}
              </Text>
              {entrance.length < 5 ? <View style={styles.divider} /> : null}
            </Touchable>
          );
        })}
      </View>
    </View>
  );
});

/**
 * `overflow: "hidden"` on the card does two jobs: it rounds the corners of what lies inside and
 * hides the last divider.
 */
const styles = ScaledStyleSheet.create({
  place: { marginVertical: 12, paddingHorizontal: 15 },
  card: { flexDirection: "row", borderRadius: 8, overflow: "hidden", backgroundColor: "#fff" },
  cell: { ...globalStyles.center, flex: 1, height: 77 },
  count: { fontSize: 18, fontWeight: "bold", color: globalColors.titleColor },
  // Five of them share the width of a phone.
  long: { fontSize: 14, lineHeight: 21 },
  name: { marginTop: 6, fontSize: 13, color: globalColors.contentColor },
  // The last divider lies outside of the card, which cuts it off.
  divider: {
    position: "absolute",
    right: -1,
    width: 1,
    height: 24,
    backgroundColor: globalColors.splitLine,
  },
});
