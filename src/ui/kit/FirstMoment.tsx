import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** How long (ms) after the first press another one still counts as part of a double press. */
const DOUBLE_PRESS = 400;

/**
 * Lies over what has just come, such as a dialog: what is tapped there belongs to the double press that has opened it,
 * and not to the button that happens to stand in the same place.
 */
export function FirstMoment() {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const end = setTimeout(() => setOver(true), DOUBLE_PRESS);
    return () => clearTimeout(end);
  }, []);
  // A phone leaves out a view that shows nothing, unless it is told to keep it.
  return isOver ? null : <View style={StyleSheet.absoluteFill} collapsable={false} />;
}
