import { createContext, type ReactNode } from "react";
import { View, type ViewProps } from "react-native";

/** The column of a waterfall in which a row stands. */
export const ColumnContext = createContext(0);

interface Props extends Omit<ViewProps, "style"> {
  /** The position in the list. */
  index: number;
  style: { left: number; width?: number; minHeight?: number };
  children: ReactNode;
}

/** The place of a row on the screen. */
export function Cell({ index, children, ...props }: Props) {
  const { left, width } = props.style;
  return (
    <View {...props} {...{ dataSet: { cell: index } }}>
      <ColumnContext value={width ? Math.round(left / width) : 0}>{children}</ColumnContext>
    </View>
  );
}

/** The place of a row that has a line to itself. The list library would keep it as high as its former neighbours. */
export const LineCell = ({ style, ...props }: Props) => (
  <Cell {...props} style={{ ...style, minHeight: undefined }} />
);
