/*
 * Shows the membership levels as tabs, with the details of the chosen one below. A change of tab
 * goes to the store, which sets the current level, and the observer draws the privileges, prices,
 * courses and introduction again from there. Sections without data are left out.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { readId } from "../../core/beans";
import { globalColors } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { VipLevelItemBean } from "../../school/vip/vipVocabulary";
import { editorHtml } from "../../ui/html/editorHtml";
import RichText from "../../ui/html/RichText";
import { Image } from "../../ui/kit/Image";
import { SplitLine } from "../../ui/kit/SplitLine";
import { Tabs } from "../../ui/kit/Tabs";
import { Text } from "../../ui/kit/Text";
import { TitleContainer } from "../../ui/page/TitleContainer";
import { privilegesOf } from "./privileges";
import { VipCourses } from "./VipCourses";
import { VipPeriods } from "./VipPeriods";
import { VipRules } from "./VipRules";
import type { VipStore } from "./VipStore";

interface Props {
  store: VipStore;
}

/** The levels, and what the chosen one brings and costs. */
export const VipBottom = observer(function VipBottom({ store }: Props) {
  const { vipLevels, curLevel, vipCoursesInfo } = store;
  // Without an id no level has been chosen yet, and the tabs would have no page to stand on.
  if (!curLevel.id) return null;
  // Tab keys are strings, so the id is turned into one for Tabs and read back with readId on a
  // change. VipPeriods has the level's id as its key: another level mounts it afresh, and no state
  // inside it carries over. The introduction needs vipCoursesInfo to be there but not to hold
  // courses, so a level with an empty list still shows it.
  return (
    <View style={column}>
      <View style={styles.sheet}>
        <Tabs
          tabs={vipLevels.map(({ id, name }) => ({ key: String(id), title: name }))}
          page={String(curLevel.id)}
          maxPages={3}
          onChange={({ key }) => store.changeCurLevel(readId(key))}
        />
        <Privileges level={curLevel} />
        {curLevel.price_data.length > 0 ? <VipPeriods key={curLevel.id} store={store} /> : null}
        <VipRules />
      </View>
      {vipCoursesInfo?.list.length ? (
        <VipCourses level={curLevel} courses={vipCoursesInfo} />
      ) : null}
      {/* Waits for the courses above it, which would otherwise push it down. */}
      {vipCoursesInfo && curLevel.content ? (
        <TitleContainer title="会员介绍" contentStyle={styles.introduction}>
          <RichText nodes={editorHtml(curLevel.content)} />
        </TitleContainer>
      ) : null}
    </View>
  );
});

/**
 * Takes the privileges from privilegesOf and returns null for none, which also drops the line
 * below them. Icon and badge are optional one by one, but the text has its place in any case.
 */
function Privileges({ level }: { level: VipLevelItemBean }) {
  const privileges = privilegesOf(level);
  if (privileges.length === 0) return null;
  return (
    <>
      <View style={styles.privileges}>
        {privileges.map(({ key, icon, text, badge }) => (
          <View key={key} style={styles.privilege}>
            <View>
              {icon ? <Image picture={icon} style={styles.icon} /> : null}
              {badge ? (
                <View style={styles.corner}>
                  <Text style={styles.badge}>{badge}</Text>
                </View>
              ) : null}
            </View>
            <Text style={styles.privilegeText}>{text}</Text>
          </View>
        ))}
      </View>
      <SplitLine style={styles.line} />
    </>
  );
}

/**
 * The sheet moves up by 16, the same as its corner radius, so that the rounded corners lie over
 * what stands above. A privilege takes a third of the width: four of them fill one row and start a
 * second, 18 below. The badge's box starts at 30 on an icon of 48 and is 60 wide, so it reaches 42
 * past the icon; being absolute, it doesn't push the text.
 */
const styles = ScaledStyleSheet.create({
  sheet: {
    marginTop: -16,
    paddingTop: 6,
    paddingBottom: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: "hidden",
    backgroundColor: "#fff",
  },
  privileges: {
    flexDirection: "row",
    flexWrap: "wrap",
    rowGap: 18,
    paddingTop: 14,
    paddingBottom: 20,
    paddingHorizontal: 12,
  },
  privilege: { width: `${100 / 3}%`, alignItems: "center", paddingHorizontal: 3 },
  icon: { width: 48, height: 48 },
  // Wide enough for any discount, so that it stays on one line.
  corner: { position: "absolute", top: -5, left: 30, width: 60, alignItems: "flex-start" },
  badge: {
    paddingHorizontal: 5,
    borderRadius: 8,
    borderBottomLeftRadius: 0,
    fontSize: 10,
    lineHeight: 16,
    color: "#fff",
    backgroundColor: "#C2410C",
  },
  privilegeText: {
    marginTop: 8,
    textAlign: "center",
    fontSize: 12,
    lineHeight: 18,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  line: { marginHorizontal: 15 },
  introduction: { marginTop: 10 },
});
