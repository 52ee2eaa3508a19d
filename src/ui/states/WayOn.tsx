import { createStyle } from "../../core/style/ScaledStyleSheet";
import { Button, type ButtonProps } from "../kit/Button";

/** Below an empty list: where the learner finds something to put into it. */
export const WayOn = (props: Omit<ButtonProps, "type" | "style">) => (
  <Button {...props} type="primary" style={button} />
);

const button = createStyle({ width: 160, marginTop: 24 });
