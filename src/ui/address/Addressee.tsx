/*
 * Draws a name and a mobile number on one line, with the place below them. The name is held to one
 * line and may shrink, so a long one is cut short and the number keeps its room.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { TagText } from "../kit/TagText";
import { Text } from "../kit/Text";

interface Props {
  name: string;
  mobile: string;
  place: string;
  /**
   * Puts the tag 默认 in front of the place. Otherwise the list of tags holds `false` instead of an
   * element.
   */
  isDefault?: boolean;
}

/** Who gets a parcel, and where. */
export const Addressee = ({ name, mobile, place, isDefault = false }: Props) => (
  <>
    <View style={styles.person}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.mobile}>{mobile}</Text>
    </View>
    <TagText
      tags={[isDefault && <Text style={styles.tag}>默认</Text>]}
      lineHeight={adapterSize(20)}
      style={styles.text}
    >
      {place}
    </TagText>
  </>
);

/**
 * The line height of `text` belongs with the 20 that is handed to `TagText`, so change both
 * together. That one is a prop and not a style, which is why it goes through `adapterSize` by
 * itself.
 */
const styles = ScaledStyleSheet.create({
  person: { ...globalStyles.rowItemCenter, gap: 10, marginBottom: 4 },
  name: {
    flexShrink: 1,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  mobile: { fontSize: 14, color: globalColors.contentColor },
  tag: {
    marginRight: 6,
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 18,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
  },
  text: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
});
