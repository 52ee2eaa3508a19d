import { useState } from "react";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { NavBean } from "../../../school/main/mainBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { openEntrance } from "./homeLinks";

/** The entrances, five in a row, on a sheet whose round edge lies over the foot of the banner. */
export const NavEntranceView = ({ data }: { data: readonly NavBean[] }) => (
  <View style={styles.sheet}>
    <View style={[styles.entrances, column]}>
      {data.map((entrance, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a school may name two alike
          key={index}
          style={styles.entrance}
          onPress={() => openEntrance(entrance)}
        >
          <Icon url={entrance.nav_img} />
          <Text style={styles.name} numberOfLines={1}>
            {entrance.name}
          </Text>
        </Touchable>
      ))}
      {data.length === 0 ? <View style={styles.usual} /> : null}
    </View>
  </View>
);

/** Grey until its picture has come, as in the outline. Then white, since the picture may be transparent. */
function Icon({ url }: { url: string }) {
  const [isThere, setThere] = useState(false);
  return (
    <Image
      url={url}
      style={[styles.icon, !isThere && styles.place]}
      onLoad={() => setThere(true)}
    />
  );
}

const styles = ScaledStyleSheet.create({
  sheet: {
    marginTop: -24,
    paddingTop: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: "#fff",
  },
  entrances: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 12 },
  entrance: { width: "20%", marginBottom: 16, alignItems: "center" },
  /** The height of two rows, which most schools have. */
  usual: { height: 172 },
  icon: { width: 44, height: 44 },
  place: { borderRadius: 14, backgroundColor: "#f2f2f2" },
  name: { marginTop: 6, fontSize: 14, color: globalColors.titleColor },
});
