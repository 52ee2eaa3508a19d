import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { FooterButton } from "../../ui/page/FooterButton";

interface Props {
  title: string;
  /** Without it the button only tells how things stand. */
  onPress?: () => unknown;
}

/** The one button below a page of this feature. */
export const ClockinButton = ({ title, onPress }: Props) => (
  <FooterButton
    title={title}
    onSubmit={onPress}
    btnProps={{ disabled: !onPress }}
    buttonStyle={[styles.button, !onPress && styles.idle]}
  />
);

const styles = ScaledStyleSheet.create({
  button: { height: 40, borderRadius: 20 },
  idle: { borderColor: "#cecece", backgroundColor: "#cecece" },
});
