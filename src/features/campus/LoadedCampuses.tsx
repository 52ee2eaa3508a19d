import type { ReactNode } from "react";
import type { CampusBean } from "../../school/campus/CampusStore";
import { globalStore } from "../../school/globalStore";
import { LoadedView } from "../../ui/states/LoadedView";

interface Props {
  children: (campuses: readonly CampusBean[]) => ReactNode;
}

/** The campuses: those that the app has found at its start, until newer ones come. */
export function LoadedCampuses({ children }: Props) {
  const { campusStore } = globalStore;
  const load = async () => {
    await campusStore.loadCampusList();
    return campusStore.campusList;
  };
  const known = campusStore.campusList.length > 0 ? campusStore.campusList : undefined;
  return (
    <LoadedView known={known} load={load}>
      {children}
    </LoadedView>
  );
}
