import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { CommonApi } from "../../../school/common/CommonApi";
import { ModuleTypeEnum } from "../../../school/common/constants";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import TeacherItem from "../../../ui/cards/TeacherItem";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { choiceTab } from "../../../ui/filter/filterTabs";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { SearchHeadView } from "../../../ui/search/SearchHeadView";

/** All attributes share a key, so that the last choice counts. */
async function loadFilter() {
  const attributes = await CommonApi.getAttrs(ModuleTypeEnum.TEACHER);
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
  const { recommend } = globalRouter.getParams(props);
  useNextScreens("teacherDetail", "teacherSearch");
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("teacher")} />
      <SearchHeadView url="teacherSearch" placeholder="搜索名师关键字" />
      <FilteredList
        loadFilter={loadFilter}
        onFetch={(query) => TeacherApi.getTeacherList({ recommend, ...query })}
        renderItem={(item) => <TeacherItem data={item} />}
      />
    </View>,
  );
}
