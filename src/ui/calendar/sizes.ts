import { Dimensions } from "react-native";
import { isNativePad, isPad } from "../../core/platform/platform";
import { adapterSize } from "../../core/style/ScaledStyleSheet";

/** The heights that month pages, week row and fold share. */

const { width } = Dimensions.get("window");
const size = (tablet: number, phone: number) => (isPad() ? tablet : adapterSize(phone, width));

/** What title and weekday names take, and what a screen leaves for them in its own header. */
export const HEADER_HEIGHT = size(90, 70);
/** Where the first week stands. */
export const FIRST_WEEK = isNativePad() ? HEADER_HEIGHT - 12 : HEADER_HEIGHT + 7;
/** Between the header and the first week. */
export const WEEKS_TOP = 7;
/** From one week to the next. */
export const WEEK_STEP = size(56, 46);
/** A month in a vertical list, with room for six weeks. */
export const MONTH_HEIGHT = Math.max(360, FIRST_WEEK + 6 * WEEK_STEP);
/** The folded calendar, without a knob. */
export const CLOSED_HEIGHT = size(150, 120);
export const KNOB_AREA = size(25, 20);
export const BOTTOM_SPACE = size(10, 10);
/** Left and right of the weeks. */
export const SIDE_SPACE = isPad() ? 15 : 0;
