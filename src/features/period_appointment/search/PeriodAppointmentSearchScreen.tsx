import { globalRouter } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { SearchScreen } from "../../../ui/search/SearchScreen";

export default function PeriodAppointmentSearchScreen() {
  const search = (text: string) => {
    globalStore.periodAppointmentStore.setSearchText(text);
    globalRouter.goBack();
  };
  return <SearchScreen searchHistorySaveKey="PERIODAPPOINTMENTHISTORYSEARCH" onSearch={search} />;
}
