import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { SearchScreen } from "../../ui/search/SearchScreen";

export default function AppointmentSearchScreen() {
  const search = (text: string) => {
    globalStore.appointmentStore.setSearchText(text);
    globalRouter.goBack();
  };
  return <SearchScreen searchHistorySaveKey="APPOINTMENTHISTORYSEARCH" onSearch={search} />;
}
