import type { ComponentProps, ReactNode } from "react";
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { HeaderView } from "../page/HeaderView";
import { wrapWithSafe } from "../page/wrapWithSafe";
import { SearchHeadView } from "./SearchHeadView";

interface Props extends ComponentProps<typeof SearchHeadView> {
  title: string;
  children: ReactNode;
}

/** A list below a box that opens the page on which it is searched. */
export const SearchablePage = ({ title, children, ...search }: Props) =>
  wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={title} />
      <SearchHeadView {...search} />
      {children}
    </View>,
  );
