import { Image, View } from "react-native";
import { format } from "../../core/dates/format";
import { image } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommentBean } from "../../school/common/CommentBean";
import { Avatar } from "../kit/Avatar";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { CommentStore } from "./CommentStore";
import { Rate } from "./Rate";

interface Props {
  data: CommentBean;
  /** One of `CommentType`. */
  type: number;
  onRefreshList?: () => void;
}

export const CommentItem = ({ data, type, onRefreshList }: Props) => (
  <View style={styles.row}>
    <Avatar url={data.avatar} size={36} />
    <View style={styles.comment}>
      <View style={styles.top}>
        <View style={globalStyles.flex}>
          <Text style={styles.name} numberOfLines={1}>
            {data.user_name || data.nickname}
          </Text>
          <Text style={styles.time}>{format(Number(data.created_at), "yyyy-MM-dd hh:mm")}</Text>
        </View>
        <Touchable
          label="更多操作"
          hitSlop={10}
          onPress={() => new CommentStore({ data, type, onRefreshList }).showActionSheet()}
        >
          <Image source={image("module_study_calendar_more_icon")} style={styles.more} alt="" />
        </Touchable>
      </View>
      <Rate rate={data.grade} readonly />
      <Text style={styles.content}>{data.content}</Text>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", paddingTop: 16, paddingHorizontal: 15 },
  comment: {
    flex: 1,
    marginLeft: 10,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  top: { flexDirection: "row", marginBottom: 8 },
  name: { fontSize: 14, color: globalColors.titleColor },
  time: { marginTop: 3, fontSize: 12, color: globalColors.supportColor },
  more: { width: 20, height: 20 },
  content: { marginTop: 8, fontSize: 14, lineHeight: 22, color: globalColors.titleColor },
});
