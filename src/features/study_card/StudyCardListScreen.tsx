/*
 * Draws the learner's used cards as a timeline, with a button below that leads to the exchange
 * form. LoadedView gets the cards from StudyCardApi.getList and hands them to the render function,
 * which picks either the empty state or one Card with a UsedCard row for each record.
 * StudyCardListRefresh is given as a renewal event, so that an exchange made on another screen can
 * bring the list up to date. The slogan and the button stand outside LoadedView and don't depend
 * on the outcome of the request.
 */
import { View } from "react-native";
import { formatTime } from "../../core/dates/format";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Text } from "../../ui/kit/Text";
import { Card } from "../../ui/page/Card";
import { FooterButton } from "../../ui/page/FooterButton";
import { SloganView } from "../../ui/page/SloganView";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { LoadedView } from "../../ui/states/LoadedView";
import { StudyCardApi, type UsedCardBean } from "./StudyCardApi";
import { StudyCardListRefresh } from "./studyCardEvents";

/** The cards that the learner has used, and the way to use another one. */
export default function StudyCardListScreen() {
  // The same route that the footer button opens, so the two have to change together.
  useNextScreens("studyCardExchange");
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={StudyCardApi.getList} renewOn={[StudyCardListRefresh]}>
        {(cards) =>
          cards.length === 0 ? (
            <EmptyStateView emptyText="暂无兑换记录" />
          ) : (
            <SloganWrapper style={styles.scroll}>
              <Card title="兑换记录">
                {cards.map((card, index) => (
                  <UsedCard
                    key={card.card_number}
                    card={card}
                    isLast={index === cards.length - 1}
                  />
                ))}
              </Card>
            </SloganWrapper>
          )
        }
      </LoadedView>
      <SloganView needShowSchool />
      <FooterButton
        title={itn("studyCardExchange")}
        onSubmit={() => routeTo("studyCardExchange")}
      />
    </TitledPage>
  );
}

/**
 * The left column is as high as the texts beside it, because a row stretches its children, so the
 * line with flex 1 fills what is left under the dot. The last card ends the timeline without a
 * line or bottom padding: of three cards, those at index 0 and 1 have them and the one at index 2
 * doesn't.
 */
const UsedCard = ({ card, isLast }: { card: UsedCardBean; isLast: boolean }) => (
  <View style={styles.row}>
    <View style={styles.time}>
      <View style={styles.dot} />
      {isLast ? null : <View style={styles.line} />}
    </View>
    <View style={[styles.texts, isLast && styles.last]}>
      <Text style={styles.text}>兑换时间：{formatTime(card.used_at, "yyyy.MM.dd hh:mm")}</Text>
      <Text style={styles.text}>卡号：{card.card_number}</Text>
      <Text style={styles.text}>商品内容：{card.title}</Text>
    </View>
  </View>
);

/**
 * The numbers depend on each other. The dot's centre is at 7 + 8 / 2 = 11, half the line height of
 * 22, so it sits level with the first line of text. The line starts 4 below its dot and reaches 3
 * into the next row, whose dot begins at 7, which leaves a gap of 4 there too.
 */
const styles = ScaledStyleSheet.create({
  scroll: { paddingHorizontal: 10 },
  row: { flexDirection: "row" },
  time: { width: 20, alignItems: "center" },
  dot: {
    width: 8,
    height: 8,
    marginTop: 7,
    borderRadius: 4,
    backgroundColor: globalColors.mainColor,
  },
  line: { flex: 1, width: 1, marginTop: 4, marginBottom: -3, backgroundColor: "#e5e5e5" },
  texts: { flex: 1, gap: 4, marginLeft: 6, paddingBottom: 22 },
  last: { paddingBottom: 0 },
  text: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
});
