import { observer } from "mobx-react-lite";
import { createStyle } from "../../core/style/ScaledStyleSheet";
import { readMobile } from "../../core/text/typedNumber";
import { globalStore } from "../../school/globalStore";
import { TextInput } from "../../ui/kit/Text";

/**
 * Some password managers take the text field before the password for the account's name. This one, which nobody
 * sees, holds the mobile number for them.
 */
export const AccountName = observer(function AccountName() {
  const { mobile, setMobile } = globalStore.loginStore;
  return (
    <TextInput
      value={mobile}
      onChangeText={setMobile}
      read={readMobile}
      autoComplete="username"
      tabIndex={-1}
      aria-hidden
      style={hidden}
    />
  );
});

const hidden = createStyle({ height: 1, opacity: 0, pointerEvents: "none" });
