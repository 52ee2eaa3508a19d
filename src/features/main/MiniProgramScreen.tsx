/*
 * Shows a banner above a two-column list of cards, one for each mini program fetched. The list
 * gets its rows from MainApi and hands each one to Card with the side it belongs to. A press on a
 * card goes through open, which either calls the host or shows a toast.
 */
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { UrlHelper } from "../../core/host/UrlHelper";
import { isWeb } from "../../core/platform/platform";
import { settings } from "../../core/platform/settings";
import { globalColors } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { MainApi } from "../../school/main/MainApi";
import type { WeChatBean } from "../../school/main/mainBeans";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";

/** The school's WeChat mini programs. */
export default function MiniProgramScreen() {
  // The fetch function is passed uncalled, so the list decides when to run it. Loading further
  // pages is switched off.
  return (
    <TitledPage>
      <View style={column}>
        <Image
          url={UrlHelper.getImageSourceUrl(settings.miniProgramBanner)}
          style={styles.banner}
        />
      </View>
      <RefreshListView
        numColumns={2}
        style={column}
        contentContainerStyle={styles.list}
        onFetch={MainApi.getWeChatList}
        enableLoadMore={false}
        renderItem={({ item, index }) => <Card program={item} isLeft={index % 2 === 0} />}
      />
    </TitledPage>
  );
}

/**
 * Both values are needed for the call. If either is missing or empty, the host isn't called and
 * the learner sees the toast instead.
 */
function open({ wechat_user_name, wechat_path }: WeChatBean): void {
  if (wechat_user_name && wechat_path) {
    NativeAction.openWXMiniProgram(wechat_user_name, wechat_path);
  } else {
    showToast("参数为空，请稍后再试");
  }
}

/**
 * The side follows from the index: 0 and 2 stand left, 1 and 3 right. In a browser onPress stays
 * undefined, so open is never reached there.
 */
const Card = ({ program, isLeft }: { program: WeChatBean; isLeft: boolean }) => (
  <Touchable
    style={[styles.card, isLeft ? styles.left : styles.right]}
    // Only the app can open WeChat.
    onPress={isWeb() ? undefined : () => open(program)}
  >
    <Image url={program.wechat_img} style={styles.icon} />
    <Text style={styles.name} numberOfLines={2}>
      {program.wechat_name}
    </Text>
    <Text style={styles.abstract} numberOfLines={3}>
      {program.wechat_abstract}
    </Text>
    <Text style={styles.users} numberOfLines={1}>
      {`已有${program.user_count}人使用`}
    </Text>
  </Touchable>
);

/**
 * A card takes 96% of its cell and clings to the outer edge, so the free 4% of both cells meet in
 * the middle as the gap. The fixed height keeps neighbours level however long their texts are, and
 * the automatic top margin of users pushes that line to the bottom. The banner's height follows
 * its width: 375 wide gives 200 high.
 */
const styles = ScaledStyleSheet.create({
  banner: { width: "100%", aspectRatio: 15 / 8 },
  list: { paddingHorizontal: 15, paddingVertical: 12 },
  card: {
    width: "96%",
    height: 220,
    marginBottom: 14,
    paddingHorizontal: 15,
    paddingTop: 24,
    paddingBottom: 15,
    alignItems: "center",
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  left: { alignSelf: "flex-start" },
  right: { alignSelf: "flex-end" },
  icon: { width: 44, height: 44, borderRadius: 10 },
  name: {
    marginTop: 12,
    textAlign: "center",
    fontSize: 16,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  abstract: {
    marginTop: 8,
    textAlign: "center",
    fontSize: 12,
    lineHeight: 17,
    color: globalColors.quietColor,
  },
  users: { marginTop: "auto", fontSize: 10, color: globalColors.mainTextColor },
});
