/*
 * Shows a list of teachers with filters, inside a page that leads to the search. The filters are
 * built from the attributes that the school defines for teachers, and the values chosen in them go
 * into the query for the list.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CommonApi } from "../../../school/common/CommonApi";
import { ModuleTypeEnum } from "../../../school/common/constants";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import TeacherItem from "../../../ui/cards/TeacherItem";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { choiceTab } from "../../../ui/filter/filterTabs";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchablePage } from "../../../ui/search/SearchablePage";

/** All attributes share a key, so only the value that was chosen last counts. */
async function loadFilter() {
  const attributes = await CommonApi.getAttrs(ModuleTypeEnum.TEACHER);
  // An attribute becomes one tab, and its values become the choices, with name turned into title.
  return attributes.map(({ attr, value }) =>
    choiceTab(
      attr,
      "attr_val_id",
      value.map(({ id, name }) => ({ id, title: name })),
    ),
  );
}

/** The teachers of the school, by what they teach. */
export default function TeacherScreen(props: ScreenProps<"teacher">) {
  // recommend comes from the route and stands before the query, so a filter with the same key
  // would override it.
  const { recommend } = globalRouter.getParams(props);
  useNextScreens("teacherDetail", "teacherSearch");
  return (
    <SearchablePage url="teacherSearch" placeholder="搜索名师关键字">
      <FilteredList
        loadFilter={loadFilter}
        onFetch={(query) => TeacherApi.getTeacherList({ recommend, ...query })}
        renderItem={(item) => <TeacherItem data={item} />}
      />
    </SearchablePage>
  );
}
