/*
 * Fetches the questionnaire once more by its code and shows its closing text. `Thanks` serves as
 * the outline, the failed view and the loaded view, so the layout stays the same and just the text
 * changes when the reply comes. A failed request therefore never looks as if the answers had been
 * lost.
 */
import { ScrollView } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { QuestionnaireApi } from "./QuestionnaireApi";

/** The school's thanks. Until they come, and where they don't, the page says that the answers were sent. */
export default function QuestionnaireSuccessScreen(props: ScreenProps<"questionnaireSuccess">) {
  const { code = "" } = globalRouter.getParams(props);
  // The route carries nothing but the code, so both the title and the text come from this request.
  // `finish_content` is a text here, because the store opens this page for `finish_page_type` 1;
  // for other types it opens the same field as an address.
  const load = async () => {
    const { title, finish_content } = await QuestionnaireApi.getQuestionnaireDetail({
      code_num: String(code),
    });
    globalRouter.setTitle(props, title);
    return finish_content;
  };
  return (
    <TitledPage title={itn("QuestionnaireSuccess")} isBottomSafe>
      <LoadedView load={load} outline={Thanks} failedView={() => <Thanks />}>
        {(text) => <Thanks text={text} />}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * A missing and an empty `text` both fall back to the standard message. The picture has that
 * message as its `alt` only when the school's own text stands below; otherwise a screen reader
 * would read the same words twice.
 */
const Thanks = ({ text }: { text?: string }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content} tabIndex={0}>
    <Image
      picture="module_questionnaire_success"
      style={styles.picture}
      alt={text ? itn("QuestionnaireSuccess") : ""}
    />
    <Text style={styles.text}>{text || itn("QuestionnaireSuccess")}</Text>
  </ScrollView>
);

/**
 * `flexGrow: 1` stretches the content over the whole page when the text is short, while a long
 * text can still grow past it and scroll.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: "#fff" },
  content: { ...globalStyles.center, flexGrow: 1, padding: 30, paddingBottom: 110 },
  picture: { width: 160, height: 160 },
  text: {
    ...formColumn,
    marginTop: 16,
    textAlign: "center",
    fontSize: 15,
    lineHeight: 24,
    color: globalColors.contentColor,
  },
});
