/*
 * Lays out a fixed list of questions and answers under a title. Nothing is fetched and no state is
 * kept, so a change to the rules means a change to the array.
 */
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TextTitleView } from "../../../ui/page/TextTitleView";
import { TitledPage } from "../../../ui/page/TitledPage";

/**
 * Each entry is a question followed by its answer. `as const` makes them pairs of fixed length, so
 * taking them apart below yields two strings. The question also serves as the React key and must
 * therefore be unique. The marks "Q：" and "A：" are added when drawing.
 */
const RULES = [
  ["什么是多人拼团？", "多人拼团是指多人一起下单购买，每个人都能享受比平时单独购买更低的价格。"],
  ["谁是团长？怎样成为团长？", "开团并第一个完成支付的人就是团长。"],
  ["谁是团员？怎样成为团员？", "通过团长分享的链接进入该团并完成支付的人就是团员。"],
  [
    "怎样才算拼团成功？",
    "开团后可以通过各分享平台邀请好友参团，在拼团有效期内达到规定人数，拼团就成功了。",
  ],
  [
    "拼团失败了怎么办？",
    "在拼团有效期内没有达到规定人数，拼团就会失败，支付的款项将自动原路退回，到账时间以支付渠道为准。",
  ],
  [
    "拼团过程中可以申请退款吗？",
    "等待成团期间不能申请退款；拼团成功后，如有售后问题可以申请退款。",
  ],
] as const;

/** How group buying goes, in questions and answers. */
export default function GroupTheWayIntroduceScreen() {
  return (
    <TitledPage isBottomSafe>
      <SloganWrapper isNeedSlogan style={styles.page}>
        <View style={[column, styles.content]}>
          <TextTitleView title="拼团规则说明" />
          {RULES.map(([question, answer]) => (
            <View key={question}>
              <Text style={styles.question} role="heading">
                Q：{question}
              </Text>
              <Text style={styles.answer}>A：{answer}</Text>
            </View>
          ))}
        </View>
      </SloganWrapper>
    </TitledPage>
  );
}

/**
 * The gap of 24 parts one pair from the next, while the margin of 6 keeps an answer close to its
 * question.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  content: { gap: 24, paddingVertical: 24, paddingHorizontal: 15 },
  question: { fontSize: 15, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  answer: { marginTop: 6, fontSize: 14, lineHeight: 24, color: globalColors.contentColor },
});
