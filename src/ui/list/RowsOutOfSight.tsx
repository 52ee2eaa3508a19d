import { View } from "react-native";
import type { BlockHeights } from "./BlockHeights";

export interface OutOfSightProps {
  /** Of all of them. */
  height: number;
  /** The first block, and the one behind the last. */
  from: number;
  to: number;
  heights: BlockHeights;
  rows: readonly unknown[];
  textOf: (row: never) => string;
}

/** Room for the rows of a long list that aren't drawn. */
export const RowsOutOfSight = ({ height }: OutOfSightProps) => <View style={{ height }} />;
