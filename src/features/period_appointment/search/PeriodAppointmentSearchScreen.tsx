/*
 * Passes the entered text to the shared periodAppointmentStore, from which PeriodTeacherListStore
 * takes the teacher_name of its fetch.
 */
import { globalStore } from "../../../school/globalStore";
import { SearchScreen } from "../../../ui/search/SearchScreen";

export default function PeriodAppointmentSearchScreen() {
  return (
    <SearchScreen
      searchHistorySaveKey="PERIODAPPOINTMENTHISTORYSEARCH"
      onSearch={globalStore.periodAppointmentStore.setSearchText}
    />
  );
}
