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
  /** 0 where nothing in it takes the keyboard further down. */
  tabIndex?: 0;
}

/** The scrolling body of a page. */
export const SloganWrapper = ({
  children,
  style,
  isNeedSlogan = false,
  sloganStyle,
  tabIndex,
}: Props) => (
  <ScrollView
    tabIndex={tabIndex}
    style={[globalStyles.flex, style]}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
  >
    {children}
    {isNeedSlogan ? <SloganView needShowSchool style={sloganStyle} /> : null}
  </ScrollView>
);
