/*
 * Cuts a text after `lines` lines with an ellipsis, and renders nothing for an empty one, so that
 * its top margin doesn't leave a gap either.
 */
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

interface Props {
  text: string;
  lines: number;
}

/** What a thing is about, in grey below its title. */
export const Description = ({ text, lines }: Props) =>
  text ? (
    <Text style={styles.text} numberOfLines={lines} ellipsizeMode="tail">
      {text}
    </Text>
  ) : null;

const styles = ScaledStyleSheet.create({
  text: { marginTop: 4, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
});
