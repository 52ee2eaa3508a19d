/*
 * Loads one group by the id in the route and lays out its item above its card. `DetailBody` gets
 * the request and an outline, and hands the loaded group to the function below. Only there can it
 * be settled whether the learner is invited, since that depends on the group's fields as well as
 * on the route.
 */
import { ScrollView } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { GroupApi } from "../../../school/group/GroupApi";
import { DetailBody } from "../../../ui/offers/DetailBody";
import { BackRoom, BackView } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { GroupCard } from "./GroupCard";
import { GroupOutline } from "./GroupOutline";
import { isInvited } from "./groupStatus";
import { ItemHead } from "./ItemHead";

/** One group: for those who have paid, and for friends whom they have invited. */
export default function GroupDetailScreen(props: ScreenProps<"groupDetail">) {
  // A missing `group_id` becomes 0. `invite_uid` may stay undefined; `isInvited` then decides by
  // the learner's own part in the group.
  const { group_id: groupId = 0, invite_uid } = globalRouter.getParams(props);
  useNextScreens("groupUser", "payConfirm");
  return (
    <TitledPage>
      <DetailBody
        distributor={undefined}
        outline={GroupOutline}
        load={() => GroupApi.groupDetail(groupId)}
      >
        {(group) => (
          <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
            <ItemHead group={group} />
            <GroupCard {...{ group, groupId }} isInvited={isInvited(group, invite_uid)} />
            <BackRoom isNeeded hasBar={false} />
          </ScrollView>
        )}
      </DetailBody>
      <BackView title="嗨拼团" onBack={() => routeTo("group")} />
    </TitledPage>
  );
}

/**
 * The padding of 15 is the same in GroupOutline, so the content doesn't shift sideways when it
 * replaces the outline.
 */
const styles = ScaledStyleSheet.create({
  page: { ...formColumn, padding: 15 },
});
