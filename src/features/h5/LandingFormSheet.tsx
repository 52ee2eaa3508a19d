/*
 * Shows the form in a bottom sheet: a close button, the fields in a scrolling area, and a button
 * that submits. The answers and all checks belong to the LandingFormStore; the sheet only closes
 * itself when told to.
 */
import { useWindowDimensions, View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Button } from "../../ui/kit/Button";
import { FieldScroll } from "../../ui/kit/FieldScroll";
import { Image } from "../../ui/kit/Image";
import { Touchable } from "../../ui/kit/Touchable";
import { LandingField } from "./LandingField";
import type { LandingFormStore } from "./LandingFormStore";

interface Props {
  form: LandingFormStore;
  close: () => void;
}

/** Asks for whatever the school wants to know of a visitor. */
export function LandingFormSheet({ form, close }: Props) {
  const { height } = useWindowDimensions();
  // False means that an answer was refused or the form was already accepted, and the sheet stays
  // open.
  const submit = async () => {
    if (await form.submit()) close();
  };
  return (
    <View style={styles.sheet}>
      <Touchable style={styles.close} onPress={close} label="关闭">
        <Image picture="module_h5_close" style={styles.closeIcon} />
      </Touchable>
      <FieldScroll style={{ maxHeight: height * 0.6 }}>
        {form.answers.map((answer) => (
          <LandingField key={answer.field.id} answer={answer} />
        ))}
      </FieldScroll>
      <Button type="primary" style={styles.button} onPress={submit}>
        {form.title}
      </Button>
    </View>
  );
}

/**
 * The close button's margin of -17 cancels the sheet's padding, and its own padding of 17 puts the
 * icon back in line. The touch area thus grows from 18 to 52.
 */
const styles = ScaledStyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingHorizontal: 17,
    paddingBottom: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: "#fff",
  },
  close: { alignSelf: "flex-end", marginRight: -17, padding: 17 },
  closeIcon: { width: 18, height: 18 },
  button: { height: 44, marginTop: 8, borderRadius: 22 },
});
