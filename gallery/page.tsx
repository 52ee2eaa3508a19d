/*
 * Shows the parts a page is built from: headers, bottom bars, a fold head, an empty page, a slogan
 * footer and a whole detail page. Presses answer with a toast instead of going anywhere. The
 * detail page is the one with moving parts: its sections and header register their views, and a
 * `PositionStore` shared by scroll view and tabs decides when the tabs are visible and which one
 * is current. The slogan sample changes global settings before it renders.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { showToast } from "../src/core/dialogs/dialogs";
import { NativeAction } from "../src/core/host/NativeAction";
import { globalStore } from "../src/school/globalStore";
import { Image } from "../src/ui/kit/Image";
import { Text } from "../src/ui/kit/Text";
import { BackView } from "../src/ui/page/BackView";
import { BottomBuyAction, NormalBottomAction } from "../src/ui/page/BottomBuyAction";
import { CustomerServiceButton } from "../src/ui/page/CustomerServiceButton";
import { EmptyPageView } from "../src/ui/page/EmptyPageView";
import { FoldHead } from "../src/ui/page/FoldHead";
import { FooterButton } from "../src/ui/page/FooterButton";
import { HeaderView } from "../src/ui/page/HeaderView";
import { HeadPositionTabs } from "../src/ui/page/HeadPositionTabs";
import { PositionHeader } from "../src/ui/page/PositionHeader";
import { PositionScrollView } from "../src/ui/page/PositionScrollView";
import { COVER_HEIGHT, type MaybeView, PositionStore } from "../src/ui/page/PositionStore";
import { SloganView } from "../src/ui/page/SloganView";
import { TitleContainer } from "../src/ui/page/TitleContainer";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Returns a handler, so the toast comes on the press; calling `showToast` directly in a prop would
 * show it during rendering.
 */
const tell = (text: string) => () => showToast(text);

/**
 * `isShowHeadForce` is set on every header here. The samples differ in the length of the title,
 * the back button and the width kept for the edges, where a longer text on the right needs more
 * room.
 */
const Headers = () => (
  <ScrollView>
    <Sample title="HeaderView" wide>
      <HeaderView title="课程详情" isShowHeadForce />
    </Sample>
    <Sample title="isShowBackText, rightView, isShowBottomLine" wide>
      <HeaderView
        title="一个很长很长很长很长很长很长的标题"
        isShowBackText
        isShowHeadForce
        isShowBottomLine
        onBack={tell("返回")}
        rightView={<Text>保存</Text>}
      />
    </Sample>
    <Sample title="edgeWidth 80, isHideBack" wide>
      <HeaderView
        title="消息"
        isShowHeadForce
        isHideBack
        edgeWidth={80}
        rightView={<Text>全部已读</Text>}
      />
    </Sample>
  </ScrollView>
);

/**
 * The disabled button still gets its `onSubmit`, so a toast there would show that the press came
 * through. The `isHome` variant stands on a grey ground to set it apart from the page.
 */
const BottomBars = () => (
  <ScrollView>
    <Sample title="BottomBuyAction" wide>
      <BottomBuyAction>
        <NormalBottomAction buyText="立即购买" buyPress={tell("购买")} />
      </BottomBuyAction>
    </Sample>
    <Sample title="without the customer service, sold out" wide>
      <BottomBuyAction isNeedCustomer={false}>
        <NormalBottomAction buyText="已售罄" slotOus buyPress={tell("售罄")} />
      </BottomBuyAction>
    </Sample>
    <Sample title="FooterButton" wide>
      <FooterButton title="提交" onSubmit={tell("提交")} />
    </Sample>
    <Sample title="ghost" wide>
      <FooterButton title="立即咨询" type="ghost" onSubmit={tell("咨询")} />
    </Sample>
    <Sample title="disabled" wide>
      <FooterButton title="提交" btnProps={{ disabled: true }} onSubmit={tell("提交")} />
    </Sample>
    <Sample title="CustomerServiceButton" row>
      <CustomerServiceButton />
      <View style={{ backgroundColor: "#666" }}>
        <CustomerServiceButton isHome />
      </View>
    </Sample>
  </ScrollView>
);

/**
 * The order counts: a title's index is the number its section is registered under, and the tabs
 * use the same array.
 */
const SECTIONS = ["课程详情", "课程大纲", "课程评价"];

/**
 * `observer` renders the page again when `tabVisible` or `tabIndex` of the store changes; without
 * it the tabs would neither appear nor follow the scrolling. Each section is 700 high, which gives
 * the page enough length to scroll through.
 */
const DetailPage = observer(function DetailPage() {
  // The initializer function runs once, so the store lasts as long as the page. One created at
  // each render would lose the registered sections.
  const [position] = useState(() => new PositionStore());
  // State without a setter: the array is made once and then changed in place. The scroll view
  // holds the same array, so it can find the header's view there although that is filled in later
  // and without a render.
  const [headViews] = useState<MaybeView[]>([]);
  return (
    <View {...position.wrapperRootProps()}>
      <PositionScrollView position={position} headViews={headViews}>
        <Image
          picture="module_common_play_middle_bg"
          style={{ width: "100%", height: COVER_HEIGHT }}
        />
        {SECTIONS.map((title, index) => (
          <TitleContainer
            key={title}
            title={title}
            onCallBackRef={(view) => position.setSection(index, view)}
          >
            <Text style={{ height: 700 }}>{title}的内容</Text>
          </TitleContainer>
        ))}
      </PositionScrollView>
      <PositionHeader>
        <HeaderView
          title="课程详情"
          isShowHeadForce
          isTransparent
          _ref={(view) => {
            // Slot 0 is overwritten, not appended to, so a repeated call can't leave an old view
            // behind. The braces keep the assignment from becoming the return value.
            headViews[0] = view;
          }}
        />
        {position.tabVisible ? (
          <HeadPositionTabs
            tabs={SECTIONS}
            index={position.tabIndex}
            onTabPress={position.tabPress}
            isAudition
          />
        ) : null}
      </PositionHeader>
      <BackView />
    </View>
  );
});

/**
 * `FoldHead` is told whether it's open and only reports the press, so the owner has to flip the
 * state.
 */
function FoldHeads() {
  const [isOpen, setOpen] = useState(true);
  return (
    <Sample title="FoldHead" wide>
      <FoldHead title="第一章 会计的基本逻辑" isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
    </Sample>
  );
}

const Empty = () => <EmptyPageView title="课程" onPress={tell("看看其他")} />;

/** The footer that only an app for many schools has: the gallery pretends to be one. */
function Slogans() {
  // Set while rendering, not in an effect: the `SloganView`s below render after this function
  // returns, and an effect would come too late for their first render. Repeating it at each render
  // changes nothing more.
  NativeAction.isSaasSchool = () => true;
  const brand = globalStore.configStore.configs.system_webConfig;
  // The web configuration may not be there; then only the replaced `isSaasSchool` takes effect.
  if (brand) brand.show_brand = 1;
  return (
    <ScrollView>
      <Sample title="SloganView" wide>
        <SloganView />
      </Sample>
      <Sample title="needShowSchool" wide>
        <SloganView needShowSchool />
      </Sample>
      <Sample title="defaultSaasLogo" wide>
        <SloganView needShowSchool defaultSaasLogo />
      </Sample>
    </ScrollView>
  );
}

/**
 * Each name is also the title of its entry, so renaming a component renames the entry.
 */
export default { Headers, FoldHeads, BottomBars, DetailPage, Empty, Slogans } satisfies Family;
