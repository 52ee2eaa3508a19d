/*
 * Draws the form that ties a mobile number to an outside account. The fields keep no values
 * themselves: they read from and write to a BindMobileStore made from the route's parameters.
 * Submitting from either field and pressing the button run the same bind, so its check covers each
 * way of sending.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { TIP_BIND_PHONE } from "../../school/login/InputCheckHelper";
import { FieldLabel } from "../../ui/form/FieldLabel";
import { MobileField } from "../../ui/form/MobileField";
import { SmsCodeField } from "../../ui/form/SmsCodeField";
import { Button } from "../../ui/kit/Button";
import { Text } from "../../ui/kit/Text";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { BindMobileStore } from "./BindMobileStore";
import { LoginFrame } from "./LoginFrame";

/** Asks for the mobile number of a learner who came with an outside account that the school doesn't know. */
export default observer(function BindMobileScreen(props: ScreenProps) {
  // The initialiser runs once for each mounted screen, so what has been typed outlives the
  // renders. Parameters that change later don't reach the store.
  const [store] = useState(() => new BindMobileStore(globalRouter.getParams(props)));
  // Reading the values during the render lets the observer follow them. The setters use this but
  // are handed over bare, so they rely on makeStore to keep them bound to the store.
  const { mobile, smsCode, setMobile, setSmsCode, bind } = store;
  return wrapWithSafe(
    <LoginFrame header={<HeaderView containerStyle={styles.bar} />}>
      <Text style={styles.hint}>{TIP_BIND_PHONE}</Text>
      <MobileField value={mobile} onChangeText={setMobile} onSubmitEditing={bind} />
      <View style={styles.field}>
        <SmsCodeField
          mobile={mobile}
          smsType="loginOauth"
          leftView={<FieldLabel>验证码</FieldLabel>}
          value={smsCode}
          onChangeText={setSmsCode}
          onSubmitEditing={bind}
        />
      </View>
      <Button type="primary" style={styles.button} onPress={bind}>
        {itn("confirm")}
      </Button>
    </LoginFrame>,
    false,
  );
});

const styles = ScaledStyleSheet.create({
  bar: { backgroundColor: "transparent" },
  hint: { marginVertical: 30, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  field: { marginTop: 20 },
  button: { height: 46, marginVertical: 36, borderRadius: 23 },
});
