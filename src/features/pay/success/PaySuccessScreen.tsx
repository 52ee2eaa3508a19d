/*
 * Confirms a payment and, for a class, loads what the learner can do next. LoadedView hands the
 * loaded invitation to ClassLinks, which links to the class and, if there is a code, shows
 * Invitation. That one offers the code as a picture to keep or as a link to open. Nothing takes
 * the place of both the outline and the failed view, so the confirmation stands alone in those
 * cases.
 */
import { View } from "react-native";
import { openAppLink } from "../../../core/host/openLink";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { longPress } from "../../../core/text/longPress";
import { YesOrNoEnum } from "../../../school/common/constants";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { PayApi } from "../../../school/pay/PayApi";
import type { ClassesQrcodeBean } from "../../../school/pay/payBeans";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { PictureToKeep } from "../../../ui/kit/PictureToKeep";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { SuccessPage } from "../../../ui/page/SuccessPage";
import { LoadedView } from "../../../ui/states/LoadedView";

/** A class has been bought: offers to open it, and to join its chat group. */
export default function PaySuccessScreen(props: ScreenProps<"paySuccess">) {
  // The id is used for classes alone. Without one the school is asked with 0.
  const { type, id = 0 } = globalRouter.getParams(props);
  return (
    <SuccessPage title={itn("openSuccess")} picture="module_vip_tag_success">
      <Text style={styles.title}>支付成功</Text>
      {Number(type) === ShopTypeEnum.CLASSES ? (
        // If the group can't be loaded, the rest of the page doesn't need it.
        <LoadedView
          load={() => PayApi.getClassesQrcode(id)}
          outline={Nothing}
          failedView={() => <Nothing />}
        >
          {(invitation) => <ClassLinks {...invitation} />}
        </LoadedView>
      ) : null}
    </SuccessPage>
  );
}

/**
 * Serves both as a component and within a function that returns an element, so it has to be a
 * function that renders null. Defined out here, it stays the same component from one render to the
 * next.
 */
const Nothing = () => null;

const ClassLinks = (invitation: ClassesQrcodeBean) => {
  // The two parts don't depend on each other: the link needs a class id, the invitation a code
  // with an address. The conditions end in null because `0 && …` would leave a bare 0 outside a
  // Text, which React Native refuses to draw. The link replaces this page, so going back from the
  // class doesn't return here.
  const { min_class_id, has_qrcode, qrcode_url } = invitation;
  return (
    <>
      {min_class_id ? (
        <View style={styles.line}>
          <Text style={styles.text}>前往</Text>
          <Touchable
            role="link"
            onPress={() => globalRouter.replace("myClassDetail", { id: min_class_id })}
          >
            <Text style={[styles.text, styles.link]}>我的班级</Text>
          </Touchable>
          <Text style={styles.text}>查看我报名的班级</Text>
        </View>
      ) : null}
      {has_qrcode === YesOrNoEnum.YES && qrcode_url ? <Invitation {...invitation} /> : null}
    </>
  );
};

function Invitation({ qrcode_type, qrcode_url, qrcode_title }: ClassesQrcodeBean) {
  // The type decides how the same qrcode_url is read. With YES it is the address of a picture,
  // which is shown and can be saved.
  if (qrcode_type === YesOrNoEnum.YES) {
    return (
      <>
        <PictureToKeep url={qrcode_url} name="二维码" style={styles.code}>
          <Image url={qrcode_url} style={styles.picture} resizeMode="contain" />
        </PictureToKeep>
        <View style={globalStyles.rowItemCenter}>
          <Image picture="module_common_ic_fingerprint" style={styles.finger} />
          <Text style={styles.text}>{longPress()}保存二维码</Text>
        </View>
        <Text style={[styles.text, styles.caption]}>{qrcode_title}</Text>
      </>
    );
  }
  // Otherwise qrcode_url is something to open: it goes to openAppLink on a press and is never
  // drawn. The picture in the bar is the app's own icon.
  return (
    <View style={styles.bar}>
      <Image
        picture="module_pay_icon_pay_success_wechat"
        style={styles.wechat}
        resizeMode="contain"
      />
      <Text style={[styles.text, globalStyles.flex]}>{qrcode_title}</Text>
      <Button
        size="small"
        style={styles.go}
        fontStyle={styles.goText}
        onPress={() => openAppLink(qrcode_url)}
      >
        前往
      </Button>
    </View>
  );
}

/**
 * Colours the button's border and its background, which have to match.
 */
const GREEN = "#0A7D3C";

/**
 * The shared row is spread first in `bar`, so the keys after it win where both set the same one.
 */
const styles = ScaledStyleSheet.create({
  title: globalStyles.pageName,
  line: { flexDirection: "row", marginTop: 12, gap: 4 },
  text: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  link: { color: globalColors.mainColor },
  code: { marginTop: 30, marginBottom: 12 },
  picture: { width: 133, height: 133 },
  finger: { width: 20, height: 20, marginRight: 6 },
  caption: { marginTop: 8, textAlign: "center" },
  bar: {
    ...globalStyles.rowItemCenter,
    alignSelf: "stretch",
    gap: 12,
    marginTop: 30,
    padding: 15,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  wechat: { width: 28, height: 28 },
  go: { borderColor: GREEN, backgroundColor: GREEN },
  goText: { color: "#fff" },
});
