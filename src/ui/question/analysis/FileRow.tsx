import { Image } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { getFileImage } from "../../../school/study/getFileImage";
import { jumpToFileWebPage } from "../../../school/study/jumpToFileWebPage";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";

/** A file that can be opened. */
export const FileRow = ({ name, url }: { name: string; url: string }) => (
  <Touchable style={styles.row} onPress={() => jumpToFileWebPage(url, name)}>
    <Image source={getFileImage(url, name)} style={styles.icon} alt="" />
    <Text style={styles.name} numberOfLines={1}>
      {name || url}
    </Text>
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, minHeight: 34, gap: 8 },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1, fontSize: 14, color: globalColors.protocolColor },
});
