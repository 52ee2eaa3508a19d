/*
 * Shows one material of a lesson as a row with icon and name, and opens it on a press. The press
 * first lets the contract check step in, then asks the school for the file's address, and last
 * hands that to the platform. The address is fetched anew for each press and kept nowhere.
 */
import { useContext } from "react";
import { Image } from "react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { isAndroid } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { DetailContextContext } from "../../school/course/CourseInfoBean";
import { COURSEDETAILKEY } from "../../school/course/courseVocabulary";
import type { DatuBean } from "../../school/course/outlineBeans";
import { getFileSource } from "../../school/study/getFileSource";
import { StudyApi } from "../../school/study/StudyApi";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { interceptContractSignAlertView } from "../order/contracts";

interface Props {
  data: DatuBean;
  /** The place among the materials of the lesson, counted from 1. */
  index: number;
}

/** A material of a lesson on the page that sells the course. */
export function Datum({ data: { datum_id, file_name }, index }: Props) {
  const { courseData } = useContext(DetailContextContext);
  const icon = getFileSource(file_name);
  // A name for which there is no icon leaves out the whole row, so such a material cannot be
  // opened from here.
  if (!icon) return null;

  const open = async () => {
    // Only sends the event: signing does not go on to open the file.
    const onSigned = () => sendEvent(COURSEDETAILKEY);
    // True means that the contract has taken over the press, so no address is asked for.
    if (interceptContractSignAlertView(courseData, { onSigned })) return;
    // The learner has been told why there is no address.
    const file = await StudyApi.getChapterDatum(datum_id, index).catch(() => undefined);
    // Undefined after a failed request as well as for an answer without an address; both end the
    // press here.
    const uri = file?.file_url;
    if (!uri) return;
    // Android gets the app's own preview page, any other platform opens the address as a link.
    if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri });
    else openLink(uri);
  };
  return (
    <Touchable style={globalStyles.rowItemCenter} onPress={open}>
      <Image source={icon} style={styles.icon} alt="" />
      <Text style={styles.name} numberOfLines={3}>
        {file_name}
      </Text>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  icon: { width: 20, height: 20, marginRight: 8 },
  name: { flex: 1, fontSize: 13, lineHeight: 18, color: globalColors.contentColor },
});
