/*
 * Lists the courseware of a class and opens a file when its row is pressed. The list comes from
 * `MyClassesApi`, and `StudyApi` is asked for the address of a file only when the record brought
 * none. Choosing the icon and the viewer is left to `courseware`.
 */
import { showToast } from "../../../core/dialogs/dialogs";
import { image } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import type { ClassCoursewareBean } from "../../../school/classes/myClassesBeans";
import { StudyApi } from "../../../school/study/StudyApi";
import { ImageExt } from "../../../ui/kit/ImageExt";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { getClassFileImage, viewResources } from "./courseware";

/** The files that the school has given to a class. */
export default function ClassFileScreen(props: ScreenProps<"myClassFile">) {
  // `classId` is enough for the list, but the viewer also needs the course and the name of the
  // class, so all the parameters are passed on.
  const params = globalRouter.getParams(props);
  const open = useErrand(async (here, file: ClassCoursewareBean) => {
    // The right side runs only when there is no address yet. The answer is kept on the file, so
    // pressing the same item again doesn't ask again.
    file.ware_url ||= await StudyApi.getFileUrlForFileId(file.fid);
    // The address can still be empty after asking, and then the learner gets a message instead of
    // a viewer.
    if (file.ware_url) here(() => viewResources(file, params));
    else showToast("请配置资源文件");
  });
  return (
    <TitledPage>
      <RefreshListView
        isColumn
        enableLoadMore={false}
        isNeedSlogan={false}
        onFetch={() => MyClassesApi.myClassCourseWare(params.classId)}
        renderItem={({ item }) => <Row file={item} onPress={() => open(item)} />}
        placeHolderProps={{ emptyText: "暂无课件" }}
      />
    </TitledPage>
  );
}

interface RowProps {
  file: ClassCoursewareBean;
  onPress: () => unknown;
}

/**
 * The icon is chosen by address and file name together. A file taken for a picture is its own
 * icon, with the general file icon given as `errorSource`.
 */
const Row = ({ file: { ware_url, ware_filename }, onPress }: RowProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <ImageExt
      source={getClassFileImage(ware_url, ware_filename)}
      errorSource={image("module_myclasses_file_png_ic")}
      size={29}
    />
    <Text style={styles.name}>{ware_filename}</Text>
  </Touchable>
);

/**
 * The height is a minimum because long names wrap: two lines of 21 with the padding and the border
 * need 63, more than 60.
 */
const styles = ScaledStyleSheet.create({
  row: {
    ...globalStyles.rowItemCenter,
    gap: 12,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
    backgroundColor: "#fff",
  },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: globalColors.titleColor },
});
