/*
 * Draws a pill with two halves that stand for tabs 0 and 1. It keeps no state: `tabIndex` decides
 * which half looks open, and a press merely reports an index, so the look changes once the owner
 * passes a new `tabIndex`.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

interface Props {
  /** 0 the mall, 1 the learner's page. */
  tabIndex: number;
  /**
   * Also called when the half that is already open is pressed, so it has to bear the same index
   * twice.
   */
  onTabCheck: (index: number) => void;
}

/** Leads from the mall to the learner's own page, which needs a sign-in, and back. */
export const GroupBottomSwitch = ({ tabIndex, onTabCheck }: Props) => (
  <View style={styles.bar}>
    <View style={styles.pill} role="tablist">
      {["拼团商城", "我的拼团"].map((title, index) => {
        const isOpen = index === tabIndex;
        return (
          <Touchable
            key={title}
            role="tab"
            aria-selected={isOpen}
            style={[styles.half, isOpen && styles.open]}
            onPress={() => {
              // For index 0 the condition ends early and `requireSignIn` isn't called. For index 1
              // a falsy answer from it leaves the tab unchanged.
              if (index === 0 || requireSignIn()) onTabCheck(index);
            }}
          >
            <Text style={[styles.title, isOpen && styles.openTitle]}>{title}</Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  bar: { alignItems: "center", padding: 8, backgroundColor: "#fff", boxShadow: "0 -1px 0 #f2f2f2" },
  pill: {
    flexDirection: "row",
    width: "100%",
    maxWidth: 345,
    height: 40,
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: globalColors.mainColorLight1,
  },
  half: { ...globalStyles.center, flex: 1 },
  open: { backgroundColor: globalColors.mainColor },
  title: { fontSize: 15, color: globalColors.mainColor },
  openTitle: { fontWeight: "bold", color: "#fff" },
});
