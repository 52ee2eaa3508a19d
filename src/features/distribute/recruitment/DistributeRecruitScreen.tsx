/*
 * Shows either the recruitment plan with a button to apply, or the state of an application under
 * review. A `DistributeRecruitStore`, made once per screen from the route parameters, holds the
 * plan, the status and the actions. After loading, the presence of a plan chooses between `Plan`
 * and `Review`, and the status then decides which buttons they offer.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { showAlert } from "../../../core/dialogs/dialogs";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeRecruitPlanBean } from "../../../school/distribute/distributeBeans";
import {
  DistributeApplyStatusEnum,
  InviteSourceEnum,
} from "../../../school/distribute/distributeVocabulary";
import RichText from "../../../ui/html/RichText";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { DistributeRecruitStore } from "./DistributeRecruitStore";

/** Where a learner reads how to become a distributor, applies, and follows the application. */
export default function DistributeRecruitScreen(props: ScreenProps<"distributeRecruit">) {
  // The initializer function keeps one store for the life of the screen. A store made directly in
  // the body would be replaced on each render and lose what was loaded.
  const [store] = useState(() => new DistributeRecruitStore(globalRouter.getParams(props)));
  // `load`, `take` and, further down, `apply` are passed on without their store, so they must work
  // when called as bare functions. The render function takes nothing from `LoadedView` and reads
  // `store.plan` instead.
  return (
    <TitledPage isBottomSafe isWhite>
      <LoadedView load={store.load} take={store.take}>
        {() => (store.plan ? <Plan plan={store.plan} store={store} /> : <Review store={store} />)}
      </LoadedView>
    </TitledPage>
  );
}

interface Props {
  store: DistributeRecruitStore;
}

/**
 * Passes `source` alone, since an invitation concerns no particular thing.
 */
const invite = () => routeTo("distributeInvitePost", { source: InviteSourceEnum.INVITE_FRIEND });

/**
 * Having a plan doesn't mean that the user has yet to apply: with the status `SUCCESS` the same
 * text is shown, but the footer invites friends. Any other status offers the application. The
 * footer and slogan stay outside the scroll view, so a long plan can't push them off the screen.
 */
const Plan = ({ plan, store }: Props & { plan: DistributeRecruitPlanBean }) => (
  <>
    <ScrollView style={globalStyles.flex} showsVerticalScrollIndicator={false}>
      <View style={[column, styles.plan]}>
        <Text style={styles.title} role="heading">
          {plan.title}
        </Text>
        <RichText nodes={plan.content} />
      </View>
    </ScrollView>
    <SloganView needShowSchool />
    {store.status === DistributeApplyStatusEnum.SUCCESS ? (
      <FooterButton title="邀请好友加入" onSubmit={invite} />
    ) : (
      <FooterButton title="申请成为分销员" onSubmit={store.apply} />
    )}
  </>
);

/**
 * Picture and wording know two states, waiting and not waiting, so any status but `WAIT` reads as
 * a refusal. The buttons ask for `REJECT` itself, so another status would show the refusal without
 * them. When applications are closed, the second button is faded and disabled, but the reason for
 * the refusal can still be read.
 */
const Review = ({ store: { status, refuseReason, isOpenApply, apply } }: Props) => {
  const isWaiting = status === DistributeApplyStatusEnum.WAIT;
  return (
    <ScrollView contentContainerStyle={styles.review} showsVerticalScrollIndicator={false}>
      <Image
        picture={isWaiting ? "module_distribute_status_check" : "module_distribute_status_fail"}
        style={styles.picture}
      />
      <Text style={styles.state} role="heading">
        {isWaiting ? "审核中" : "审核失败"}
      </Text>
      <Text style={styles.hint}>
        {isWaiting ? "您的申请已提交正在审核中，请耐心等待～" : "您的申请被驳回，请重新提交~"}
      </Text>
      {status === DistributeApplyStatusEnum.REJECT ? (
        <View style={styles.buttons}>
          <Button
            type="ghost"
            style={styles.button}
            onPress={() => showAlert(refuseReason, "驳回原因")}
          >
            查看驳回原因
          </Button>
          <Button
            type="primary"
            style={[styles.button, !isOpenApply && globalStyles.faded]}
            disabled={!isOpenApply}
            onPress={apply}
          >
            重新提交
          </Button>
        </View>
      ) : null}
      <SloganView needShowSchool />
    </ScrollView>
  );
};

/**
 * The two buttons and their gap take 153 + 15 + 153 = 321 in width, besides the 15 of padding on
 * each side. The radius of 22 is half the button's height, which rounds its ends fully.
 */
const styles = ScaledStyleSheet.create({
  plan: { padding: 15 },
  title: { ...globalStyles.pageName, marginBottom: 12 },
  review: { alignItems: "center", paddingTop: 100, paddingHorizontal: 15 },
  picture: { width: 150, height: 150 },
  state: { ...globalStyles.pageName, marginTop: 16 },
  hint: {
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: globalColors.contentColor,
  },
  buttons: { flexDirection: "row", gap: 15, marginTop: 32 },
  button: { width: 153, height: 44, borderRadius: 22 },
});
