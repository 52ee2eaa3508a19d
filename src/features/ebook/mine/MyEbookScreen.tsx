/*
 * Shows the learner's e-books in a grid and opens the one that is pressed. The list gets its pages
 * from `getMyEbooksList`, and an empty shelf offers a way to the shop. Pressing a book leads
 * through `open`, which picks the reader for the platform.
 */
import { useWindowDimensions } from "react-native";
import { NativeAction } from "../../../core/host/NativeAction";
import { isAndroid } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { WayOn } from "../../../ui/states/WayOn";
import { EbookApi, type MyEbookBean } from "../EbookApi";
import { openReader, readerAddress } from "../reader";

/** The e-books that the learner owns, as on a shelf. */
export default function MyEbookScreen() {
  // A column is added for every 180 of width, but there are at least three: 390 gives 2 and so 3,
  // while 1024 gives 5.
  const { width } = useWindowDimensions();
  return (
    <TitledPage isWhite>
      <RefreshListView
        numColumns={Math.max(3, Math.floor(width / 180))}
        contentContainerStyle={styles.shelf}
        placeHolderProps={{
          emptyText: "暂无数据~",
          children: <WayOn onPress={() => routeTo("ebook")}>去选书</WayOn>,
        }}
        onFetch={EbookApi.getMyEbooksList}
        renderItem={({ item }) => <Book book={item} />}
      />
    </TitledPage>
  );
}

/**
 * Android reads in the host, which gets the token and the school along with the address. Elsewhere
 * `openReader` needs just the id.
 */
function open({ id, name }: MyEbookBean): void {
  if (isAndroid()) {
    // The stores are read at the press and not when the shelf is drawn, so the token is the
    // current one.
    const { accountStore, campusStore } = globalStore;
    const school = String(campusStore.getSchoolId());
    NativeAction.toNativeAndroidEBook(name, readerAddress(id), accountStore.getToken(), school);
  } else {
    openReader(id);
  }
}

const Book = ({ book }: { book: MyEbookBean }) => (
  <Touchable style={styles.book} onPress={() => open(book)}>
    <Cover url={book.cover_img} style={styles.cover} />
    <Text style={styles.name} numberOfLines={1}>
      {book.name}
    </Text>
  </Touchable>
);

/**
 * The shelf's padding of 9 and a book's margin of 6 make 15 at the edges, against 12 between two
 * books. A cover takes its height from its width: 100 wide is 140 high.
 */
const styles = ScaledStyleSheet.create({
  shelf: { paddingHorizontal: 9, paddingTop: 15 },
  book: { marginHorizontal: 6, marginBottom: 18 },
  cover: { width: "100%", height: "auto", aspectRatio: 5 / 7 },
  name: {
    marginTop: 8,
    textAlign: "center",
    fontSize: 13,
    lineHeight: 18,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
});
