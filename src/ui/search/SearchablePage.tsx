import type { ComponentProps, ReactNode } from "react";
import { TitledPage } from "../page/TitledPage";
import { SearchHeadView } from "./SearchHeadView";

interface Props extends ComponentProps<typeof SearchHeadView> {
  children: ReactNode;
}

/** A list below a box that opens the page on which it is searched. */
export const SearchablePage = ({ children, ...search }: Props) => (
  <TitledPage>
    <SearchHeadView {...search} />
    {children}
  </TitledPage>
);
