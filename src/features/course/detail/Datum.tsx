/*
 * Shows one material of a lesson as a link and opens its file on a press. A contract that the
 * course still needs signed comes before the download; once that is out of the way, the address is
 * fetched from the school and handed to openFile.
 */
import { useContext } from "react";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { openFile } from "../../../core/host/openFile";
import { globalStyles } from "../../../core/style/colors";
import { DetailContextContext } from "../../../school/course/CourseInfoBean";
import { COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import type { DatuBean } from "../../../school/course/outlineBeans";
import { getFileSource } from "../../../school/study/getFileSource";
import { StudyApi } from "../../../school/study/StudyApi";
import { FileLink } from "../../../ui/kit/FileLink";
import { useErrand } from "../../../ui/kit/useErrand";
import { interceptContractSignAlertView } from "../../../ui/order/contracts";

interface Props {
  data: DatuBean;
  /** The place among the materials of the lesson, counted from 1. */
  index: number;
}

/** A material of a lesson on the page that sells the course. */
export function Datum({ data: { datum_id, file_name }, index }: Props) {
  const { courseData } = useContext(DetailContextContext);
  const open = useErrand(async (here) => {
    // Sends the same event as the retry on FailedPage.
    const onSigned = () => sendEvent(COURSEDETAILKEY);
    const contract = interceptContractSignAlertView(courseData, { onSigned });
    // Returning here ends the press before the file is requested.
    if (contract) return contract;
    const file = await StudyApi.getChapterDatum(datum_id, index);
    here(() => openFile({ uri: file.file_url }));
  });
  const icon = getFileSource(file_name);
  // A name without a known icon draws nothing. The return has to stay below the hooks, which React
  // needs in the same order on each render.
  if (!icon) return null;

  return (
    <FileLink
      icon={icon}
      name={file_name}
      textStyle={globalStyles.contentStyle}
      numberOfLines={3}
      onPress={open}
    />
  );
}
