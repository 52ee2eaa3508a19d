/*
 * Opens the app's toasts, alerts, modals and popovers from buttons, so each can be tried by hand.
 * Nearly all of them go through Opener, which runs a function when pressed; the dialog functions
 * are called from outside React's tree and given elements to show. Coupon and Sheet are the
 * contents shared by the modal samples.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import {
  closeModal,
  showAlert,
  showBottomModal,
  showConfirm,
  showImageSelectModal,
  showModal,
  showToast,
} from "../src/core/dialogs/dialogs";
import { globalColors, globalStyles } from "../src/core/style/colors";
import { ActionSheet } from "../src/ui/kit/ActionSheet";
import { Button } from "../src/ui/kit/Button";
import { Image } from "../src/ui/kit/Image";
import { Modal } from "../src/ui/kit/Modal";
import { Popover, PopoverEntry } from "../src/ui/kit/Popover";
import { Text } from "../src/ui/kit/Text";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Takes a function rather than a result, so that nothing opens while rendering. Some of these
 * functions return a promise and some do not; void drops either.
 */
const Opener = ({ name, open }: { name: string; open: () => unknown }) => (
  <Button size="middle" onPress={() => void open()}>
    {name}
  </Button>
);

/**
 * Repeated eight times in one alert, to see what a dialog does with far more text than usual.
 */
const RULES =
  "一、课程自购买之日起一年内有效，过期后无法继续学习。二、直播课结束后二十四小时内生成回放。三、资料仅供本人学习使用，请勿转发。";

const Toasts = () => (
  <ScrollView>
    <Sample title="showToast" row>
      <Opener name="短" open={() => showToast("收藏成功")} />
      <Opener name="长" open={() => showToast("该课程已下架，无法继续学习，如有问题请联系客服")} />
    </Sample>
  </ScrollView>
);

/**
 * The toast after showConfirm hangs on its promise, so it appears once that resolves. The three
 * buttons of Modal.alert have no onPress and show the layout alone, whereas each entry of
 * Modal.operation toasts its own text. Modal.prompt gets showToast itself as the callback, so the
 * text entered comes straight back as a toast.
 */
const Alerts = () => (
  <ScrollView>
    <Sample title="一个按钮" row>
      <Opener name="showAlert" open={() => showAlert("本校区暂未开放报名", "提示")} />
      <Opener name="没有标题" open={() => showAlert("登录已过期，请重新登录")} />
      <Opener name="很长的内容" open={() => showAlert(RULES.repeat(8), "购课须知")} />
    </Sample>
    <Sample title="两个按钮" row>
      <Opener
        name="showConfirm"
        open={() =>
          showConfirm({ message: "删除后，该内容将不再展示，是否确认？" }).then(() =>
            showToast("已删除"),
          )
        }
      />
    </Sample>
    <Sample title="更多按钮" row>
      <Opener
        name="Modal.alert"
        open={() =>
          Modal.alert("正在使用移动网络", "继续播放将消耗流量", [
            { text: "继续播放" },
            { text: "下载后观看" },
            { text: "取消", style: globalStyles.color9 },
          ])
        }
      />
      <Opener
        name="Modal.operation"
        open={() =>
          Modal.operation(
            ["回复", "复制", "举报"].map((text) => ({ text, onPress: () => showToast(text) })),
          )
        }
      />
    </Sample>
    <Sample title="输入框" row>
      <Opener
        name="Modal.prompt"
        open={() => Modal.prompt("修改昵称", "不超过十个字", showToast, "林小满")}
      />
    </Sample>
  </ScrollView>
);

/**
 * The second button opens another modal without closing this one, which shows how two of them
 * stack. Sheet is declared further down, which works because it is read on pressing, long after
 * the module has loaded.
 */
const Coupon = () => (
  <View style={styles.coupon}>
    <Image picture="module_common_icon_coupon" style={styles.couponIcon} />
    <Text style={styles.couponTitle}>优惠券已放入您的账户</Text>
    <Text style={globalStyles.contentStyle}>满500减50，七天内有效</Text>
    <Button type="primary" style={styles.use} onPress={() => closeModal()}>
      去使用
    </Button>
    <Button style={styles.use} onPress={() => showImageSelectModal(<Sheet />)}>
      再打开一个
    </Button>
  </View>
);

const Sheet = () => (
  <View style={styles.sheet}>
    <Text style={styles.couponTitle}>使用说明</Text>
    <Text style={globalStyles.normalText}>{RULES}</Text>
  </View>
);

/**
 * For a modal that its buttons alone can close, as the sample's label says. The content must
 * therefore offer a way out; Coupon does so with the button that calls closeModal.
 */
const MUST_CHOOSE = {
  needsAnswer: true,
  transparent: true,
  maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
};

const Modals = () => (
  <ScrollView>
    <Sample title="showModal，showBottomModal" row>
      <Opener name="中间" open={() => showModal(<Coupon />)} />
      <Opener name="底部" open={() => showBottomModal(<Sheet />)} />
      <Opener name="只有按钮能关闭" open={() => showModal(<Coupon />, MUST_CHOOSE)} />
    </Sample>
    <Sample title="ActionSheet" row>
      <Opener
        name="选择图片"
        open={() =>
          showBottomModal(
            <ActionSheet
              options={["拍照", "从手机相册选择", "取消"]}
              onPress={(option) => {
                // Every option takes this path, the cancelling one too: the sheet closes first,
                // then the toast names the option.
                closeModal();
                showToast(option);
              }}
            />,
          )
        }
      />
    </Sample>
  </ScrollView>
);

const Menu = () => (
  <View style={styles.menu}>
    {["按年筛选", "按月筛选"].map((entry) => (
      <PopoverEntry key={entry} style={styles.entry} onPress={() => showToast(entry)}>
        <Text style={globalStyles.titleText}>{entry}</Text>
      </PopoverEntry>
    ))}
  </View>
);

/**
 * The triggers stand 130 apart, at 40, 170, 300 and 430 from the top. The one whose menu opens to
 * the left starts at 240, since the menu is 110 wide and would not fit beside a trigger at 20. "as
 * const" keeps the names as literals, which placement needs instead of plain strings.
 */
const Popovers = () => (
  <View style={globalStyles.flex}>
    {(["bottom", "top", "right", "left"] as const).map((placement, index) => (
      <Popover
        key={placement}
        placement={placement}
        overlay={<Menu />}
        triggerStyle={[
          styles.trigger,
          { top: 40 + index * 130, left: placement === "left" ? 240 : 20 },
        ]}
      >
        <Text style={globalStyles.titleText}>{placement}</Text>
      </Popover>
    ))}
    <Popover
      overlay={<Text style={styles.help}>每月20号之后可进行提现，可提现金额不含冻结收益</Text>}
      triggerStyle={styles.corner}
    >
      <Image picture="module_common_ic_info" style={styles.icon} aria-label="提现说明" />
    </Popover>
  </View>
);

/**
 * The shelf names differ from the plural component names because Modal and Popover are already
 * taken by the imports.
 */
export default {
  Toast: Toasts,
  Alert: Alerts,
  Modal: Modals,
  Popover: Popovers,
} satisfies Family;

/**
 * Declared after the components, which read it when they render. Code that runs while the module
 * loads, such as MUST_CHOOSE, cannot use it and so has its style written inline.
 */
const styles = StyleSheet.create({
  coupon: {
    alignSelf: "center",
    alignItems: "center",
    width: 280,
    padding: 24,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  couponIcon: { width: 38, height: 32 },
  couponTitle: { marginVertical: 12, fontSize: 17, fontWeight: "bold", color: "#333" },
  use: { alignSelf: "stretch", marginTop: 14 },
  sheet: { padding: 20, paddingBottom: 40, backgroundColor: "#fff" },
  menu: { width: 110 },
  entry: { paddingVertical: 10, alignItems: "center" },
  trigger: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: globalColors.mainColorLight2,
  },
  corner: { top: 40, right: 12, padding: 4 },
  icon: { width: 16, height: 16 },
  help: { ...globalStyles.contentStyle, width: 180, margin: 5, lineHeight: 20 },
});
