/*
 * Draws one row of the library list and decides where a press leads. A press passes requireSignIn
 * first, and only then does open count the view and leave the list. Where it goes depends on the
 * platform and on whether the document has a file address.
 */
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { formatTime } from "../../../core/dates/format";
import { errand } from "../../../core/errand";
import { NATIVE_PATH } from "../../../core/host/hostVocabulary";
import { NativeAction } from "../../../core/host/NativeAction";
import { openLink } from "../../../core/host/openLink";
import { isAndroid, isWeb } from "../../../core/platform/platform";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { CardFrame } from "../../../ui/cards/CardFrame";
import { Image } from "../../../ui/kit/Image";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { documentPicture } from "../documentPicture";
import { type DocumentBean, LibraryApi } from "../LibraryApi";

/** A document in the list. */
export const LibraryItem = ({ data: document }: { data: DocumentBean }) => {
  // The lookup ignores case, so PDF and pdf find the same picture. An ending without one, such as
  // txt, gives undefined and is written out as TXT in the picture's place.
  const picture = documentPicture(document.file_ext);
  return (
    <CardFrame onPress={() => requireSignIn() && open(document.id)} style={styles.row}>
      <View style={styles.place}>
        {picture ? (
          <Image picture={picture} style={styles.picture} />
        ) : (
          <Text style={styles.ending} numberOfLines={1}>
            {document.file_ext.toUpperCase()}
          </Text>
        )}
      </View>
      <View style={styles.column}>
        <Text style={styles.name} numberOfLines={1}>
          {document.name}
        </Text>
        <Text style={styles.note} numberOfLines={1}>
          {itn("author")}：{document.author}
        </Text>
        <View style={styles.foot}>
          <Text style={styles.note}>{formatTime(document.created_at, "yyyy/MM/dd hh:mm")}</Text>
          <Text style={styles.note}>{itn("browser_fmt", { number: document.views() })}</Text>
        </View>
        <SplitLinePosition />
      </View>
    </CardFrame>
  );
};

/** Browsers open the file itself where there is one, Android the host's own page for it. */
const open = errand(async (here, id: Id) => {
  // Only a browser asks for the address, so on phones file stays empty and the openLink branch
  // isn't taken. A request that fails rejects here, before the view is counted or a page is
  // opened.
  const file = isWeb() ? await LibraryApi.getLibraryFileDownload(id) : "";
  // The count is sent before the learner is led away. Its empty catch keeps a failed count from
  // ending as an unhandled rejection, and the way out doesn't depend on it.
  here(() => {
    // Nobody waits for the count.
    LibraryApi.addLibraryPv(id).catch(() => {});
    // The order matters: a browser without a file address falls through to the app's own detail
    // page, which is also where an iPhone goes. On Android, document 20012 opens the host's page
    // with { id: 20012 }.
    if (file) openLink(file);
    else if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.LIBRARY_DETAIL_PATH, { id });
    else routeTo("libraryDetail", { id });
  });
  // Until the host's page has slid in, a second tap would open it twice.
  await globalRouter.pageStands();
});

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  column: { flex: 1, paddingVertical: 15 },
  place: {
    ...globalStyles.center,
    width: 44,
    height: 44,
    marginTop: 18,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  picture: { width: 32, height: 32 },
  ending: { fontSize: 11, fontWeight: "bold", color: globalColors.quietColor },
  name: globalStyles.cardTitle,
  note: { marginTop: 3, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  foot: { flexDirection: "row", justifyContent: "space-between", gap: 10 },
});
