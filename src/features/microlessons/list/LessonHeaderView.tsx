/*
 * Draws the title bar of the lesson list with the button for the filter. The button only flips
 * `isFilterOpen` in the store and takes its colour and icon from it, so it stays in step with the
 * panel, which reads the same field.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { HeaderView } from "../../../ui/page/HeaderView";
import type { MicroLessonsStore } from "./MicroLessonsStore";

/** The title bar, which a browser has too, since the filter opens from it. */
export const LessonHeaderView = observer(function LessonHeaderView({
  store: { isFilterOpen, toggleFilter },
}: {
  /**
   * The fields are taken from the store inside the observed function, which is what makes a change
   * of `isFilterOpen` redraw the bar.
   */
  store: MicroLessonsStore;
}) {
  // Asked once, at the first render, and then kept. The bar redraws whenever the filter opens or
  // closes, and the back button shouldn't depend on which route is on top by then.
  const [isTab] = useState(() => globalRouter.isCurrentRouteTop());
  return (
    <HeaderView
      isShowHeadForce
      isHideBack={isTab}
      title={itn("smallVideo")}
      rightView={
        <Touchable style={styles.filter} aria-expanded={isFilterOpen} onPress={toggleFilter}>
          <Text style={[styles.text, isFilterOpen && styles.chosen]}>{itn("filter")}</Text>
          <Image
            picture={isFilterOpen ? "module_order_ic_filter_hover" : "module_order_ic_filter"}
            style={styles.icon}
          />
        </Touchable>
      }
    />
  );
});

const styles = ScaledStyleSheet.create({
  filter: { ...globalStyles.rowItemCenter, height: 44 },
  text: { fontSize: 14, color: globalColors.contentColor },
  chosen: { color: globalColors.mainColor },
  icon: { width: 14, height: 14, marginLeft: 3 },
});
