/*
 * Draws the upper part of the practice home from the store: a grid of modes, two figures and the
 * tabs for the two trees. Tapping a mode hands the chosen attribute values to the menu's own
 * enter, which decides what happens next. Tapping a tab sets isPoint in the store, which then
 * loads the other tree, while the figures follow topData whenever new ones arrive.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import type { PractiseMenu } from "./menus";
import type { PractiseStore } from "./PractiseStore";

/** The modes of practice, today's figures and the choice between the two trees. */
export const PractiseTop = observer(function PractiseTop({ store }: { store: PractiseStore }) {
  // The page isn't drawn without attr_val_id, so the default mainly gives the menus a plain
  // string.
  const { menus, tabs, isPoint, topData, attr_val_id = "" } = store;
  // One errand serves all modes, and a second quick tap doesn't open a second practice while the
  // first is still being prepared.
  const enter = useErrand(async (here, menu: PractiseMenu) => menu.enter(here, attr_val_id));
  // An empty right_rate reads as 0 %, whereas answer_num is shown as it comes. Without any tree
  // the whole tab list is left out; with just one, its tab is already selected because the store
  // has set isPoint to match.
  return (
    <>
      <View style={styles.menus}>
        {menus.map((menu) => (
          <Touchable key={menu.title} style={styles.menu} onPress={() => enter(menu)}>
            <Image picture={menu.icon} style={styles.icon} />
            <Text style={styles.label} numberOfLines={1}>
              {itn(menu.title)}
            </Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.figures}>
        <Figure
          icon="module_practise_ic_today_work"
          number={topData.answer_num}
          unit={itn("question")}
          label="今日做题"
        />
        <Figure
          icon="module_practise_ic_right"
          number={topData.right_rate || 0}
          unit="%"
          label={itn("correct")}
        />
      </View>
      {tabs.length > 0 ? (
        <View style={styles.tabs} role="tablist">
          {tabs.map((tab) => (
            <Tab
              key={tab.title}
              title={itn(tab.title)}
              isSelect={tab.isPoint === isPoint}
              onPress={() => store.setPoint(tab.isPoint)}
            />
          ))}
        </View>
      ) : null}
    </>
  );
});

/**
 * The number may be a text, as the figures are shown and not calculated with.
 */
interface FigureProps {
  icon: PictureKey;
  number: number | string;
  unit: string;
  label: string;
}

/**
 * The unit is nested in the number's Text so that both share one line, the unit in smaller and
 * lighter type.
 */
const Figure = ({ icon, number, unit, label }: FigureProps) => (
  <View style={styles.figure}>
    <View>
      <Text style={styles.number}>
        {number}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
      <Text style={styles.meaning}>{label}</Text>
    </View>
    <Image picture={icon} style={styles.picture} />
  </View>
);

interface TabProps {
  title: string;
  isSelect: boolean;
  onPress: () => void;
}

/**
 * The selected tab gives no sign of being pressed: an opacity of 1 keeps it from fading, and the
 * guard below ignores the tap.
 */
const Tab = ({ title, isSelect, onPress }: TabProps) => (
  <Touchable
    style={styles.tab}
    role="tab"
    aria-selected={isSelect}
    activeOpacity={isSelect ? 1 : undefined}
    onPress={() => {
      // Calling setPoint with the value it already has would still load everything again and could
      // bring up the waiting notice.
      if (!isSelect) onPress();
    }}
  >
    <Text style={[styles.title, isSelect && styles.selected]}>{title}</Text>
    {isSelect ? <Image picture="module_practise_line_other_icon" style={styles.line} /> : null}
  </Touchable>
);

/**
 * Five modes of 20% fill a row exactly and a sixth would wrap. That is why menus has a rowGap but
 * no gap between columns, which would push the fifth down. The line under a selected tab is
 * positioned absolutely, so it doesn't move the title.
 */
const styles = ScaledStyleSheet.create({
  menus: {
    flexDirection: "row",
    flexWrap: "wrap",
    rowGap: 14,
    paddingVertical: 16,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  menu: { width: "20%", alignItems: "center" },
  icon: { width: 56, height: 56 },
  label: { marginTop: 6, fontSize: 13, color: globalColors.titleColor },
  figures: { flexDirection: "row", gap: 12 },
  figure: {
    ...globalStyles.rowItemBetweenCenter,
    flex: 1,
    padding: 14,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  number: { fontSize: 24, fontWeight: "bold", color: globalColors.titleColor },
  unit: { fontSize: 12, fontWeight: "normal" },
  meaning: { marginTop: 2, fontSize: 12, color: globalColors.quietColor },
  picture: { width: 40, height: 40 },
  tabs: { flexDirection: "row", gap: 24, height: 44, paddingHorizontal: 4 },
  tab: { justifyContent: "center", height: "100%" },
  title: { fontSize: 16, color: globalColors.quietColor },
  selected: { fontSize: 17.5, fontWeight: "bold", color: globalColors.titleColor },
  line: { position: "absolute", bottom: 2, alignSelf: "center", width: 20, height: 6 },
});
