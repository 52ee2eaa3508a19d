/*
 * Lists the announcements to one class, each with its title and day. The whole list comes with one
 * request, so loading more is off. Pressing a row opens the announcement with the text that the
 * list already has, which spares the next page a request of its own.
 */
import { View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import type { AnnouncementBean } from "../../../school/classes/myClassesBeans";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";

/** What the head teacher has told a class. */
export default function AnnouncementListScreen(props: ScreenProps<"myClassAnnoucement">) {
  // The class is called `id` in this route, but `class_id` in the route of a single announcement.
  const { id = 0 } = globalRouter.getParams(props);
  // `created_at` is passed on as the server sent it, not as the formatted day. If the text gets
  // lost, the next page uses it with `class_id` to find the announcement again, and a changed
  // value would no longer match.
  const open = ({ title, content, created_at }: AnnouncementBean) =>
    routeTo("myAnnoucementDetail", { title, content, created_at, class_id: id });
  return (
    <TitledPage>
      <RefreshListView
        isColumn
        enableLoadMore={false}
        onFetch={() => MyClassesApi.myAnnouncementList(id)}
        renderItem={({ item }) => <Row data={item} onPress={() => open(item)} />}
      />
    </TitledPage>
  );
}

interface RowProps {
  data: AnnouncementBean;
  onPress: () => void;
}

/**
 * The title is cut after two lines. The date shows the day alone, so two announcements of one day
 * look alike here, though their `created_at` may differ.
 */
const Row = ({ data: { title, created_at }, onPress }: RowProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Image picture="module_myclasses_announcement_ic" style={styles.icon} />
    <View style={globalStyles.flex}>
      <Text style={styles.title} numberOfLines={2}>
        {title}
      </Text>
      <Text style={styles.day}>{formatDateSecond(created_at, "yyyy/MM/dd")}</Text>
    </View>
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  row: {
    ...globalStyles.rowItemCenter,
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  icon: { width: 32, height: 32 },
  title: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  day: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
});
