import { useRef, useState } from "react";
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { CommonApi } from "../../../school/common/CommonApi";
import type { AttributeBean } from "../../../school/common/commonBeans";
import { ModuleTypeEnum } from "../../../school/common/constants";
import { TeacherApi } from "../../../school/teacher/TeacherApi";
import TeacherItem from "../../../ui/cards/TeacherItem";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import { choiceTab, type QueryParams, type SingleTab } from "../../../ui/filter/filterTabs";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { SearchHeadView } from "../../../ui/search/SearchHeadView";

/** The teachers of the school, by what they teach. */
export default function TeacherScreen(props: ScreenProps<"teacher">) {
  const { recommend } = globalRouter.getParams(props);
  const [tabs, setTabs] = useState<SingleTab[]>([]);
  const list = useRef<RefreshListHandle>(null);
  // The list asks anew in the same moment.
  const chosen = useRef<QueryParams>({});
  useNextScreens("teacherDetail", "teacherSearch");
  // The list comes with its filter, which would push it down; without attributes it has none.
  const [filterIsThere] = useState(() =>
    CommonApi.getAttrs(ModuleTypeEnum.TEACHER).then(
      (attributes) => setTabs(attributes.map(toTab)),
      () => {},
    ),
  );
  const getPage = async (page: number) => {
    const teachers = TeacherApi.getTeacherList({ page, recommend, ...chosen.current });
    return (await Promise.all([teachers, filterIsThere]))[0];
  };

  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("teacher")} />
      <SearchHeadView url="teacherSearch" placeholder="搜索名师关键字" />
      <DropdownMenuWrapper
        data={tabs}
        onSelectCallBack={(_, params) => {
          chosen.current = params;
          list.current?.onRefresh();
        }}
      >
        <RefreshListView
          ref={list}
          onFetch={getPage}
          renderItem={({ item }) => <TeacherItem data={item} />}
        />
      </DropdownMenuWrapper>
    </View>,
  );
}

/** All attributes share a key, so that the last choice counts. */
const toTab = ({ attr, value }: AttributeBean) =>
  choiceTab(
    attr,
    "attr_val_id",
    value.map(({ id, name }) => ({ id, title: name })),
  );
