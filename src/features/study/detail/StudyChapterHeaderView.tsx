/*
 * Shows the title of a chapter as a card that can be pressed. It keeps no open or closed state:
 * that comes from the section, and a press is only reported, so the parent has to change
 * `isExpand` for anything to move.
 */
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { FoldHead } from "../../../ui/page/FoldHead";
import type { OutlineSection } from "./StudyDetailStore";

interface Props {
  section: OutlineSection;
  onPress: () => void;
}

/** A chapter, which opens and closes. */
export const StudyChapterHeaderView = ({ section: { title, isExpand }, onPress }: Props) => (
  <FoldHead title={title} isOpen={isExpand} onPress={onPress} style={styles.card} />
);

const styles = ScaledStyleSheet.create({
  card: {
    minHeight: 0,
    marginHorizontal: 12,
    marginTop: 10,
    padding: 14,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: globalColors.splitLine,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
});
