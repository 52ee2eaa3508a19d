/*
 * Shows how prices, tagged titles, pictures and folded texts are drawn, with inputs chosen at the
 * edges of what the components handle. Prices are whole numbers in hundredths of a yuan. The title
 * samples share one long TITLE, so differences on the page come from the props and not from the
 * text. Pictures alone keeps state, to swap an address while the page is open.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { showToast } from "../src/core/dialogs/dialogs";
import { globalColors } from "../src/core/style/colors";
import { Button } from "../src/ui/kit/Button";
import { FoldedText } from "../src/ui/kit/FoldedText";
import { Image } from "../src/ui/kit/Image";
import { ImageExt } from "../src/ui/kit/ImageExt";
import { SvlTextView } from "../src/ui/kit/SvlTextView";
import { TagText } from "../src/ui/kit/TagText";
import { Text } from "../src/ui/kit/Text";
import { Card } from "../src/ui/page/Card";
import { Amount } from "../src/ui/price/Amount";
import { FormerPrice } from "../src/ui/price/FormerPrice";
import { MemberMark, MembersPay, PricesHint } from "../src/ui/price/memberPrices";
import { PriceView } from "../src/ui/price/PriceView";
import { showVipPrices } from "../src/ui/price/VipPriceTipDialog";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Shared by the two samples that can be pressed. The price 990 means 9.90 yuan.
 */
const explain = () =>
  showVipPrices({ list: [{ name: "年度会员", attr_value: { price: 990 } }], isBuy: false });

/**
 * The key joins the type with the value because 0 and "0" are both in the list: they become
 * "number0" and "string0", where the value alone would give two equal keys. By the sample's title,
 * 1299 reads as 12.99 yuan and 5 as five hundredths. Zero is shown as free unless isNeedShowFree
 * is false, and freeText replaces the wording.
 */
const Prices = () => (
  <ScrollView>
    <Sample title="12.99元，12元，5分，免费，文字“0”" row>
      {[1299, 1200, 5, 0, "0"].map((price) => (
        <PriceView key={typeof price + price} price={price} />
      ))}
    </Sample>
    <Sample title="折后价与原价" row>
      <PriceView price={19900} fontSize={20} />
      <FormerPrice price={29900} />
    </Sample>
    <Sample title="大字；不带小数；单位在后；自己的颜色" row>
      <PriceView price={1299} fontSize={28} />
      <PriceView price={1299} isShowPointNumber={false} />
      <PriceView price={1299} isUnitEnd unit="元" color={globalColors.titleColor} />
      <PriceView price={128800} fontSize={20} color={globalColors.mainColor} />
    </Sample>
    <Sample title="零元也写成金额" row>
      <PriceView price={0} isNeedShowFree={false} />
      <FormerPrice price={0} isNeedShowFree={false} isAlwaysShowPrice />
      <PriceView price={0} freeText="限时免费" freeStyle={{ fontSize: 17 }} />
    </Sample>
    <Sample title="卡片里的金额与优惠">
      <Card title="合计">
        <Amount price={19900} />
        <Amount price={1000} isDeduction />
      </Card>
    </Sample>
    <Sample title="会员价：说明，会员，非会员" row>
      <PricesHint onPress={explain} />
      <MemberMark isFree />
      <MemberMark isFree={false} />
      <MembersPay price={990} onPress={explain} />
    </Sample>
  </ScrollView>
);

const TITLE = "注册会计师《财务成本管理》零基础精讲班，名师带学全程督学答疑";

/**
 * The tags are elements in an array and so carry keys. A false among them stands for a tag whose
 * condition failed, and [false] is the case where no tag is left. The lineHeight prop repeats the
 * 22 of styles.title; change both together.
 */
const Tags = () => (
  <ScrollView>
    <Sample title="文字标签，两行">
      <TagText
        tags={[
          <Text key="group" style={[styles.tag, styles.group]}>
            3人团
          </Text>,
          <Text key="pack" style={[styles.tag, styles.pack]}>
            课程包
          </Text>,
        ]}
        lineHeight={22}
        style={styles.title}
        numberOfLines={2}
      >
        {TITLE}
      </TagText>
    </Sample>
    <Sample title="图片标签，一行">
      <TagText
        tags={[false, <Image key="a" picture="module_common_icon_coupon" style={styles.picture} />]}
        lineHeight={22}
        style={styles.title}
        numberOfLines={1}
      >
        {TITLE}
      </TagText>
    </Sample>
    <Sample title="没有标签">
      <TagText tags={[false]} lineHeight={22} style={styles.title}>
        {TITLE}
      </TagText>
    </Sample>
    <Sample title="SvlTextView">
      <SvlTextView
        text={TITLE}
        numberOfLines={1}
        style={styles.title}
        onPress={() => showToast("课程详情")}
      />
    </Sample>
  </ScrollView>
);

/**
 * The first picture has an address, the second has none and the third starts with one that is
 * meant to fail. The button gives the third a new address, to see whether it recovers after a
 * failure. Further presses set the same address and change nothing.
 */
function Pictures() {
  const [uri, setUri] = useState("/demo/media/missing.jpg");
  return (
    <ScrollView>
      <Sample title="头像、没有地址、加载失败" row>
        <ImageExt size={60} source={{ uri: "/demo/media/avatar-1.jpg" }} style={styles.round} />
        <ImageExt size={60} style={styles.round} />
        <ImageExt size={60} source={{ uri }} style={styles.round} />
        <Button size="small" onPress={() => setUri("/demo/media/avatar-2.jpg")}>
          换一张
        </Button>
      </Sample>
    </ScrollView>
  );
}

/**
 * Four titles in a row are meant to pass the limit of two lines, while one is meant to fit. A
 * narrower window can change which case is seen.
 */
const Folded = () => (
  <ScrollView>
    <Sample title="超过两行">
      <FoldedText>{TITLE.repeat(4)}</FoldedText>
    </Sample>
    <Sample title="正好放得下">
      <FoldedText>{TITLE}</FoldedText>
    </Sample>
  </ScrollView>
);

export default {
  PriceView: Prices,
  TagText: Tags,
  ImageExt: Pictures,
  FoldedText: Folded,
} satisfies Family;

/**
 * Defined below the components that use it, which works because they read it only when rendering,
 * after the module has run. The radius of 30 is half the picture size of 60 and makes a circle.
 */
const styles = StyleSheet.create({
  tag: { marginRight: 4, paddingHorizontal: 4, fontSize: 10, lineHeight: 15, borderRadius: 3 },
  group: { color: "#f33", backgroundColor: "#fee" },
  pack: { color: "#fff", backgroundColor: "#f9ad3d" },
  title: { fontSize: 15, lineHeight: 22, fontWeight: "bold", color: "#333" },
  picture: { width: 19, height: 16, marginRight: 4 },
  round: { borderRadius: 30 },
});
