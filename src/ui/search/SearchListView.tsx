/*
 * Lists what a search found, one page of results at a time. `RefreshListView` asks for a page by
 * number, the server's answer is turned into beans of the given class, and `ItemView` draws each
 * of them. A failed request rejects the fetch and is left to the list to handle. When nothing is
 * found, a picture and a hint take the list's place.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import { type BeanClass, pageOf } from "../../core/beans";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CommonApi } from "../../school/common/CommonApi";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { RefreshListView } from "../list/RefreshListView";
import { useReadOut } from "../states/useReadOut";

interface Props<Bean extends object> {
  /**
   * The text that was searched for, which may differ from what the box holds by now.
   */
  searchText: string;
  /** A `SearchType`. */
  type: number;
  courseType?: number | string;
  /** What is found, and how it is drawn. */
  bean: BeanClass<Bean>;
  ItemView: ComponentType<{ data: Bean }>;
}

/** The usual results of a search page. */
export const SearchListView = <Bean extends object>({
  searchText,
  type,
  courseType,
  bean,
  ItemView,
}: Props<Bean>) => (
  <RefreshListView
    isOnWhite
    staysOnReturn
    isOfLearner
    isNeedSlogan={false}
    refreshKeys={PAY_END_EVENT}
    onFetch={async (page) =>
      pageOf(bean, await CommonApi.getList(page, type, searchText, courseType))
    }
    renderItem={({ item }) => <ItemView data={item} />}
    placeHolderProps={{ emptyView: NothingFound }}
  />
);

/**
 * Used both for the visible hint and for `useReadOut`, so the two cannot drift apart.
 */
const NOTHING = "没有搜索到您想要的，换个词试试吧";

/**
 * Handed to the list as a component and not as an element, so its hook runs when the list mounts
 * it.
 */
function NothingFound() {
  useReadOut(NOTHING);
  return (
    <View style={styles.empty}>
      <Image picture="module_course_empty_page" style={styles.picture} />
      <Text style={styles.text}>{NOTHING}</Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  empty: { alignItems: "center", paddingTop: 75 },
  picture: { width: 295, height: 150 },
  text: { marginTop: 15, fontSize: 14, color: globalColors.quietColor },
});
