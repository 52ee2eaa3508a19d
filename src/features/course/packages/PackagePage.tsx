/*
 * Lays out a loaded package from top to bottom: cover, prices and name, the services, the included
 * courses, then the description. Everything but the description comes straight from the bean on
 * the first render. The description is HTML and waits for a timer, so the rest of the page doesn't
 * depend on it.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { isAndroid } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { PackageCourseDetailBean } from "../../../school/course/offerBeans";
import RichText from "../../../ui/html/RichText";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { DetailHead, DetailPrices } from "../../../ui/offers/DetailHead";
import { OfferRow } from "../../../ui/offers/OfferRow";
import { showServiceAlert } from "../../../ui/offers/services";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { PackageIncludeCourseItem } from "./PackageIncludeCourseItem";

/**
 * The services row is left out when the list is empty. Otherwise the names are joined into one
 * line, so two names A and B read "A · B", and a tap shows the whole list, since the line is cut
 * where it doesn't fit. The course rows are keyed by course_id, which therefore has to be unique
 * within a package.
 */
export const PackagePage = ({ item }: { item: PackageCourseDetailBean }) => (
  <SloganWrapper>
    <View style={column}>
      <DetailHead cover={item.cover_img} shape="low">
        <View style={styles.head}>
          <DetailPrices
            price={item.price}
            former={item.sale_money}
            fontSize={18}
            note={`${item.sales_num}人报名`}
          />
          <Text style={styles.name} role="heading">
            {item.package_name}
          </Text>
          <View style={styles.count}>
            <Image picture="module_course_ic_package_course" style={styles.tag} alt="课程包" />
            <Text style={styles.countText}>包含{item.course_total}门课程</Text>
          </View>
        </View>
      </DetailHead>
      {item.course_service.length > 0 ? (
        <View style={styles.services}>
          <OfferRow label="服务" onPress={() => showServiceAlert(item.course_service)}>
            <Text style={styles.service} numberOfLines={1}>
              {item.course_service.map(({ name }) => name).join(" · ")}
            </Text>
          </OfferRow>
        </View>
      ) : null}
      <TitleContainer
        title={
          <Text style={styles.title} role="heading" aria-level={2}>
            包含课程<Text style={styles.hint}>（已报名课程无需重复付费）</Text>
          </Text>
        }
        rootStyle={styles.courses}
        contentStyle={styles.list}
      >
        {item.package_course_items.map((course) => (
          <PackageIncludeCourseItem key={course.course_id} data={course} />
        ))}
      </TitleContainer>
      <TitleContainer title="课程包详情">
        <Description html={item.detail} />
      </TitleContainer>
    </View>
  </SloganWrapper>
);

/** Drawn once the page has slid in, since its height can only be measured then. */
function Description({ html }: { html: string }) {
  const [isReady, setReady] = useState(false);
  // The empty dependency list starts the wait once per mount. If html changes after that, the new
  // text is drawn at once, without a second wait.
  useEffect(() => {
    // The wait is 1200 ms on Android and 300 ms elsewhere. Shortening it risks measuring the
    // height while the page is still moving.
    const timer = setTimeout(() => setReady(true), isAndroid() ? 1200 : 300);
    // Leaving the page before the time is up cancels the timer, so no state is set on an unmounted
    // component.
    return () => clearTimeout(timer);
  }, []);
  return isReady ? <RichText nodes={html} htmlBackgroundColor="#fff" /> : null;
}

/**
 * The count is a pill: its radius of 13 is half its height of 26, so the two have to change
 * together.
 */
const styles = ScaledStyleSheet.create({
  head: { gap: 10, padding: 15, backgroundColor: "#fff" },
  name: globalStyles.pageName,
  count: {
    ...globalStyles.rowItemCenter,
    alignSelf: "flex-start",
    gap: 6,
    height: 26,
    paddingLeft: 6,
    paddingRight: 12,
    borderRadius: 13,
    backgroundColor: globalColors.backgroundColor,
  },
  tag: { width: 42, height: 18 },
  countText: { fontSize: 12, color: globalColors.contentColor },
  services: { backgroundColor: "#fff" },
  service: { flex: 1, fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
  title: { marginLeft: 15, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  hint: { fontSize: 12, fontWeight: "normal", color: globalColors.quietColor },
  courses: { paddingBottom: 0 },
  // The rows have margins of their own.
  list: { marginTop: 0, marginHorizontal: 0 },
});
