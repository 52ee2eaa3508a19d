/*
 * Wires the shared search page to the appointment store, under a history key of its own.
 */
import { globalStore } from "../../school/globalStore";
import { SearchScreen } from "../../ui/search/SearchScreen";

export default function AppointmentSearchScreen() {
  return (
    <SearchScreen
      searchHistorySaveKey="APPOINTMENTHISTORYSEARCH"
      onSearch={globalStore.appointmentStore.setSearchText}
    />
  );
}
