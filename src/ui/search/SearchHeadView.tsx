/*
 * Draws something that looks like a search field but takes no typing: a press opens the search
 * page at `url`. A given `type` travels along as route parameters, together with the course type
 * derived from it; without one the route gets no parameters.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import type { RouteName } from "../../core/router/routes";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SearchType } from "../../school/common/constants";
import { NewCourseTypeEnum } from "../../school/course/periodVocabulary";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** Search pages that take what to look for. */
type SearchRoute = {
  /**
   * Keeps a route name that ends in `Search` or `_search` and turns others into `never`, which
   * vanishes from the union when the type is indexed by `RouteName`. A name such as `goodsDetail`
   * is thus refused at compile time.
   */
  [Name in RouteName]: Name extends `${string}Search` | `${string}_search` ? Name : never;
}[RouteName];

interface Props {
  /** The route of the search page. */
  url: SearchRoute;
  placeholder: string;
  /** What the search page shall look for. */
  type?: number;
  /**
   * Applied after the row's own style, so it can override the height, padding or background.
   */
  style?: StyleProp<ViewStyle>;
}

/** Looks like a search box and opens the page that has one. */
export const SearchHeadView = ({ url, placeholder, type, style }: Props) => (
  <View style={[styles.row, style]}>
    <Touchable
      style={styles.box}
      onPress={() => routeTo(url, type === undefined ? undefined : paramsOf(type))}
    >
      <Image picture="module_common_search_icon" style={styles.icon} />
      <Text style={styles.text} numberOfLines={1}>
        {placeholder}
      </Text>
    </Touchable>
  </View>
);

/**
 * Search types whose course type is a different constant. A type without an entry stands for
 * itself.
 */
const COURSE_TYPES: Record<number, number> = {
  [SearchType.PUBLIC]: NewCourseTypeEnum.PUBLIC_COURSE,
  [SearchType.CLASS]: NewCourseTypeEnum.CLASS_COURSE,
};

/**
 * For `SearchType.PUBLIC` this gives that value as `type` and `PUBLIC_COURSE` as `courseType`; an
 * unlisted 7 would give 7 for both. The caller compares with `undefined`, so a type of 0 still
 * gets its parameters.
 */
const paramsOf = (type: number) => ({ type, courseType: COURSE_TYPES[type] ?? type });

const styles = ScaledStyleSheet.create({
  row: { height: 44, justifyContent: "center", paddingHorizontal: 15, backgroundColor: "#fff" },
  box: {
    ...globalStyles.rowItemCenter,
    height: 37,
    paddingHorizontal: 12,
    borderRadius: 18.5,
    backgroundColor: globalColors.backgroundColor,
  },
  icon: { width: 16, height: 16, marginRight: 8 },
  text: { flex: 1, fontSize: 14, color: globalColors.quietColor },
});
