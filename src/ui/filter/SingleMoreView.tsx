/*
 * Lays the options of a list out as wrapping chips on a full-screen page and reports the index of
 * the pressed one. The page keeps no choice of its own: what it marks comes from the props with
 * which it was opened. A press hands the index to the caller and closes the page, while the close
 * button leaves without calling back.
 */
import { ScrollView, View } from "react-native";
import { closeModal, showFullScreenModal } from "../../core/dialogs/dialogs";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { SafeAreaBottomView } from "../page/wrapWithSafe";
import { type FilterOption, titleOf } from "./filterTabs";

interface Props {
  title: string;
  list: readonly FilterOption[];
  /**
   * An index in `list`; one outside it, such as -1, marks no option.
   */
  selectIndex: number;
  /**
   * Runs on a press of the marked option too, so a receiver that cares about repeats has to drop
   * them itself, as the strip's `choose` does.
   */
  onSelect: (index: number) => void;
}

/**
 * The element is made once from the props of this call, so a later change of the caller's
 * selectIndex doesn't reach a page that is already open.
 */
export const showSingleMore = (props: Props) =>
  showFullScreenModal(<SingleMoreView {...props} />, { maskStyle: { backgroundColor: "#fff" } });

/** All options of a tab strip, over the whole screen. */
export const SingleMoreView = ({ title, list, selectIndex, onSelect }: Props) => (
  <ScrollView style={styles.page}>
    <View style={{ height: getStatusBarHeight() }} />
    <Touchable style={styles.close} onPress={() => closeModal()} label="关闭">
      <Image picture="module_common_ic_close" style={styles.cross} />
    </Touchable>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <View style={styles.options} role="radiogroup" aria-label={title}>
      {list.map((option, index) => {
        const isChosen = index === selectIndex;
        return (
          <Touchable
            key={option.id}
            role="radio"
            aria-checked={isChosen}
            onPress={() => {
              // The caller hears of the choice before the page starts to close.
              onSelect(index);
              closeModal();
            }}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{titleOf(option)}</Text>
          </Touchable>
        );
      })}
    </View>
    <SafeAreaBottomView isBottomSafe />
  </ScrollView>
);

const styles = ScaledStyleSheet.create({
  page: { width: "100%", height: "100%" },
  close: { alignSelf: "flex-end", padding: 15 },
  cross: { width: 16, height: 16 },
  title: {
    marginTop: 10,
    marginBottom: 20,
    textAlign: "center",
    fontSize: 18,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  options: { flexDirection: "row", flexWrap: "wrap", gap: 12, paddingHorizontal: 15 },
  option: {
    maxWidth: "100%",
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: globalColors.splitLineDark,
  },
  chosen: { borderColor: globalColors.mainColor },
  label: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  chosenLabel: { color: globalColors.mainColor },
});
