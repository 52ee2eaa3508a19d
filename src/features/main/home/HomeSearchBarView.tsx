/*
 * Draws one of two layouts, chosen by how many campuses of type "school" the store lists. With two
 * or more, the campus name, the countdown and a search icon stand side by side; with one or none,
 * a wide search field takes their place and holds the countdown inside it. Sign-in and messages
 * follow in both, and pass through a login check before they open. As an observer it draws again
 * when the campus list or the number of unread messages changes.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Badge } from "../../../ui/kit/Badge";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { CurrentCampus } from "./CurrentCampus";
import { HomeCountDown } from "./HomeCountDown";
import type { HomePositionStore } from "./HomePositionStore";
import { type HeadIcon, headColor, headIcon } from "./headLook";
import type { IndexHomeStore } from "./IndexHomeStore";

interface Props {
  countDownData: IndexHomeStore["countDownData"];
  position: HomePositionStore;
  isLight: boolean;
}

/** The top line of the home page: search, daily sign-in and messages, and the campus where there are several. */
export const HomeSearchBarView = observer(function HomeSearchBarView({
  countDownData,
  position,
  isLight,
}: Props) {
  const { campusStore } = globalStore;
  // React calls the method without its store, so comeBack has to be bound. It runs once after the
  // bar is mounted, and whatever it returned would be taken for a cleanup.
  useEffect(campusStore.comeBack, [campusStore]);

  // Filtered before it is counted: a list of two entries of which one has another type still gives
  // the wide search field.
  const campuses = campusStore.campusList.filter(({ type }) => type === "school");
  // The frame stays when no countdown is running, because its flex takes up the free width and so
  // holds what follows at the right end.
  const countDown = (
    <View style={styles.middle}>
      {countDownData.is_down === 1 ? (
        <HomeCountDown data={countDownData} isLight={isLight} />
      ) : null}
    </View>
  );
  return (
    <View style={styles.bar}>
      {campuses.length > 1 ? (
        <>
          <CurrentCampus {...{ campuses, position, isLight }} />
          {countDown}
          <Icon
            name="search"
            label="搜索课程"
            isLight={isLight}
            onPress={() => routeTo("courseSearch", { type: 1 })}
          />
        </>
      ) : (
        <Touchable
          style={[styles.field, isLight && styles.greyField]}
          onPress={() => routeTo("courseSearch")}
        >
          <Image picture={headIcon("search", isLight)} style={styles.fieldIcon} />
          <Text style={[styles.hint, { color: headColor(isLight) }]}>搜索课程</Text>
          {countDown}
        </Touchable>
      )}
      <Icon name="task" label="签到" isLight={isLight} onPress={() => openOwn("sign")} />
      <Icon name="mail" label="消息" isLight={isLight} onPress={() => openOwn("messageList")}>
        <Badge
          // From 100 on the badge shows "99+".
          text={Math.min(globalStore.learner.unReadMsgCount, 100)}
          size={16}
          textStyle={styles.unread}
          style={styles.badge}
        />
      </Icon>
    </View>
  );
});

/**
 * Without a login the route isn't kept here, so the learner has to press again after signing in.
 */
function openOwn(route: "sign" | "messageList"): void {
  if (globalStore.accountStore.checkLogin()) routeTo(route);
}

interface IconProps {
  name: HeadIcon;
  label: string;
  isLight: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * Only onPress is left in the rest that goes to Touchable. A prop added to IconProps goes there
 * too, unless it is picked out here.
 */
const Icon = ({ name, label, isLight, children, ...button }: IconProps) => (
  <Touchable style={styles.button} {...button}>
    <Image picture={headIcon(name, isLight)} style={styles.icon} alt={label} />
    {children}
  </Touchable>
);

/**
 * The field's radius is half its height of 35, which makes its ends round. A button is 22 + 2 × 7
 * = 36 wide, and the badge at 19 covers the right part of the icon without widening the button,
 * since it is placed absolutely.
 */
const styles = ScaledStyleSheet.create({
  bar: { ...globalStyles.rowItemCenter, height: 44, paddingLeft: 18, paddingRight: 11 },
  middle: { ...globalStyles.rowCenter, flex: 1, marginLeft: 8, marginRight: 4 },
  field: {
    ...globalStyles.rowItemCenter,
    flex: 1,
    height: 35,
    marginRight: 7,
    paddingHorizontal: 12,
    borderRadius: 17.5,
    backgroundColor: "rgba(255,255,255,0.25)",
  },
  greyField: { backgroundColor: "#f2f2f2" },
  fieldIcon: { width: 18, height: 18 },
  hint: { marginLeft: 6, fontSize: 14 },
  button: { padding: 7 },
  icon: { width: 22, height: 22 },
  badge: { position: "absolute", top: 0, left: 19 },
  unread: { fontSize: 9 },
});
