import { useEffect, useState } from "react";
import { Animated, View } from "react-native";
import type { Id } from "../../../core/beans";
import { formatDateSecond } from "../../../core/dates/ranges";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { AnnouncementBean } from "../../../school/classes/myClassesBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useAnimated } from "../../../ui/kit/useAnimated";
import { useIsInFront } from "../../../ui/kit/useIsInFront";

interface Props {
  /** At least one. */
  list: readonly AnnouncementBean[];
  classId: Id;
}

const HEIGHT = 44;
const STEP = 2000;
/** The first announcement stays longer when it comes again. */
const REST = 1100;

/** The announcements to a class, which roll past one by one. */
export function MyClassesAnnouncementItem({ list, classId }: Props) {
  const [turn, setTurn] = useState(0);
  const place = turn % list.length;
  const isRolling = useIsInFront() && list.length > 1;
  useEffect(() => {
    if (!isRolling) return undefined;
    const wait = turn > 0 && place === 0 ? REST + STEP : STEP;
    const timer = setTimeout(() => setTurn(turn + 1), wait);
    return () => clearTimeout(timer);
  }, [turn, isRolling]);

  const last = turn > 0 ? list.at(place - 1) : undefined;
  return (
    <Touchable style={styles.window} onPress={() => routeTo("myClassAnnoucement", { id: classId })}>
      <Rolled key={turn} from={last} to={list[place]} />
    </Touchable>
  );
}

function Rolled({ from, to }: { from?: AnnouncementBean; to?: AnnouncementBean }) {
  const top = useAnimated(0, { from: from ? adapterSize(HEIGHT) : 0, duration: 400 });
  return (
    <Animated.View style={{ transform: [{ translateY: top }] }}>
      {from ? (
        <View style={styles.above} aria-hidden>
          <Row data={from} />
        </View>
      ) : null}
      {to ? <Row data={to} /> : null}
    </Animated.View>
  );
}

const Row = ({ data: { title, created_at } }: { data: AnnouncementBean }) => (
  <View style={styles.row}>
    <Image picture="module_myclasses_notice_ic" style={styles.icon} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Text style={styles.day}>{formatDateSecond(created_at, "yyyy/MM/dd")}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  window: {
    height: HEIGHT,
    marginTop: 12,
    marginHorizontal: 12,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  above: { position: "absolute", bottom: "100%", left: 0, right: 0 },
  row: { ...globalStyles.rowItemCenter, gap: 8, height: HEIGHT, paddingHorizontal: 12 },
  icon: { width: 18, height: 18 },
  title: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  day: { fontSize: 12, color: globalColors.quietColor },
});
