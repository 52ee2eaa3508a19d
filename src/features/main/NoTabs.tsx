import type { ReactNode } from "react";
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { choosesSchool } from "../../school/sites/choosesSchool";
import { Button } from "../../ui/kit/Button";

/**
 * Why there are no tabs. Where the app serves many schools it leads to the others, too: the app begins with the last
 * one, and that may be closed for good.
 */
export const NoTabs = ({ children }: { children: ReactNode }) => (
  <View style={globalStyles.flex}>
    {children}
    {choosesSchool() ? (
      <Button style={styles.button} onPress={() => routeTo("school", { showBack: true })}>
        切换网校
      </Button>
    ) : null}
  </View>
);

const styles = ScaledStyleSheet.create({
  button: { alignSelf: "center", width: 130, marginBottom: 60 },
});
