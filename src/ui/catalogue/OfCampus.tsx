import { observer } from "mobx-react-lite";
import { Fragment, type ReactNode } from "react";
import { globalStore } from "../../school/globalStore";

interface Props {
  children: ReactNode;
}

/** Begins anew when the learner goes to another campus, which has other things and sorts them otherwise. */
export const OfCampus = observer(function OfCampus({ children }: Props) {
  return <Fragment key={globalStore.campusStore.getSchoolId()}>{children}</Fragment>;
});
