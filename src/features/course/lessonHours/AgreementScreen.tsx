/*
 * Shows the agreement on lesson hours between opening a package and paying for it. The loaded text
 * goes into state and from there into the rich text, above a button to refuse and one to agree.
 * Refusing goes back; agreeing carries the id of the package on to the checkout. The screen stores
 * no consent, so going on to the checkout is all that agreeing does.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { CourseApi } from "../../../school/course/CourseApi";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import RichText from "../../../ui/html/RichText";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../../ui/states/LoadDataContainerView";

/** What whoever buys lesson hours agrees to, each time. */
export default function AgreementScreen(props: ScreenProps<"packageTre">) {
  // A missing id becomes 0, and that 0 would travel on to the checkout.
  const { id = 0 } = globalRouter.getParams(props);
  // Stays empty until `onLoadSuccess` delivers the text, so the rich text must cope with an empty
  // string.
  const [text, setText] = useState("");
  // The route named here is the one that `agree` opens.
  useNextScreens("payConfirm");
  // The type goes along because an id alone doesn't tell the checkout that a package of lesson
  // hours is meant.
  const agree = () => globalRouter.push("payConfirm", { id, type: ShopTypeEnum.PERIODS_PACKAGE });
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("packageTre")} />
      <LoadDataContainerView
        onFetch={CourseApi.getPackageTreatyContent}
        onLoadSuccess={(loaded) => setText(loaded)}
      >
        <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
          <View style={[column, styles.text]}>
            <RichText nodes={text} loadTimeOut htmlBackgroundColor="#fff" />
          </View>
        </ScrollView>
        <FooterButton>
          <BarButton onPress={() => globalRouter.goBack()}>不同意</BarButton>
          <BarButton type="primary" onPress={agree}>
            同意
          </BarButton>
        </FooterButton>
      </LoadDataContainerView>
    </>,
  );
}

/**
 * The page takes the height that the header and the buttons leave. The padding sits on the inner
 * view, so it scrolls with the text.
 */
const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: "#fff" },
  text: { padding: 15 },
});
