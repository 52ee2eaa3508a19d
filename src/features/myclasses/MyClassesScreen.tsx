import { View } from "react-native";
import { image } from "../../core/pictures/images";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { MyClassesStatusEnum } from "../../school/classes/classesVocabulary";
import { MyClassesApi } from "../../school/classes/MyClassesApi";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { WayOn } from "../../ui/states/WayOn";
import { MyClassesComponent } from "../../ui/study/MyClassesComponent";

const TABS = [
  { title: "全部", type: MyClassesStatusEnum.ALL },
  { title: "上课中", type: MyClassesStatusEnum.IN_CLASS },
  { title: "已结业", type: MyClassesStatusEnum.DONE },
];

/** The classes that the learner has joined. */
export default function MyClassesScreen() {
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={itn("myClasses")} />
      <Tabs tabs={TABS}>
        {TABS.map(({ title, type }) => (
          <RefreshListView
            key={title}
            isNeedSlogan={false}
            onFetch={(page) => MyClassesApi.myClassList({ page, is_processing: type })}
            renderItem={({ item }) => <MyClassesComponent data={item} />}
            placeHolderProps={{
              emptyText: "暂无班级",
              emptyImage: image("module_myclasses_class_ic_empty"),
              imageStyle: styles.picture,
              textStyle: styles.below,
              children: type === MyClassesStatusEnum.ALL && (
                <WayOn onPress={() => routeTo("classes")}>去选班</WayOn>
              ),
            }}
          />
        ))}
      </Tabs>
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  picture: { width: 262, height: 152, marginRight: 0 },
  below: { position: "relative", top: 0, left: 0, marginTop: 12 },
});
