import { View } from "react-native";

export interface OutOfSightProps {
  /** Of all of them. */
  height: number;
  /** The first one, and the one behind the last. */
  blocks: { first: number; end: number };
  heightOf: (block: number) => number;
  /** Of its rows, a line each. */
  textsOf: (block: number) => string[];
}

/** Room for the rows of a long list that aren't drawn. */
export const RowsOutOfSight = ({ height }: OutOfSightProps) => <View style={{ height }} />;
