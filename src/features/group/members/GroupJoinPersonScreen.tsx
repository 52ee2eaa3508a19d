/*
 * Shows the members of one group as a refreshable list. The group's id comes from the route
 * parameters, the list component fetches through `GroupApi.groupUserList`, and MemberRow draws
 * each bean that comes back. The row reduces the bean's flag to one boolean, which decides both
 * how the avatar is marked and which word follows the time of joining.
 */
import { View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import { GroupApi } from "../../../school/group/GroupApi";
import type { GroupMemberBean } from "../../../school/group/groupBeans";
import { GroupMember } from "../../../ui/group/GroupMember";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";

/** Everybody in a group, and since when. */
export default function GroupJoinPersonScreen(props: ScreenProps<"groupUser">) {
  // The default stands in only for an undefined id. A null or an empty string would go into the
  // request as it is.
  const { id = 1 } = globalRouter.getParams(props);
  return (
    <TitledPage>
      <RefreshListView
        isColumn
        onFetch={() => GroupApi.groupUserList(id)}
        renderItem={({ item }) => <MemberRow member={item} />}
      />
    </TitledPage>
  );
}

function MemberRow({ member }: { member: GroupMemberBean }) {
  // A bean whose flag equals YES reads "开团" after its time. Any other value, a missing one
  // included, reads "参团".
  const isLeader = member.is_open_user === YesOrNoEnum.YES;
  return (
    <View style={styles.row}>
      <GroupMember avatar={member.avatar} isLeader={isLeader} size={55} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {member.nickname}
        </Text>
        <Text style={styles.time}>
          {formatTime(member.join_at)}
          {isLeader ? "开团" : "参团"}
        </Text>
      </View>
      <SplitLinePosition />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, padding: 15, backgroundColor: "#fff" },
  texts: { flex: 1, gap: 8, marginLeft: 12 },
  name: { fontSize: 15, color: globalColors.titleColor },
  time: { fontSize: 13, color: globalColors.quietColor },
});
