/*
 * Loads a document's record and the address of its file together, then shows the record above and
 * the file below. On an iPhone the file stands in a web page inside the screen. Elsewhere it is
 * handed to openFile, once by itself when the screen gains focus and then on each press of a
 * button. Where the address is empty, the file part is left out and the head stands alone.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { ScrollView, View } from "react-native";
import type { Id } from "../../../core/beans";
import { formatTime } from "../../../core/dates/format";
import { openFile } from "../../../core/host/openFile";
import { isIOS } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { ShareContentType } from "../../../school/share/ShareApi";
import { WebPage } from "../../../ui/html/WebPage";
import { Button } from "../../../ui/kit/Button";
import { FoldedText } from "../../../ui/kit/FoldedText";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";
import { ShareButton } from "../../../ui/share/ShareButton";
import { LoadedView } from "../../../ui/states/LoadedView";
import { type DocumentBean, LibraryApi } from "../LibraryApi";
import { openOnce } from "./openOnce";

/** A document: what it is about, and the file itself. */
export default function LibraryDetailScreen(props: ScreenProps<"libraryDetail">) {
  const { id = 0 } = globalRouter.getParams(props);
  const load = async () => {
    // Neither request needs the other's answer, so both start at once. Promise.all rejects as soon
    // as one fails, so a failed request for the address also keeps the record from being shown.
    const [document, file] = await Promise.all([
      LibraryApi.getLibraryDetail(id),
      LibraryApi.getLibraryFileDownload(id),
    ]);
    return { document, file };
  };
  return (
    <TitledPage rightView={<ShareButton id={id} type={ShareContentType.DOCUMENT} />} isWhite>
      <LoadedView staysOnReturn load={load}>
        {({ document, file }) => (
          <View style={[globalStyles.flex, column]}>
            <Head document={document} />
            {file ? <File id={id} uri={file} /> : null}
          </View>
        )}
      </LoadedView>
    </TitledPage>
  );
}

interface FileProps {
  id: Id;
  uri: string;
}

/**
 * WebPage takes the props whole as its source, while FileElsewhere gets them spread out.
 */
const File = (file: FileProps) =>
  isIOS() ? <WebPage source={file} /> : <FileElsewhere {...file} />;

/** Only an iPhone shows documents inside a page. Elsewhere the file opens by itself, and later by a button. */
function FileElsewhere({ id, uri }: FileProps) {
  // A ref and not state, since noting that the file was opened needs no new render.
  const hasOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // Focus comes again on each return to this screen, and without the flag the file would open
      // again each time. The flag is set even where openOnce chooses not to open, so from then on
      // only the button opens the file.
      if (!hasOpened.current) openOnce(id, uri);
      hasOpened.current = true;
    }, [id, uri]),
  );
  // A press calls openFile directly and not through openOnce, which could decide to skip it.
  return (
    <Button type="ghost" style={styles.open} onPress={() => openFile({ uri })}>
      打开文档
    </Button>
  );
}

/**
 * The views shown are a sum: a browse_base of 100 and a browse_num of 7 read as 107.
 */
const Head = ({ document }: { document: DocumentBean }) => (
  <ScrollView style={styles.head} contentContainerStyle={styles.lines}>
    <Text style={styles.name} role="heading">
      {document.name}
    </Text>
    <Text style={styles.line}>
      {itn("author")}：{document.author}
    </Text>
    <Text style={styles.line}>
      {formatTime(document.created_at, "yyyy/MM/dd hh:mm")} |{" "}
      {itn("browser_fmt", { number: document.views() })}
    </Text>
    {document.instruction ? (
      <FoldedText isOneWay style={styles.instruction}>
        {document.instruction}
      </FoldedText>
    ) : null}
  </ScrollView>
);

const styles = ScaledStyleSheet.create({
  // On an iPhone a long text leaves the file in sight below.
  head: { flexGrow: 0, marginBottom: 15, ios: { maxHeight: "60%" } },
  lines: { gap: 6, padding: 15, paddingBottom: 0 },
  name: { fontSize: 20, lineHeight: 28, fontWeight: "bold", color: globalColors.titleColor },
  line: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  open: { alignSelf: "flex-start", margin: 15, marginTop: 0, paddingHorizontal: 24 },
  instruction: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
});
