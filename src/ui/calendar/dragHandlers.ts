import { PanResponder, type ViewProps } from "react-native";
import type { Fold } from "./Fold";

/** The props of the view whose height the finger drags. */
export const dragHandlers = (fold: Fold): ViewProps =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dy }) => fold.takesDrag(dy),
    onPanResponderGrant: () => fold.startDrag(),
    onPanResponderMove: (_, { dy }) => fold.drag(dy),
    onPanResponderRelease: () => fold.endDrag(),
    onPanResponderTerminate: () => fold.endDrag(),
    // A list around the calendar mustn't take the finger over.
    onPanResponderTerminationRequest: () => false,
  }).panHandlers;
