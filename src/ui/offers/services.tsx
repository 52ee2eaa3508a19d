/*
 * Opens a bottom sheet with a course's services, 30 apart, each an icon and a name with its
 * description beneath. `showOfferSheet` supplies the sheet and the scrolling list, and this code
 * only says how a row looks. The row without its description is exported by itself and sets no
 * outer padding.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { ServiceBean } from "../../school/course/CourseInfoBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { showOfferSheet } from "./showOfferSheet";

/**
 * A missing list still opens the sheet, with its title and no rows. The default stands in for
 * undefined only, not for null.
 */
export const showServiceAlert = (data: readonly ServiceBean[] = []) =>
  showOfferSheet({
    title: "服务",
    data,
    sepSize: 30,
    renderItem: (service) => <ServiceItem data={service} />,
  });

interface Props {
  data: ServiceBean;
}

/**
 * For `Text`, 0 lines means no limit, so a long name wraps unless `isOneLine` cuts it to one.
 */
export const SimpleServiceItem = ({ data, isOneLine }: Props & { isOneLine?: boolean }) => (
  <View style={styles.service}>
    <Image picture="module_course_ic_item_service" style={styles.icon} />
    <Text style={styles.name} numberOfLines={isOneLine ? 1 : 0}>
      {data.name}
    </Text>
  </View>
);

const ServiceItem = ({ data }: Props) => (
  <View style={styles.item}>
    <SimpleServiceItem data={data} />
    <Text style={styles.description}>{data.description}</Text>
  </View>
);

/**
 * The description's left margin of 18 is the icon's width of 14 plus its margin of 4, so it starts
 * exactly below the name. Change them together.
 */
const styles = ScaledStyleSheet.create({
  service: { ...globalStyles.rowItemCenter, maxWidth: "100%" },
  icon: { width: 14, height: 14, marginRight: 4 },
  name: {
    flexShrink: 1,
    fontSize: 13,
    lineHeight: 20,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  item: { paddingHorizontal: 15 },
  description: { ...globalStyles.contentLine, marginTop: 6, marginLeft: 18 },
});
