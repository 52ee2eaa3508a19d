import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import {
  showAlert,
  showBottomModal,
  showConfirm,
  showModal,
  showToast,
} from "../src/core/dialogs/dialogs";
import { image } from "../src/core/pictures/images";
import { globalColors } from "../src/core/style/colors";
import {
  ActionSheet,
  Badge,
  Banner,
  Button,
  Checkbox,
  DatePicker,
  GradientView,
  Grid,
  ImagePicker,
  Modal,
  Picker,
  PickerView,
  Switch,
  Tabs,
  Text,
} from "../src/ui/kit";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

const Buttons = () => (
  <ScrollView>
    {(["large", "middle", "small"] as const).map((size) => (
      <Sample key={size} title={size} row>
        <Button size={size} type="primary" onPress={() => showToast("已报名")}>
          立即报名
        </Button>
        <Button size={size} type="ghost" onPress={() => showToast("已加入")}>
          加入购物车
        </Button>
        <Button size={size} onPress={() => showToast("已取消")}>
          取消订单
        </Button>
      </Sample>
    ))}
    <Sample title="disabled" row>
      <Button type="primary" disabled onPress={() => showToast("不应出现")}>
        立即报名
      </Button>
    </Sample>
  </ScrollView>
);

const Badges = () => (
  <ScrollView>
    <Sample title="text" row>
      {[7, 12, 150, 1000, "0", "新"].map((text) => (
        <Badge key={text} text={text} />
      ))}
    </Sample>
    <Sample title="dot, size, dotColor" row>
      <Badge text={1} dot />
      <Badge text={1} dot size={10} />
      <Badge text={3} size={16} dotColor={globalColors.mainColor} />
    </Sample>
    <Sample title="corner" row>
      <View style={styles.avatar}>
        <Badge text={8} corner size={16} />
      </View>
    </Sample>
  </ScrollView>
);

const lessons = ["第一章 会计概述", "第二章 会计科目与账户", "第三章 复式记账", "第四章 会计凭证"];
const Lessons = ({ name }: { name: string }) => (
  <ScrollView style={styles.page}>
    {lessons.map((lesson) => (
      <Text key={lesson} style={styles.lesson}>
        {name} · {lesson}
      </Text>
    ))}
  </ScrollView>
);

function Tabbed() {
  const status = ["全部", "待付款", "已完成"].map((title) => ({ title }));
  const kinds = [
    "全部",
    "会计职称",
    "建筑工程师执业资格",
    "公务员",
    "教师资格",
    "英语四六级",
    "计算机",
    "心理",
  ];
  return (
    <ScrollView>
      <Sample title="三个标签" wide>
        <Tabs tabs={status} style={styles.tabs}>
          {status.map(({ title }) => (
            <Lessons key={title} name={title} />
          ))}
        </Tabs>
      </Sample>
      <Sample title="更多标签，第四个打开" wide>
        <Tabs tabs={kinds.map((title) => ({ title }))} initialPage={3} style={styles.tabs}>
          {kinds.map((title) => (
            <Lessons key={title} name={title} />
          ))}
        </Tabs>
      </Sample>
      <Sample title="showBottomIcon，没有页面" wide>
        <Tabs tabs={status} showBottomIcon />
      </Sample>
      <Sample title="showDynamicTabWidth 关" wide>
        <Tabs tabs={status} showDynamicTabWidth={false} />
      </Sample>
    </ScrollView>
  );
}

const posters = [1, 2, 3].map((number) => ({ uri: `/demo/media/banner-${number}.jpg` }));

function Banners() {
  const [isTurning, setTurning] = useState(true);
  return (
    <ScrollView>
      <Sample title="infinite" wide>
        <Banner
          style={styles.banner}
          bannerImages={posters}
          infinite
          autoplay={isTurning}
          autoplayInterval={2000}
          dotStyle={styles.dot}
          dotActiveStyle={styles.activeDot}
          onPress={(index) => showToast(`第${index + 1}张`)}
        />
      </Sample>
      <Sample title="autoplay" row>
        <Switch checked={isTurning} onChange={setTurning} label="自动播放" />
      </Sample>
      <Sample title="children，不循环" wide>
        <Banner style={styles.banner} autoplayInterval={3000}>
          {["#f56", "#59f", "#fb3"].map((backgroundColor, index) => (
            <View key={backgroundColor} style={[styles.slide, { backgroundColor }]}>
              <Text style={styles.white}>第{index + 1}页</Text>
            </View>
          ))}
        </Banner>
      </Sample>
    </ScrollView>
  );
}

const Gradients = () => (
  <ScrollView>
    {[0, 90, 180, 270].map((angle) => (
      <Sample key={angle} title={`angle ${angle}`}>
        <GradientView
          style={styles.gradient}
          colors={[globalColors.gradientStartColor, globalColors.gradientEndColor]}
          locations={[0, 1]}
          angle={angle}
        />
      </Sample>
    ))}
  </ScrollView>
);

const areas = [
  {
    value: 11,
    label: "北京市",
    children: [{ value: 1101, label: "市辖区", children: [{ value: 110105, label: "朝阳区" }] }],
  },
  {
    value: 44,
    label: "广东省",
    children: [
      { value: 4401, label: "广州市", children: [{ value: 440106, label: "天河区" }] },
      {
        value: 4403,
        label: "深圳市",
        children: [
          { value: 440304, label: "福田区" },
          { value: 440305, label: "南山区" },
        ],
      },
    ],
  },
];
const sexes = ["男", "女", "保密"].map((label, value) => ({ value, label }));

function Pickers() {
  const [area, setArea] = useState<(string | number)[]>([44, 4403, 440305]);
  const [birthday, setBirthday] = useState(new Date(2003, 1, 28));
  const [time, setTime] = useState(new Date(2024, 0, 1, 8, 30));
  const [sex, setSex] = useState<(string | number)[]>([1]);
  return (
    <ScrollView>
      <Sample title="Picker">
        <Picker data={areas} cols={3} value={area} onOk={setArea} title="所在城市">
          <Text>所在城市 {area.join(" ")}</Text>
        </Picker>
      </Sample>
      <Sample title="DatePicker">
        <DatePicker value={birthday} maxDate={new Date()} onChange={setBirthday} title="出生日期">
          <Text>出生日期 {birthday.toLocaleDateString("zh-CN")}</Text>
        </DatePicker>
      </Sample>
      <Sample title="time, month, year" row>
        <DatePicker mode="time" value={time} onChange={setTime}>
          <Text>时间 {time.toLocaleTimeString("zh-CN")}</Text>
        </DatePicker>
        <DatePicker mode="month" minDate={new Date(2025, 9, 8)} maxDate={new Date()}>
          <Text>按月筛选</Text>
        </DatePicker>
        <DatePicker mode="year" maxDate={new Date()}>
          <Text>按年筛选</Text>
        </DatePicker>
      </Sample>
      <Sample title="PickerView" wide>
        <PickerView data={sexes} value={sex} onChange={setSex} />
      </Sample>
    </ScrollView>
  );
}

function Choices() {
  const [isOn, setOn] = useState(true);
  return (
    <ScrollView>
      <Sample title="Checkbox">
        <Checkbox defaultChecked onChange={(checked) => showToast(checked ? "已选" : "未选")}>
          <Text>同意《用户协议》和《隐私政策》，未注册的手机号验证后自动创建账号</Text>
        </Checkbox>
      </Sample>
      <Sample title="disabled" row>
        <Checkbox disabled label="未选" />
        <Checkbox disabled checked label="已选" />
        <Checkbox label="可选" />
      </Sample>
      <Sample title="Switch" row>
        <Switch checked={isOn} onChange={setOn} label="护眼模式" />
        <Switch checked={!isOn} onChange={(on) => setOn(!on)} color="#4cd964" label="日历提醒" />
      </Sample>
    </ScrollView>
  );
}

function Grids() {
  const [count, setCount] = useState(3);
  const entries = ["我的订单", "优惠券", "收货地址", "我的收藏", "学习记录", "联系客服"];
  return (
    <ScrollView>
      <Sample title="Grid" wide>
        <Grid
          data={entries.map((text) => ({ text, icon: image("module_common_ic_person_service") }))}
          onPress={({ text }) => showToast(text)}
        />
      </Sample>
      <Sample title="ImagePicker">
        <ImagePicker
          pictures={Array.from({ length: count }, (_, index) => ({
            uri: `/demo/media/course-${101 + index}.jpg`,
          }))}
          maxCount={6}
          onAdd={() => setCount(count + 1)}
          onDelete={() => setCount(count - 1)}
        />
      </Sample>
      <Sample title="isBusy">
        <ImagePicker pictures={[]} isBusy onAdd={() => {}} onDelete={() => {}} />
      </Sample>
    </ScrollView>
  );
}

const Card = () => (
  <View style={styles.card}>
    <Text>优惠券已放入您的账户</Text>
  </View>
);

const Dialogs = () => (
  <ScrollView>
    <Sample title="提示" row>
      <Button size="small" onPress={() => showToast("收藏成功")}>
        showToast
      </Button>
      <Button
        size="small"
        onPress={() => showToast("该课程已下架，无法继续学习，如有问题请联系客服~")}
      >
        长提示
      </Button>
    </Sample>
    <Sample title="警告" row>
      <Button size="small" onPress={() => void showAlert("本校区暂未开放报名", "提示")}>
        showAlert
      </Button>
      <Button
        size="small"
        onPress={() =>
          void showConfirm({ message: "删除后，该内容将不再展示，是否确认？" }).then(() =>
            showToast("已删除"),
          )
        }
      >
        showConfirm
      </Button>
      <Button
        size="small"
        onPress={() =>
          Modal.alert("选择播放方式", "当前不在无线网络下", [
            { text: "继续播放" },
            { text: "先下载" },
            { text: "取消" },
          ])
        }
      >
        三个按钮
      </Button>
    </Sample>
    <Sample title="弹窗" row>
      <Button size="small" onPress={() => showModal(<Card />)}>
        showModal
      </Button>
      <Button
        size="small"
        onPress={() =>
          showBottomModal(
            <ActionSheet options={["拍照", "从手机相册选择", "取消"]} onPress={showToast} />,
          )
        }
      >
        ActionSheet
      </Button>
    </Sample>
  </ScrollView>
);

export default {
  Button: Buttons,
  Badge: Badges,
  Tabs: Tabbed,
  Banner: Banners,
  GradientView: Gradients,
  Pickers,
  "Checkbox, Switch": Choices,
  "Grid, ImagePicker": Grids,
  Dialogs,
} satisfies Family;

const styles = StyleSheet.create({
  avatar: { width: 44, height: 44, borderRadius: 22, backgroundColor: "#ddd" },
  tabs: { height: 220 },
  page: { flex: 1, backgroundColor: "#f7f7f7" },
  lesson: { padding: 15, fontSize: 15 },
  banner: { height: 240 },
  dot: { width: 5, height: 5, marginBottom: 12 },
  activeDot: { width: 18 },
  slide: { flex: 1, margin: 10, borderRadius: 10, alignItems: "center", justifyContent: "center" },
  white: { fontSize: 18, color: "#fff" },
  gradient: { height: 60, borderRadius: 6 },
  card: {
    margin: 40,
    padding: 30,
    borderRadius: 10,
    backgroundColor: "#fff",
    alignItems: "center",
  },
});
