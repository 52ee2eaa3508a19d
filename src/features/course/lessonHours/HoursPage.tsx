/*
 * Draws the body of a package's page: cover and prices, name with its kind, term and key facts,
 * then the hours of each subject and the introduction. It gets the loaded package and keeps no
 * state. Facts that the school doesn't know disappear together with their separators, so
 * incomplete packages leave no gaps.
 */
import { View } from "react-native";
import { getStartAndEndTimeString } from "../../../core/dates/ranges";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { getClassPackageTypeName } from "../../../school/course/courseLabels";
import { TeachingTypeText } from "../../../school/course/courseVocabulary";
import type { ClassPackageDetailBean } from "../../../school/course/offerBeans";
import RichText from "../../../ui/html/RichText";
import { TagText } from "../../../ui/kit/TagText";
import { Text } from "../../../ui/kit/Text";
import { DetailHead, DetailPrices } from "../../../ui/offers/DetailHead";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitleContainer } from "../../../ui/page/TitleContainer";

/**
 * The one `dispatch_type` that has no dates; with other values the term is read from the start and
 * end times.
 */
const FOR_EVER = 1;

/**
 * With `dispatch_type` 1 the two times are ignored, whatever they hold.
 */
const validText = (item: ClassPackageDetailBean): string =>
  item.dispatch_type === FOR_EVER
    ? "长期可用"
    : getStartAndEndTimeString(item.dispatch_start_time, item.dispatch_end_time, "yyyy/MM/dd");

/**
 * The number of buyers is the sum of two fields: 3 sales and a base of 100 show as 103. Both must
 * be numbers, or `+` would join them as text. The subjects of a package are keyed by name, so a
 * name may occur once in it.
 */
export const HoursPage = ({ item }: { item: ClassPackageDetailBean }) => (
  <SloganWrapper>
    <View style={column}>
      <DetailHead cover={item.cover_img}>
        <View style={styles.head}>
          <DetailPrices
            price={item.sale_price}
            former={item.original_price}
            fontSize={17}
            note={`${item.sales_num + item.sales_base}人购买`}
          />
          <TagText
            tags={[
              <View key="kind" style={styles.tag}>
                <Text style={styles.tagText}>{getClassPackageTypeName(item.sign_type)}</Text>
              </View>,
            ]}
            lineHeight={adapterSize(24)}
            style={styles.name}
            role="heading"
          >
            {item.name}
          </TagText>
          <Text style={styles.line}>可用时间： {validText(item)}</Text>
          <Facts facts={[TeachingTypeText[item.teaching_type], `${item.pack_num}课时`]} />
          <Facts facts={[item.classify_name, item.grade_name]} />
        </View>
      </DetailHead>
      <TitleContainer title="课时明细" contentStyle={styles.hours}>
        {item.pack_item.map(({ sub_name, class_hours }) => (
          <View key={sub_name} style={globalStyles.rowItemBetweenCenter}>
            <Text style={styles.subject}>{sub_name}</Text>
            <Text style={styles.line}>{class_hours}课时</Text>
          </View>
        ))}
      </TitleContainer>
      <TitleContainer title="课时包介绍">
        <RichText nodes={item.content_detail} htmlBackgroundColor="#fff" />
      </TitleContainer>
    </View>
  </SloganWrapper>
);

/** What is known, side by side. */
function Facts({ facts }: { facts: readonly (string | undefined)[] }) {
  // Drops undefined as well as empty strings. A teaching type without a text is undefined and
  // vanishes here, whereas the number of hours is never empty, so the first row has at least that.
  const known = facts.filter(Boolean);
  // Returning null matters for the layout: the head sets a gap of 8 between its children, and an
  // empty row would take up one more.
  if (known.length === 0) return null;
  // Filtering comes before numbering, so the first known fact has the index 0 and no separator
  // before it. If just the grade is known, it stands alone. The texts serve as keys, so two facts
  // of a row must not be equal.
  return (
    <View style={styles.facts}>
      {known.map((fact, index) => (
        <View key={fact} style={styles.facts}>
          {index > 0 ? <View style={styles.separator} /> : null}
          <Text style={styles.fact} numberOfLines={1}>
            {fact}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * `facts` styles both the row and each pair of separator and fact, which puts 8 on either side of
 * the line. Row, pair and fact can all shrink, so a long fact is cut to one line instead of
 * pushing others out. The line height 24 of `name` is also passed to `TagText` as a number; change
 * both together.
 */
const styles = ScaledStyleSheet.create({
  head: { gap: 8, padding: 15, backgroundColor: "#fff" },
  name: { fontSize: 18, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  tag: {
    height: 18,
    justifyContent: "center",
    marginRight: 6,
    paddingHorizontal: 5,
    borderRadius: 3,
    backgroundColor: globalColors.mainColorLight1,
  },
  tagText: { fontSize: 11, color: globalColors.mainTextColor },
  line: globalStyles.contentLine,
  facts: { ...globalStyles.rowItemCenter, flexShrink: 1, gap: 8 },
  fact: { ...globalStyles.contentLine, flexShrink: 1 },
  separator: { width: 1, height: 11, backgroundColor: globalColors.splitLineDark },
  hours: { gap: 12 },
  subject: {
    flexShrink: 1,
    marginRight: 12,
    fontSize: 14,
    lineHeight: 20,
    color: globalColors.titleColor,
  },
});
