import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../kit/Button";
import { FooterButton } from "../../page/FooterButton";

interface Props {
  back: string;
  onBack: () => void;
  /** Without it the way back is the only one. */
  action?: string;
  onAction?: () => void;
}

/** The foot of a panel in the drawer. */
export function DrawerFooter({ back, onBack, action, onAction }: Props) {
  if (!action) return <FooterButton title={back} onSubmit={onBack} />;
  return (
    <FooterButton>
      <View style={styles.row}>
        <Button type="ghost" style={styles.button} onPress={onBack}>
          {back}
        </Button>
        <Button type="primary" style={styles.button} onPress={onAction}>
          {action}
        </Button>
      </View>
    </FooterButton>
  );
}

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, gap: 12, paddingHorizontal: 16 },
  button: { flex: 1, height: 44, borderRadius: 22 },
});
