/*
 * Shows one school as a card with its logo, name and address, and marks what the learner typed in
 * both texts. A press first runs the caller's onPress and then hands the whole record to
 * toSelectPortal, which asks that school for its start-up data and moves the app if it gets an
 * answer.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { SchoolSiteBean } from "../../school/sites/HttpUpdateUrl";
import { Image } from "../../ui/kit/Image";
import { Touchable } from "../../ui/kit/Touchable";
import { KeywordHighlightText } from "../../ui/search/KeywordHighlightText";
import { toSelectPortal } from "./toSelectPortal";

interface Props {
  data: SchoolSiteBean;
  /** What the learner typed. */
  keyWord?: string;
  /**
   * Runs before the move starts, so it is called even when the school then turns out to be
   * unreachable.
   */
  onPress?: () => void;
}

/** A school site. A press moves the app there. */
export function SearchPortalItem({ data, keyWord = "", onPress }: Props) {
  const select = () => {
    onPress?.();
    return toSelectPortal(data);
  };
  // An empty logo is passed as undefined, so that Image is not given an empty address.
  return (
    <Touchable style={styles.card} onPress={select}>
      <Image url={data.logo || undefined} style={styles.logo} />
      <View style={globalStyles.flex}>
        <KeywordHighlightText
          value={data.site_name}
          delimiter={keyWord}
          delimiterStyle={styles.typed}
          style={styles.name}
        />
        <KeywordHighlightText
          value={data.show_pc}
          delimiter={keyWord}
          delimiterStyle={styles.typed}
          style={styles.address}
        />
      </View>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.rowItemCenter,
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  logo: {
    width: 44,
    height: 44,
    marginRight: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  name: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  address: { marginTop: 4, fontSize: 14, color: globalColors.quietColor },
  typed: { color: globalColors.mainColor },
});
