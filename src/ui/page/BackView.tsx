import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useOwnParams } from "./HeaderView";

interface Props {
  title?: string;
  onBack?: () => void;
}

/** Floats over a page that was opened from a shared link, and leads into the app. */
export const BackView = ({ title = "返回首页", onBack = () => routeTo("home") }: Props) => (
  <Touchable style={styles.pill} onPress={onBack}>
    <Image picture="module_common_return_back" style={styles.arrow} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

/** The same, but only where a shared link has led to the page. */
export const BackFromLink = ({ title }: Pick<Props, "title">) =>
  useOwnParams().share_source ? <BackView title={title} /> : null;

interface RoomProps {
  /** By default whether a shared link has led here. */
  isNeeded?: boolean;
  /** Whether what scrolls ends above a bar with buttons. */
  hasBar?: boolean;
}

/** Room at the end of what scrolls, so that the pill doesn't cover the last lines. */
export function BackRoom({ isNeeded, hasBar = true }: RoomProps) {
  const { share_source } = useOwnParams();
  return (isNeeded ?? share_source) ? (
    <View style={hasBar ? styles.room : styles.roomToEnd} />
  ) : null;
}

const styles = ScaledStyleSheet.create({
  pill: {
    ...globalStyles.rowItemCenter,
    position: "absolute",
    left: 0,
    bottom: 120,
    zIndex: 100,
    height: 26,
    paddingHorizontal: 10,
    borderTopRightRadius: 13,
    borderBottomRightRadius: 13,
    backgroundImage: `linear-gradient(90deg, ${globalColors.gradientStartColor}, ${globalColors.gradientEndColor})`,
  },
  room: { height: 100 },
  roomToEnd: { height: 156 },
  arrow: { width: 11, height: 10 },
  title: { marginLeft: 5, fontSize: 12, color: "#fff" },
});
