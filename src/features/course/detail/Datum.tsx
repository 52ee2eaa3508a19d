import { useContext } from "react";
import { Image } from "react-native";
import { NATIVE_PATH } from "../../../core/host/hostVocabulary";
import { NativeAction } from "../../../core/host/NativeAction";
import { openLink } from "../../../core/host/openLink";
import { isAndroid } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CourseApi } from "../../../school/course/CourseApi";
import { DetailContextContext } from "../../../school/course/CourseInfoBean";
import type { DatuBean } from "../../../school/course/outlineBeans";
import { getFileSource } from "../../../school/study/getFileSource";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { isHeldByContract } from "./contractGate";

interface Props {
  data: DatuBean;
  /** The place among the lesson's materials, from 1. */
  index: number;
}

/** A material of a lesson. */
export function Datum({ data, index }: Props) {
  const { courseData } = useContext(DetailContextContext);
  const icon = getFileSource(data.file_name);
  if (!icon) return null;

  const open = async () => {
    if (isHeldByContract(courseData)) return;
    const uri = await CourseApi.download(data.datum_id, index);
    if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri });
    else openLink(uri);
  };
  return (
    // A refusal has been told.
    <Touchable style={styles.row} onPress={() => void open().catch(() => undefined)}>
      <Image source={icon} style={styles.icon} alt="" />
      <Text style={styles.name} numberOfLines={3}>
        {data.file_name}
      </Text>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, minHeight: 28 },
  icon: { width: 20, height: 20, marginRight: 6 },
  name: { flex: 1, fontSize: 13, lineHeight: 19, color: globalColors.titleColor },
});
