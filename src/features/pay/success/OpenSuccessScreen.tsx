/*
 * Confirms that a membership or a package of papers is open, with one button to the place where it
 * can be used. The route's type picks one of two fixed sets of wording and target. The button goes
 * back or replaces this page, so the success page isn't left behind in the history.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { SuccessPage } from "../../../ui/page/SuccessPage";

const VIP = {
  describe: "开通成功！返回会员专区查看我的会员",
  btn: "会员专区",
  route: "vip",
} as const;

const PAPERS = {
  describe: "解锁成功！前往真题套卷做题吧~",
  btn: "真题套卷",
  route: "practisePaper",
} as const;

/** A membership or a package of papers has been bought. */
export default function OpenSuccessScreen(props: ScreenProps<"openSuccess">) {
  const { type } = globalRouter.getParams(props);
  // The type may come from an address as text, hence Number. A missing type gives NaN, which
  // equals no enum value, so VIP is the fallback.
  const { describe, btn, route } = Number(type) === ShopTypeEnum.PAPER_PACKAGE ? PAPERS : VIP;
  // If the page where it was bought is still open below, the learner goes back to it.
  const open = () =>
    globalRouter.covers(route) ? globalRouter.goBack() : globalRouter.replace(route);
  return (
    <SuccessPage picture="module_vip_tag_success">
      <Text style={styles.text}>{describe}</Text>
      <Button type="ghost" style={styles.button} onPress={open}>
        {btn}
      </Button>
    </SuccessPage>
  );
}

const styles = ScaledStyleSheet.create({
  text: { textAlign: "center", fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  button: { minWidth: 160, marginTop: 32 },
});
