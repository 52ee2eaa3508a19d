/*
 * Stacks a title and a padded content box in one white section, and passes the remaining view
 * props, such as `testID` or `onLayout`, to the outer view.
 */
import type { ReactNode, Ref } from "react";
import {
  type StyleProp,
  View,
  type ViewInstance,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

/**
 * `style` is left out because the section has two: `rootStyle` for the outer view and
 * `contentStyle` for the box around the children.
 */
interface Props extends Omit<ViewProps, "style"> {
  /**
   * A string becomes a level 2 heading; any other node is drawn as it is and brings its own style
   * and role.
   */
  title?: ReactNode;
  rootStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Receives the section's view, to measure where it stands. */
  onCallBackRef?: Ref<ViewInstance>;
}

/** A section of a detail page under its title. */
export const TitleContainer = ({
  title,
  children,
  rootStyle,
  contentStyle,
  onCallBackRef,
  ...viewProps
}: Props) => (
  <View {...viewProps} ref={onCallBackRef} style={[styles.section, rootStyle]}>
    {typeof title === "string" ? (
      <Text style={styles.title} role="heading" aria-level={2}>
        {title}
      </Text>
    ) : (
      title
    )}
    <View style={[styles.content, contentStyle]}>{children}</View>
  </View>
);

const styles = ScaledStyleSheet.create({
  section: { marginTop: 10, paddingVertical: 15, backgroundColor: "#fff" },
  title: { ...globalStyles.cardTitle, marginHorizontal: 15 },
  content: { marginTop: 20, marginHorizontal: 15 },
});
