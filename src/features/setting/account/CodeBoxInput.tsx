import { useEffect, useRef, useState } from "react";
import { type TextInputInstance, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { digitsIn } from "../../../core/text/typedNumber";
import { Text, TextInput } from "../../../ui/kit/Text";

interface Props {
  value: string;
  /** The school has refused this code. */
  isWrong: boolean;
  onChange: (code: string) => void;
}

const LENGTH = 6;
const PLACES = [...Array(LENGTH).keys()];

/** The digits of an SMS code, each in a box of its own. They are typed into an invisible field above the boxes. */
export function CodeBoxInput({ value, isWrong, onChange }: Props) {
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInputInstance>(null);
  useEffect(() => {
    if (isWrong) field.current?.focus();
  }, [isWrong]);
  return (
    <View style={styles.boxes}>
      {PLACES.map((place) => {
        const isNext = isFocused && place === Math.min(value.length, LENGTH - 1);
        return (
          <View
            key={place}
            style={[styles.box, isNext && styles.next, isWrong && styles.wrong]}
            aria-hidden
          >
            <Text style={styles.digit}>{value[place]}</Text>
          </View>
        );
      })}
      <TextInput
        ref={field}
        style={styles.field}
        value={value}
        // No `maxLength`: it would cut off the end of a pasted code.
        onChangeText={(text) => onChange(nextCode(value, text, isWrong))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoFocus
        caretHidden
        keyboardType="number-pad"
        autoComplete="one-time-code"
        aria-label="验证码"
        aria-invalid={isWrong}
      />
    </View>
  );
}

/** The code after an input. A pasted code replaces the old one, and so does the first digit after a wrong code. */
export function nextCode(before: string, text: string, isWrong = false): string {
  const digits = digitsIn(text);
  const added = digits.startsWith(before) ? digits.slice(before.length) : "";
  const isAnew = added.length >= LENGTH || (isWrong && added !== "");
  return (isAnew ? added : digits).slice(0, LENGTH);
}

const styles = ScaledStyleSheet.create({
  boxes: { ...globalStyles.rowItemBetweenCenter, marginTop: 30 },
  box: {
    ...globalStyles.center,
    width: 42.5,
    height: 42.5,
    borderBottomWidth: 1,
    borderBottomColor: "#ccc",
  },
  next: { borderBottomColor: globalColors.mainColor },
  wrong: { borderBottomColor: globalColors.redPoint },
  digit: { fontSize: 20, lineHeight: 28, color: globalColors.titleColor },
  // Not 0: an iPhone would then let touches pass through the field.
  field: { position: "absolute", top: -20, bottom: -20, left: 0, right: 0, opacity: 0.02 },
});
