import { type StyleProp, View, type ViewStyle } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { openAppLink } from "../../core/host/openLink";
import { globalColors, globalStyles, readable } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { NoOrYesEnum } from "../../school/common/constants";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { showQrCode } from "./StudyQrCodeModal";

interface Props {
  /** A link, or the address of a picture to scan, as `type` says. */
  url: string;
  title?: string;
  /** A `NoOrYesEnum` value: YES for a link. */
  type: number;
  /** Only those who own the course or class may join. */
  isBuy: boolean;
  viewStyle?: StyleProp<ViewStyle>;
}

/** Invites the learner into the chat group of a course, a class or an exam. */
export function WechatJoinView({ url, title, type, isBuy, viewStyle }: Props) {
  const join = () => {
    if (!isBuy) return showToast("请先报名~");
    return type === NoOrYesEnum.YES ? openAppLink(url) : showQrCode({ imageUrl: url });
  };
  return (
    <View style={[styles.band, viewStyle]}>
      <Image picture="module_common_ic_other_wechat" style={styles.icon} />
      <Text style={styles.title} numberOfLines={1}>
        {title ? `点击${title}` : "点击加入备考群"}
      </Text>
      <Touchable style={styles.button} onPress={join}>
        <Text style={styles.label}>立即加入</Text>
      </Touchable>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  band: {
    ...globalStyles.rowItemCenter,
    height: 44,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  icon: { width: 24, height: 24 },
  title: { flex: 1, marginHorizontal: 8, fontSize: 14, color: globalColors.titleColor },
  button: {
    ...globalStyles.center,
    width: 72,
    height: 30,
    borderRadius: 15,
    backgroundColor: readable("#3BAF34", "#237A36"),
  },
  label: { fontSize: 13, color: "#fff" },
});
