import { Image, View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { NativeAction } from "../../../core/host/NativeAction";
import { isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DatuBean } from "../../../school/course/outlineBeans";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import { getFileSource } from "../../../school/study/getFileSource";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";
import { DownloadControl } from "./DownloadControl";
import { downloadMaterial } from "./downloads";
import type { LessonRowProps } from "./LessonParts";
import { openMaterial } from "./openMaterial";

interface MaterialsProps extends Pick<LessonRowProps, "lesson" | "courseInfo" | "onSelect"> {
  isClassCourse?: boolean;
}

/** The files that belong to a lesson. */
export function Materials({ lesson, courseInfo, onSelect, isClassCourse = false }: MaterialsProps) {
  const open = (material: DatuBean, index: number) => {
    onSelect();
    if (material.datum_id) void openMaterial({ material, index, courseInfo, isClassCourse });
  };
  return lesson.datum.map((material, place) => (
    <View key={material.datum_id || place} style={styles.material}>
      <Touchable style={styles.file} onPress={() => open(material, place + 1)}>
        <FileIcon name={material.file_name} />
        <Text style={styles.fileName} numberOfLines={1}>
          {material.file_name}
        </Text>
      </Touchable>
      <MaterialDownload {...{ material, lesson, courseInfo }} />
    </View>
  ));
}

function FileIcon({ name }: { name: string }) {
  const icon = getFileSource(name);
  return icon ? <Image source={icon} style={styles.fileIcon} alt="" /> : null;
}

interface MaterialDownloadProps extends Pick<LessonRowProps, "lesson" | "courseInfo"> {
  material: DatuBean;
}

/** A browser shows the file, and saves it from there. */
function MaterialDownload({ material, lesson, courseInfo }: MaterialDownloadProps) {
  const { file_url } = material;
  const id = String(material.datum_id);
  if (!file_url || isWeb()) return null;
  const isRunning = NativeAction.isValidateDowningItemWithFileUrl(file_url, id);
  const download = () => {
    if (!interceptContractSignAlertView(courseInfo))
      downloadMaterial({ material, lesson, courseInfo });
  };
  return (
    <DownloadControl
      progress={isRunning ? SVLDownloadHelper.downloadingFileUrlProgress(file_url, id) : undefined}
      isDone={NativeAction.isValidateCompleteItemWithFileUrl(file_url, id)}
      onPress={isRunning ? () => showToast("下载中，请稍后") : download}
    />
  );
}

const styles = ScaledStyleSheet.create({
  material: { ...globalStyles.rowItemCenter, marginTop: 10 },
  file: { ...globalStyles.rowItemCenter, flex: 1 },
  fileIcon: { width: 20, height: 20, marginRight: 8 },
  fileName: { flex: 1, fontSize: 13, color: globalColors.contentColor },
});
