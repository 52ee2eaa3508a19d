/*
 * Lays out the frame that pages with a short form share: an optional heading with a hint, the
 * caller's fields, then the button. It keeps no values and checks none; that is left to the page
 * that passes the fields and `onSubmit`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Form } from "../../../ui/kit/Form";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";

interface Props {
  title?: string;
  /** Stand above the fields. */
  heading?: string;
  /**
   * Drawn only together with a heading; alone it doesn't appear.
   */
  hint?: string;
  submitText: string;
  /**
   * Given to both the form and the button, so it can be called by either. Its result isn't used
   * here, which lets an async function be passed; the caller has to deal with its failures.
   */
  onSubmit: () => unknown;
  children: ReactNode;
}

/** A page with a few fields and one button. */
export const AccountForm = ({ title, heading, hint, submitText, onSubmit, children }: Props) => (
  <TitledPage title={title} isBottomSafe>
    <Form onSubmit={onSubmit} style={styles.page} contentContainerStyle={styles.column}>
      {heading ? (
        <View style={styles.head}>
          <Text role="heading" style={styles.heading}>
            {heading}
          </Text>
          {hint ? <Text style={styles.hint}>{hint}</Text> : null}
        </View>
      ) : null}
      {children}
      <Button type="primary" style={styles.submit} onPress={onSubmit}>
        {submitText}
      </Button>
    </Form>
  </TitledPage>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  column: {
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    paddingHorizontal: 28,
    paddingBottom: 30,
  },
  head: { gap: 8, paddingTop: 44, paddingBottom: 14 },
  heading: { fontSize: 22, lineHeight: 30, fontWeight: "bold", color: globalColors.titleColor },
  hint: { fontSize: 14, lineHeight: 20, color: globalColors.quietColor },
  submit: { height: 44, marginTop: 30, borderRadius: 22 },
});
