import { Image } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { OutlineSection } from "./StudyDetailStore";

interface Props {
  section: OutlineSection;
  onPress: () => void;
}

/** A chapter, which opens and closes. */
export const StudyChapterHeaderView = ({ section: { title, isExpand }, onPress }: Props) => (
  <Touchable style={styles.card} onPress={onPress} aria-expanded={isExpand}>
    <Text style={styles.title}>{title}</Text>
    <Image
      source={image(isExpand ? "module_common_ic_filter_up" : "module_common_ic_filter_down")}
      style={styles.arrow}
      alt=""
    />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.rowItemBetweenCenter,
    marginHorizontal: 12,
    marginTop: 10,
    padding: 14,
    borderWidth: 1,
    borderColor: globalColors.splitLine,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  title: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: "bold", color: "#333" },
  arrow: { width: 12, height: 12, marginLeft: 12 },
});
