/*
 * Shows the learner's classes in three tabs: all, in progress and finished. Each tab has its own
 * list, which loads page by page and passes the tab's type to the server as the filter. An empty
 * list shows a picture and a text, and in the first tab also a button that leads to the classes on
 * offer.
 */
import { image } from "../../core/pictures/images";
import { routeTo } from "../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { MyClassesStatusEnum } from "../../school/classes/classesVocabulary";
import { MyClassesApi } from "../../school/classes/MyClassesApi";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { WayOn } from "../../ui/states/WayOn";
import { MyClassesComponent } from "../../ui/study/MyClassesComponent";

/**
 * `type` is sent as `is_processing`; the titles double as keys of the lists and must differ.
 */
const TABS = [
  { title: "全部", type: MyClassesStatusEnum.ALL },
  { title: "上课中", type: MyClassesStatusEnum.IN_CLASS },
  { title: "已结业", type: MyClassesStatusEnum.DONE },
];

/** The classes that the learner has joined. */
export default function MyClassesScreen() {
  // Only the tab with all classes offers the way to choose one. An empty tab of finished classes,
  // say, doesn't mean that the learner has none.
  return (
    <TitledPage>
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
    </TitledPage>
  );
}

/**
 * These styles go to the placeholder of the empty list. `below` keeps the text in the normal flow,
 * 12 under the picture.
 */
const styles = ScaledStyleSheet.create({
  picture: { width: 262, height: 152, marginRight: 0 },
  below: { position: "relative", top: 0, left: 0, marginTop: 12 },
});
