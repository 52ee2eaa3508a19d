/*
 * Draws one round of a download as a pressable icon, deciding between three looks from its props
 * alone. `progress` comes first: while it is set, even to 0, the pie shows and `isDone` is
 * ignored.
 */
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { ProgressPie } from "./ProgressPie";

interface Props {
  /** In whole per cent, while the download runs. */
  progress?: number;
  isDone: boolean;
  onPress: () => void;
}

/** Starts a download, and shows how far it is. */
export const DownloadControl = ({ progress, isDone, onPress }: Props) => (
  <Touchable
    style={styles.control}
    onPress={onPress}
    label={progress === undefined ? (isDone ? "已下载" : "下载") : "下载中"}
  >
    {progress === undefined ? (
      <Image
        picture={isDone ? "module_study_download_done" : "module_study_course_download"}
        style={styles.icon}
      />
    ) : (
      <ProgressPie rate={progress} />
    )}
  </Touchable>
);

/**
 * The negative margin gives back half of the padding: a 20 wide icon can be touched over 36 but
 * takes up 28 in the row.
 */
const styles = ScaledStyleSheet.create({
  control: { padding: 8, margin: -4 },
  icon: { width: 20, height: 20 },
});
