import type { ReactNode } from "react";
import { ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { SloganView } from "./SloganView";

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Ends the page with the school footer. */
  isNeedSlogan?: boolean;
  sloganStyle?: StyleProp<ViewStyle>;
}

/** The scrolling body of a page. */
export const SloganWrapper = ({ children, style, isNeedSlogan = false, sloganStyle }: Props) => (
  <ScrollView
    style={[globalStyles.flex, style]}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
  >
    {children}
    {isNeedSlogan ? <SloganView needShowSchool style={sloganStyle} /> : null}
  </ScrollView>
);
