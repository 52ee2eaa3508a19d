/*
 * Draws one rating comment as a row: who wrote it and when, read-only stars and the text. The
 * button at the right builds a new CommentStore from the same props at each press, and that store
 * decides which actions the sheet offers and carries them out.
 */
import { format } from "../../core/dates/format";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommentBean } from "../../school/common/CommentBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CommentRow } from "./CommentRow";
import { CommentStore } from "./CommentStore";
import { Rate } from "./Rate";

interface Props {
  data: CommentBean;
  /** One of `CommentType`. */
  type: number;
  /**
   * Passed on to the store, which calls it after a deletion and also hands it to `orRenew`.
   */
  onRefreshList?: () => void;
}

/**
 * An empty `user_name` gives way to `nickname`, since `||` skips the empty string too.
 */
export const CommentItem = ({ data, type, onRefreshList }: Props) => (
  <CommentRow
    avatar={data.avatar}
    name={data.user_name || data.nickname}
    time={format(data.created_at, "yyyy-MM-dd hh:mm")}
    action={
      <Touchable
        label="更多操作"
        onPress={() => new CommentStore({ data, type, onRefreshList }).showActionSheet()}
      >
        <Image picture="module_study_calendar_more_icon" style={styles.more} />
      </Touchable>
    }
  >
    <Rate rate={data.grade} readonly />
    <Text style={styles.content}>{data.content}</Text>
  </CommentRow>
);

const styles = ScaledStyleSheet.create({
  more: { width: 20, height: 20 },
  content: { marginTop: 8, fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
});
