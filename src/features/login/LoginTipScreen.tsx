/*
 * Renders a fixed text under the app download header, with no state and no input of its own.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import AppDownloadHeader from "../../ui/page/AppDownloadHeader";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";

/**
 * Each line is also its own React key, so no two lines may be equal.
 */
const LINES = [
  "您的账号当前尚未绑定微信",
  "请通过以下方式绑定微信后登录网校。",
  "1、使用电脑浏览器访问网校；",
  "2、使用微信访问网校；",
  "3、使用app访问网校。",
  "以上三种方法任选一种即可",
];

/** Tells a learner whose school insists on WeChat where an account can be bound, since this browser can't. */
export default function LoginTipScreen() {
  // The innermost View holds the lines together as one block, so that the block is centred as a
  // whole and not line by line.
  return wrapWithSafe(
    <View style={styles.page}>
      <AppDownloadHeader />
      <View style={[globalStyles.flex, globalStyles.center]}>
        <View>
          {LINES.map((line) => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </View>
      </View>
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  line: { fontSize: 15, lineHeight: 30, fontWeight: "bold", color: globalColors.titleColor },
});
