import type { ComponentType, Ref } from "react";
import { Image, View } from "react-native";
import { pageOf } from "../../core/beans";
import { image } from "../../core/pictures/images";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CommonApi } from "../../school/common/CommonApi";
import { Text } from "../kit/Text";
import { type RefreshListHandle, RefreshListView } from "../list/RefreshListView";

interface Props {
  searchText: string;
  /** A `SearchType`. */
  type: number;
  courseType?: number | string;
  /** Draws a row from the server's record. */
  ItemView: ComponentType<{ data: object }>;
  ref?: Ref<RefreshListHandle>;
}

/** The usual results of a search page. */
export const SearchListView = ({ searchText, type, courseType, ItemView, ref }: Props) => (
  <RefreshListView
    ref={ref}
    isNeedSlogan={false}
    onFetch={async (page) =>
      pageOf(Object, await CommonApi.getList(page, type, searchText, courseType))
    }
    renderItem={({ item }) => <ItemView data={item} />}
    placeHolderProps={{ emptyView: NothingFound }}
  />
);

const NothingFound = () => (
  <View style={styles.empty}>
    <Image source={image("module_course_empty_page")} style={styles.picture} alt="" />
    <Text style={styles.text}>没有搜索到您想要的，换个词试试吧</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  empty: { alignItems: "center", paddingTop: 75 },
  picture: { width: 295, height: 150 },
  text: { marginTop: 15, fontSize: 14, color: globalColors.supportColor },
});
