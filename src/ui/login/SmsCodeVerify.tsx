/*
 * Draws a card that shows a captcha picture, takes its four digits and hands them to the caller
 * with the key of that picture. A picture is fetched on mount and again at each refresh, which the
 * learner starts by a press or the caller through the function given to `onConfirm`. The state
 * holds bare digits; the field shows them spaced, and an edit comes back through `readSpaced` and
 * `type`.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Dimensions, Easing, View } from "react-native";
import { image } from "../../core/pictures/images";
import { isPad, isWeb } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { digitsIn, type ReadTyped, readCode } from "../../core/text/typedNumber";
import { type CaptchaBean, LoginApi } from "../../school/login/LoginApi";
import type { RefreshCaptcha, SmsCaptcha } from "../../school/ports";
import { InputItemView } from "../form/InputItemView";
import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { useErrand } from "../kit/useErrand";

interface Props {
  close: () => void;
  /** Call `refresh` when the answer was refused: each picture can be answered once. */
  onConfirm: (refresh: RefreshCaptcha, answer: SmsCaptcha) => Promise<void>;
  onGone: () => void;
}

/** Asks for the four digits of a picture before an SMS code is sent. */
export function SmsCodeVerify({ close, onConfirm, onGone }: Props) {
  const [captcha, setCaptcha] = useState<CaptchaBean>();
  const [digits, setDigits] = useState("");
  const [error, setError] = useState("");
  // Kept in a ref so that redrawing the card in mid-turn goes on with the same value.
  const turn = useRef(new Animated.Value(0)).current;

  const load = useErrand(async () => setCaptcha(await LoginApi.getCaptcha()));

  // A message is set before the new picture loads and outlasts the clearing of the digits. Without
  // a message, the error on show stays as it is.
  const refresh: RefreshCaptcha = async (isTurning, message) => {
    if (message) setError(message);
    setDigits("");
    // The turn is awaited first, so the old picture stays until the icon has gone round.
    if (isTurning) await turnOnce(turn);
    await load();
  };

  useEffect(() => {
    void load();
    return onGone;
  }, []);

  const type = (text: string) => {
    const typed = digitsIn(text);
    setDigits(typed);
    // An error stays readable while the learner types anew and goes with the fourth digit.
    if (typed.length === 4) setError("");
  };

  const confirm = useErrand(async () => {
    if (digits.length < 4) {
      setError("图形验证码不足4位，请重新输入");
      return;
    }
    // If this rejects, `close` is not reached and the card stays open for another try. A caller
    // that refuses an answer must therefore reject, not just refresh.
    await onConfirm(refresh, { captcha: digits, key: captcha?.key ?? "" });
    close();
  });

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <View style={[styles.card, { marginBottom: bottomMargin() }]}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>请输入验证码</Text>
        <Touchable style={styles.close} label="关闭" onPress={close}>
          <Image picture="module_common_ic_black_close" style={styles.closeIcon} />
        </Touchable>
      </View>
      <View style={styles.pictureRow}>
        <Image url={captcha?.img} style={styles.picture} alt="图形验证码" />
        <Touchable style={styles.refresh} onPress={() => refresh(true)}>
          <Animated.Image
            source={image("module_common_img")}
            style={[styles.refreshIcon, { transform: [{ rotate }] }]}
          />
          <Text style={styles.refreshText}>刷新</Text>
        </Touchable>
      </View>
      <View style={styles.box}>
        <InputItemView
          inputType="smsCode"
          containerStyle={styles.field}
          inputStyle={styles.input}
          inputProps={{
            value: spaced(digits),
            read: readSpaced,
            onChangeText: type,
            onSubmitEditing: confirm,
            submitBehavior: "submit",
            // What browsers read in place of the line above.
            blurOnSubmit: false,
            autoComplete: "off",
            placeholder: "",
            "aria-label": "请输入图形验证码",
          }}
        />
      </View>
      <Text style={styles.error} role="alert">
        {error}
      </Text>
      <Button type="primary" style={styles.button} onPress={confirm}>
        {itn("confirm")}
      </Button>
    </View>
  );
}

const turnOnce = (turn: Animated.Value) =>
  new Promise((resolve) => {
    // The last turn left the value at 1. Going back to 0 doesn't show, as 360 and 0 degrees look
    // alike.
    turn.setValue(0);
    // `start` calls back when the animation is cut short, too, so whoever awaits the turn isn't
    // left hanging.
    Animated.timing(turn, {
      toValue: 1,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: !isWeb(),
    }).start(resolve);
  });

const spaced = (digits: string) => digits.split("").join(" ");

/** Deleting the space between two digits means the digit in front of it. */
const readSpaced: ReadTyped = (text, before) => {
  // One character fewer but the same digits: "1 2 3" has become "1 23".
  const lostSpace = text.length === before.length - 1 && digitsIn(text) === digitsIn(before);
  if (!lostSpace) return spaced(digitsIn(readCode(text, before, 4)));
  // The first place where the two differ is the lost space, here 3. `before` is the longer one, so
  // a place is always found.
  const space = [...before].findIndex((character, index) => character !== text[index]);
  // Leaves out the digit at `space - 1`: "1 " and "3" remain, which gives "1 3".
  return spaced(digitsIn(text.slice(0, space - 1) + text.slice(space)));
};

/** Lifts the card above the middle, where the soft keyboard leaves more room. */
function bottomMargin(): number {
  if (isPad()) return 30;
  // A height of exactly 812 still gets the larger margin, 70.
  return Dimensions.get("window").height > 812 ? 50 : 70;
}

/**
 * The close button is 40 wide around an icon of 14, which leaves 13 on each side. With `right` at
 * -12 the icon ends 1 inside the edge of the row. The error line has a fixed height, so the button
 * below doesn't jump when a message comes.
 */
const styles = ScaledStyleSheet.create({
  card: {
    width: 310,
    alignSelf: "center",
    alignItems: "center",
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  titleRow: { width: "100%", height: 56, justifyContent: "center", alignItems: "center" },
  title: { fontSize: 17, fontWeight: "600", color: globalColors.titleColor },
  close: {
    position: "absolute",
    right: -12,
    width: 40,
    height: 40,
    justifyContent: "center",
    alignItems: "center",
  },
  closeIcon: { width: 14, height: 14 },
  pictureRow: {
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  picture: { width: 158, height: 47, borderRadius: 4, backgroundColor: globalColors.splitLine },
  refresh: { height: 47, flexDirection: "row", alignItems: "center", paddingHorizontal: 8 },
  refreshIcon: { width: 18, height: 18, marginRight: 6 },
  refreshText: { fontSize: 14, color: globalColors.contentColor },
  box: {
    width: "100%",
    height: 48,
    marginTop: 16,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    backgroundColor: globalColors.backgroundColor,
  },
  field: { width: 200, borderBottomWidth: 0 },
  input: { textAlign: "center", fontSize: 22, fontWeight: "bold" },
  error: {
    width: "100%",
    height: 18,
    marginVertical: 8,
    fontSize: 12,
    color: globalColors.redPoint,
  },
  button: { width: "100%" },
});
