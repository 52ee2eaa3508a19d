import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Popover } from "../../ui/kit/Popover";
import { Text } from "../../ui/kit/Text";

/** A question mark in the upper right corner of a coloured ground. */
export const HelpBubble = ({ text }: { text: string }) => (
  <Popover
    label="说明"
    placement="bottom"
    triggerStyle={styles.mark}
    horizontalMargin={10}
    overlay={<Text style={styles.text}>{text}</Text>}
  >
    <Image picture="module_distribute_ic_help" style={styles.icon} />
  </Popover>
);

const styles = ScaledStyleSheet.create({
  // Larger than the icon, so that a finger meets it.
  mark: { top: 3, right: 3, padding: 12 },
  icon: { width: 18, height: 18 },
  text: { ...globalStyles.contentLine, maxWidth: 240, padding: 8 },
});
