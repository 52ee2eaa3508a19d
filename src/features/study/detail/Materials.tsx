/*
 * Lists the files of a lesson, each as a link that opens it and, outside the browser, a control
 * that downloads it. Opening goes through `openMaterial`; downloading first passes the contract
 * check and then `downloadMaterial`. The state of a download is read from the host by file address
 * and id together.
 */
import { View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { NativeAction } from "../../../core/host/NativeAction";
import { isWeb } from "../../../core/platform/platform";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DatuBean } from "../../../school/course/outlineBeans";
import { SVLDownloadHelper } from "../../../school/play/SVLDownloadHelper";
import { getFileSource } from "../../../school/study/getFileSource";
import { FileLink } from "../../../ui/kit/FileLink";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";
import { DownloadControl } from "./DownloadControl";
import { downloadMaterial } from "./downloads";
import type { LessonRowProps } from "./LessonParts";
import { openMaterial } from "./openMaterial";
import { useDownloadTicks } from "./useDownloadTicks";

interface MaterialsProps extends Pick<LessonRowProps, "lesson" | "courseInfo" | "onSelect"> {
  isClassCourse?: boolean;
}

/** The files that belong to a lesson. */
export function Materials({ lesson, courseInfo, onSelect, isClassCourse = false }: MaterialsProps) {
  // The lesson is selected first, also for a material without an id, which then isn't opened.
  const open = (material: DatuBean, index: number) => {
    onSelect();
    return material.datum_id
      ? openMaterial({ material, index, courseInfo, isClassCourse })
      : undefined;
  };
  // Materials without an id fall back on their place as key. The place counts from 0, but `open`
  // gets it from 1: the first file is opened with index 1.
  return lesson.datum.map((material, place) => (
    <View key={material.datum_id || place} style={styles.material}>
      <FileLink
        icon={getFileSource(material.file_name)}
        name={material.file_name}
        textStyle={globalStyles.contentStyle}
        onPress={() => open(material, place + 1)}
      />
      <MaterialDownload {...{ material, lesson, courseInfo }} />
    </View>
  ));
}

interface MaterialDownloadProps extends Pick<LessonRowProps, "lesson" | "courseInfo"> {
  material: DatuBean;
}

/** Only for phones: a browser opens the file, and can save it there. */
function MaterialDownload({ material, lesson, courseInfo }: MaterialDownloadProps) {
  // Has to stand before the early return below, since hooks must run in the same order on every
  // render.
  useDownloadTicks(lesson);
  const { file_url } = material;
  const id = String(material.datum_id);
  // Without an address there is nothing to ask the host about, so the control is left out.
  if (!file_url || isWeb()) return null;
  const isRunning = NativeAction.isValidateDowningItemWithFileUrl(file_url, id);
  // The download starts only if the contract check returns something falsy; otherwise its result
  // is returned in place of the download.
  const download = () =>
    interceptContractSignAlertView(courseInfo) ||
    downloadMaterial({ material, lesson, courseInfo });
  // A press during a running download shows a toast instead of starting it again.
  return (
    <DownloadControl
      progress={isRunning ? SVLDownloadHelper.downloadingFileUrlProgress(file_url, id) : undefined}
      isDone={NativeAction.isValidateCompleteItemWithFileUrl(file_url, id)}
      onPress={isRunning ? () => showToast("下载中，请稍后") : download}
    />
  );
}

const styles = ScaledStyleSheet.create({
  material: { ...globalStyles.rowItemBetweenCenter, marginTop: 4 },
});
