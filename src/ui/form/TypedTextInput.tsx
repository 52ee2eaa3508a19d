import type { ComponentProps } from "react";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import { InputItemView } from "./InputItemView";

type Props = Omit<ComponentProps<typeof InputItemView>, "editEnable" | "eyeStyle">;

/** The underlined field for passwords: an `InputItemView` with a larger eye. */
export const TypedTextInput = (props: Props) => <InputItemView {...props} eyeStyle={eye} />;

const eye = createStyle({ width: 22, height: 22 });
