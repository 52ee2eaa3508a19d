import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { FieldScroll } from "../kit/FieldScroll";
import { BackRoom } from "./BackView";
import { SloganView } from "./SloganView";

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Ends the page with the school footer. */
  isNeedSlogan?: boolean;
  sloganStyle?: StyleProp<ViewStyle>;
  /** 0 on a page without controls, which the keyboard couldn't scroll otherwise. */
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
  <FieldScroll
    tabIndex={tabIndex}
    style={[globalStyles.flex, style]}
    showsVerticalScrollIndicator={false}
  >
    {children}
    {isNeedSlogan ? <SloganView needShowSchool style={sloganStyle} /> : null}
    <BackRoom />
  </FieldScroll>
);
