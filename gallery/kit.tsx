/*
 * Shows the basic interface components in their states, sizes and edge cases. Components with a
 * value are mostly driven by local state, so a change made by hand travels through the callback
 * into state and back as a prop; handlers with nothing to store answer with a toast. The constants
 * between the components are sample data, and several of them depend on order, because tabs, pages
 * and initial selections are matched by position or by exact name.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { showToast } from "../src/core/dialogs/dialogs";
import { globalColors, globalStyles } from "../src/core/style/colors";
import { Badge } from "../src/ui/kit/Badge";
import { Banner } from "../src/ui/kit/Banner";
import { Button } from "../src/ui/kit/Button";
import { Checkbox } from "../src/ui/kit/Checkbox";
import { Chip } from "../src/ui/kit/Chip";
import { DatePicker } from "../src/ui/kit/DatePicker";
import { GradientView } from "../src/ui/kit/GradientView";
import { Grid, type GridItem } from "../src/ui/kit/Grid";
import { Image } from "../src/ui/kit/Image";
import { ImagePicker } from "../src/ui/kit/ImagePicker";
import { Picker } from "../src/ui/kit/Picker";
import { PickerView } from "../src/ui/kit/PickerView";
import { SvlSlider } from "../src/ui/kit/SvlSlider";
import { Switch } from "../src/ui/kit/Switch";
import { Tabs } from "../src/ui/kit/Tabs";
import { Text } from "../src/ui/kit/Text";
import { Touchable } from "../src/ui/kit/Touchable";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * The tuple needs "as const", or size would widen to string and no longer fit a Button prop
 * limited to these names. The disabled buttons have a toast saying it should not appear, so seeing
 * it means a press got through. In the card sample, the card and the button inside it show
 * different toasts, which tells which of them took the press.
 */
const Buttons = () => (
  <ScrollView>
    {(["large", "middle", "small"] as const).map((size) => (
      <Sample key={size} title={`size ${size}`} row>
        <Button size={size} type="primary" onPress={() => showToast("已报名")}>
          立即报名
        </Button>
        <Button size={size} type="ghost" onPress={() => showToast("已加入购物车")}>
          加入购物车
        </Button>
        <Button size={size} onPress={() => showToast("已取消")}>
          取消订单
        </Button>
      </Sample>
    ))}
    <Sample title="不可点，样子不变" row>
      <Button type="primary" disabled onPress={() => showToast("不应出现")}>
        已报名
      </Button>
      <Button disabled onPress={() => showToast("不应出现")}>
        已售罄
      </Button>
    </Sample>
    <Sample title="文字比按钮长" row>
      <Button style={styles.narrow} onPress={() => showToast("查看报名须知")}>
        查看报名须知与退费说明
      </Button>
    </Sample>
    <Sample title="整行，自己的字体">
      <Button
        type="primary"
        fontStyle={{ fontWeight: "bold", letterSpacing: 2 }}
        onPress={() => showToast("提交成功")}
      >
        提交订单
      </Button>
    </Sample>
    <Sample title="Touchable：整张卡片可点，里面还有按钮" wide>
      <Touchable style={styles.course} onPress={() => showToast("课程详情")}>
        <Image url={"/demo/media/course-101.jpg"} style={styles.cover} />
        <View style={globalStyles.flex}>
          <Text style={globalStyles.titleText} numberOfLines={2}>
            零基础会计入门：从第一张凭证到第一张报表
          </Text>
          <Text style={styles.teacher}>主讲 沈知夏 · 32课时</Text>
        </View>
        <Button size="small" type="ghost" onPress={() => showToast("已收藏")}>
          收藏
        </Button>
      </Touchable>
    </Sample>
  </ScrollView>
);

/**
 * The first row surrounds the limit of 99 and includes the string "0", to compare with the number
 * 0 in the next sample. The texts are also the keys, so a value may appear just once in that list.
 * Badges in the corner samples share a View with the picture they mark.
 */
const Badges = () => (
  <ScrollView>
    <Sample title="数字与文字，超过 99" row>
      {[7, 12, 99, 150, 1000, "0", "新"].map((text) => (
        <Badge key={text} text={text} />
      ))}
    </Sample>
    <Sample title="数字 0 和空文字不显示" row>
      <Text style={globalStyles.contentStyle}>没有未读消息</Text>
      <Badge text={0} />
      <Badge text="" />
    </Sample>
    <Sample title="圆点，大小，颜色" row>
      <Badge text={1} dot />
      <Badge text={1} dot size={10} />
      <Badge text={3} size={16} />
      <Badge text={3} size={28} textStyle={{ fontSize: 15 }} dotColor={globalColors.mainColor} />
    </Sample>
    <Sample title="在右上角" row>
      <View style={styles.message}>
        <Image picture="module_main_icon_home_mail_black" style={styles.mail} />
        <Badge text={128} corner size={16} />
      </View>
      <View>
        <Image url={"/demo/media/avatar-2.jpg"} style={styles.avatar} />
        <Badge text={1} dot corner size={10} style={styles.online} />
      </View>
    </Sample>
  </ScrollView>
);

function Chips() {
  // Holds the name itself rather than an index, so the initial value must match an entry of
  // SUBJECTS exactly. With distinct names, one chip is chosen at a time.
  const [subject, setSubject] = useState("会计职称");
  return (
    <Sample title="选一个，名称有长有短">
      <View style={styles.chips} role="radiogroup">
        {SUBJECTS.map((name) => (
          <Chip
            key={name}
            text={name}
            isChosen={name === subject}
            onPress={() => setSubject(name)}
          />
        ))}
      </View>
    </Sample>
  );
}

/**
 * Keys become tab titles and values the pages below them. Object.keys and Object.entries walk the
 * object in the same order, which is what pairs each title with its page. Keys that look like
 * whole numbers would be moved to the front.
 */
const ORDERS = {
  全部: ["零基础会计入门", "教师资格证笔试通关班", "界面设计六周实战"],
  待付款: ["教师资格证笔试通关班"],
  已完成: ["零基础会计入门", "界面设计六周实战"],
};
/**
 * Used for the chips and for the eight tabs. The names serve as keys in both, so they must be
 * distinct, and reordering them changes which tab opens at first.
 */
const SUBJECTS = [
  "推荐",
  "会计职称",
  "一级建造师执业资格考试",
  "公务员",
  "教师资格",
  "英语四六级",
  "计算机",
  "心理咨询",
];

const Names = ({ names }: { names: string[] }) => (
  <ScrollView>
    {names.map((name) => (
      <Text key={name} style={styles.name}>
        {name}
      </Text>
    ))}
  </ScrollView>
);

/**
 * The tab samples with pages get a fixed height of 200, because their pages are scroll views
 * standing inside another scroll view and need a bounded space of their own. The other two samples
 * have no pages and so no height.
 */
function Tabbed() {
  const orders = Object.keys(ORDERS).map((title) => ({ title }));
  // initialPage counts from 0, so 3 opens "公务员", the fourth tab. The button over the right end of
  // the bar is the arrow's 10 plus 17 of padding on both sides, 44 wide, which fits the 50 kept
  // free by tabWrapMarginRight. Making the button larger means raising that margin too.
  return (
    <ScrollView>
      <Sample title="三个标签" wide>
        <Tabs tabs={orders} style={styles.tabs}>
          {Object.entries(ORDERS).map(([title, names]) => (
            <Names key={title} names={names} />
          ))}
        </Tabs>
      </Sample>
      <Sample title="八个标签，第四个打开，右侧留出按钮的位置" wide>
        <Tabs
          tabs={SUBJECTS.map((title) => ({ title }))}
          initialPage={3}
          tabWrapMarginRight={50}
          style={styles.tabs}
        >
          {SUBJECTS.map((title) => (
            <Names key={title} names={[`${title}：名师精讲`, `${title}：真题冲刺`]} />
          ))}
        </Tabs>
        <Touchable style={styles.more} label="全部分类" onPress={() => showToast("全部分类")}>
          <Image picture="module_common_dropdown_arrow" style={styles.arrow} />
        </Touchable>
      </Sample>
      <Sample title="showBottomIcon，没有页面" wide>
        <Tabs tabs={orders} showBottomIcon />
      </Sample>
      <Sample title="等宽，自己的颜色和字号" wide>
        <Tabs
          tabs={[{ title: "圈子" }, { title: "动态" }]}
          showDynamicTabWidth={false}
          tabBarActiveTextColor={globalColors.mainColor}
          tabBarBackgroundColor="#fff8ee"
          tabBarTextStyle={{ fontSize: 17 }}
        />
      </Sample>
    </ScrollView>
  );
}

const posters = [1, 2, 3].map((number) => ({ uri: `/demo/media/banner-${number}.jpg` }));
const QUOTES = ["学而时习之，不亦说乎", "千里之行，始于足下", "博观而约取，厚积而薄发"];

function Banners() {
  // Shared by the banner's autoplay and the switch below it, so turning the switch off reaches the
  // banner in the next render. The second banner has no link to this state.
  const [isTurning, setTurning] = useState(true);
  // The press handler gets an index that counts from 0, so the first picture is announced as
  // "第1张". The second banner takes its pages as children instead of bannerImages, and leaves out
  // infinite and autoplay.
  return (
    <ScrollView>
      <Sample title="bannerImages，循环播放" wide>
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
        <View style={[globalStyles.rowItemBetweenCenter, styles.setting]}>
          <Text style={globalStyles.titleText}>自动播放</Text>
          <Switch checked={isTurning} onChange={setTurning} label="自动播放" />
        </View>
      </Sample>
      <Sample title="自己的页面，不循环" wide>
        <Banner style={styles.quotes} autoplayInterval={4000} dotStyle={styles.quoteDot}>
          {QUOTES.map((quote) => (
            <GradientView
              key={quote}
              colors={["#ffb95c", globalColors.mainColor]}
              angle={270}
              style={[globalStyles.center, styles.quote]}
            >
              <Text style={styles.quoteText}>{quote}</Text>
            </GradientView>
          ))}
        </Banner>
      </Sample>
    </ScrollView>
  );
}

/**
 * The first four samples differ in angle alone, so the direction of a turn can be read off by
 * comparing them. locations has one number for each colour: in the last sample 0, 0.2 and 1 put
 * the middle colour a fifth of the way along.
 */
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
    <Sample title="三种颜色，各有位置">
      <GradientView
        style={styles.gradient}
        colors={["#fff3e0", "#ffcc80", globalColors.mainColor]}
        locations={[0, 0.2, 1]}
        angle={270}
      />
    </Sample>
  </ScrollView>
);

/**
 * Two levels, to match the two columns of the picker. A selection is a path of values, parent
 * first: [1, 12] means "会计" and then "中级会计师". Child values are looked up within their own parent.
 */
const GRADES = [
  {
    value: 1,
    label: "会计",
    children: [
      { value: 11, label: "初级会计师" },
      { value: 12, label: "中级会计师" },
      { value: 13, label: "注册会计师（专业阶段与综合阶段）" },
    ],
  },
  {
    value: 2,
    label: "教师",
    children: [
      { value: 21, label: "幼儿园" },
      { value: 22, label: "小学" },
    ],
  },
];
/**
 * Values are positions: 0 is "男", 1 is "女" and 2 is "保密".
 */
const SEXES = ["男", "女", "保密"].map((label, value) => ({ value, label }));

interface RowProps {
  name: string;
  value?: string;
}

/**
 * The default text replaces undefined but not an empty string. Callers rely on this by passing the
 * result of a failed lookup or an unset date directly, without a check of their own.
 */
const Row = ({ name, value = "请选择" }: RowProps) => (
  <View style={[globalStyles.rowItemBetweenCenter, styles.setting]}>
    <Text style={globalStyles.titleText}>{name}</Text>
    <Text style={globalStyles.contentStyle}>{value}</Text>
  </View>
);

/**
 * Each picker wraps a Row that displays its current value, so the row is both the result and the
 * thing to press. Values sit in separate states, and picking one leaves the others as they are.
 */
function Pickers() {
  // The two columns are unpacked from one array. The type allows a shorter array, so either may be
  // undefined; the picker then receives 0, which matches no value in GRADES.
  const [[kind, exam], setExam] = useState<(string | number)[]>([1, 12]);
  // Month 1 is February, so this is 28 February 2003, the last day of that month. It is a useful
  // start for seeing how the day column follows a change of month or year.
  const [birthday, setBirthday] = useState(new Date(2003, 1, 28));
  // This and the next two start undefined, so their rows show "请选择" until something is picked.
  const [time, setTime] = useState<Date>();
  const [month, setMonth] = useState<Date>();
  const [year, setYear] = useState<Date>();
  // An array although there is one column, as PickerView takes a list of values. The initial 1
  // selects "女".
  const [sex, setSex] = useState<(string | number)[]>([1]);
  // Finds the parent first, and the row then searches its children: kind 1 gives "会计", and exam 12
  // within it "中级会计师". If either is missing, the optional chaining ends in undefined and the row
  // shows its default text.
  const grade = GRADES.find(({ value }) => value === kind);
  // The maxDate limits are made anew on each render, so they follow the current time. For the
  // month row, getMonth counts from 0 and needs the 1 added: a date in February returns 1 and is
  // shown as "2月". An unset month or year passes through "&&" as undefined.
  return (
    <ScrollView>
      <Sample title="Picker，两列" wide>
        <Picker
          data={GRADES}
          cols={2}
          value={[kind ?? 0, exam ?? 0]}
          onOk={setExam}
          title="报考科目"
        >
          <Row name="报考科目" value={grade?.children.find(({ value }) => value === exam)?.label} />
        </Picker>
      </Sample>
      <Sample title="DatePicker：date，time，month，year" wide>
        <DatePicker value={birthday} maxDate={new Date()} onChange={setBirthday} title="出生日期">
          <Row name="出生日期" value={birthday.toLocaleDateString("zh-CN")} />
        </DatePicker>
        <DatePicker mode="time" value={time} onChange={setTime} title="提醒时间">
          <Row name="提醒时间" value={time?.toLocaleTimeString("zh-CN", { timeStyle: "short" })} />
        </DatePicker>
        <DatePicker
          mode="month"
          value={month}
          maxDate={new Date()}
          onChange={setMonth}
          title="账单月份"
        >
          <Row
            name="账单月份"
            value={month && `${month.getFullYear()}年${month.getMonth() + 1}月`}
          />
        </DatePicker>
        <DatePicker
          mode="year"
          value={year}
          maxDate={new Date()}
          onChange={setYear}
          title="毕业年份"
        >
          <Row name="毕业年份" value={year && `${year.getFullYear()}年`} />
        </DatePicker>
      </Sample>
      <Sample title="不可点" wide>
        <DatePicker disabled>
          <Row name="入学日期" value="2024/9/1" />
        </DatePicker>
      </Sample>
      <Sample title="PickerView" wide>
        <PickerView data={SEXES} value={sex} onChange={setSex} />
      </Sample>
    </ScrollView>
  );
}

function Choices() {
  // Drives both switches, the second one inverted, so one is on exactly when the other is off.
  // Turning the second on reports true, stores false and thereby turns the first off.
  const [isOn, setOn] = useState(true);
  // The first checkbox gets defaultChecked, a starting value, while others below get checked, a
  // value set by the parent. The boxes without text carry a label to give them a name.
  return (
    <ScrollView>
      <Sample title="Checkbox">
        <Checkbox defaultChecked onChange={(checked) => showToast(checked ? "已选" : "未选")}>
          <Text style={globalStyles.contentStyle}>
            我已阅读并同意《用户协议》和《隐私政策》，未注册的手机号验证后自动创建账号
          </Text>
        </Checkbox>
      </Sample>
      <Sample title="没有文字：未选、已选、两种不可点" row>
        <Checkbox label="可选" />
        <Checkbox checked label="已选" />
        <Checkbox disabled label="未选，不可点" />
        <Checkbox disabled checked label="已选，不可点" />
      </Sample>
      <Sample title="Switch" wide>
        <View style={[globalStyles.rowItemBetweenCenter, styles.setting]}>
          <Text style={globalStyles.titleText}>护眼模式</Text>
          <Switch checked={isOn} onChange={setOn} label="护眼模式" />
        </View>
        <View style={[globalStyles.rowItemBetweenCenter, styles.setting]}>
          <Text style={globalStyles.titleText}>开课提醒</Text>
          <Switch checked={!isOn} onChange={(on) => setOn(!on)} color="#4cd964" label="开课提醒" />
        </View>
      </Sample>
    </ScrollView>
  );
}

/**
 * The mark is a React element created when the module loads. Elements are plain descriptions
 * without state, so reusing this one in every render is fine.
 */
const ENTRIES: GridItem[] = [
  { text: "我的订单", icon: "module_main_ic_order" },
  {
    text: "优惠券",
    icon: "module_main_ic_coupon",
    mark: <Badge corner size={16} text={3} />,
  },
  { text: "收货地址", icon: "module_main_ic_address" },
  { text: "我的证书", icon: "module_main_ic_certificate" },
  { text: "下载", icon: "module_main_ic_download" },
  { text: "联系客服", icon: "module_main_ic_service" },
];

function Grids() {
  // Stands for the picture list of the first ImagePicker: adding and deleting move it by one, and
  // the addresses are worked out from it again on each render.
  const [count, setCount] = useState(3);
  // Returns the pictures numbered from + 1 up to and including to: pictures(0, 3) gives avatar-1
  // to avatar-3, and pictures(6, 9) gives avatar-7 to avatar-9. Equal arguments give an empty
  // list.
  const pictures = (from: number, to: number) =>
    Array.from({ length: to - from }, (_, index) => `/demo/media/avatar-${from + index + 1}.jpg`);
  // In the grid with its own cells, the figures are found by index, so that array needs as many
  // entries as data and in the same order. The last picker has three pictures with a maxCount of
  // 3, which is the full state; the one above it is empty and busy.
  return (
    <ScrollView>
      <Sample title="Grid" wide>
        <Grid data={ENTRIES} onPress={({ text }) => showToast(text)} />
      </Sample>
      <Sample title="columnNum 3，自己的格子" wide>
        <Grid
          data={[{ text: "学习天数" }, { text: "学习时长" }, { text: "完成课时" }]}
          columnNum={3}
          renderItem={({ text }, index) => (
            <>
              <Text style={styles.figure}>{[128, 356, 42][index]}</Text>
              <Text style={globalStyles.supportText}>{text}</Text>
            </>
          )}
        />
      </Sample>
      <Sample title="ImagePicker">
        <ImagePicker
          pictures={pictures(0, count)}
          maxCount={6}
          onAdd={() => setCount(count + 1)}
          onDelete={() => setCount(count - 1)}
        />
      </Sample>
      <Sample title="正在上传；已满">
        <ImagePicker pictures={[]} isBusy onAdd={() => {}} onDelete={() => {}} />
        <View style={styles.gap} />
        <ImagePicker
          pictures={pictures(6, 9)}
          maxCount={3}
          onAdd={() => {}}
          onDelete={() => showToast("删除图片")}
        />
      </Sample>
    </ScrollView>
  );
}

function Sliders() {
  // The title reads this same state, so the number in it follows the slider. The initial 30 lies a
  // quarter of the way to the maximum of 120. The second slider is disabled and has a fixed value,
  // so it needs no state.
  const [count, setCount] = useState(30);
  return (
    <ScrollView>
      <Sample title={`0 到 120，现在是 ${count}`} row>
        <SvlSlider label="题数" max={120} value={count} onChange={setCount} />
      </Sample>
      <Sample title="不可动" row>
        <SvlSlider label="不可动" value={60} disabled />
      </Sample>
    </ScrollView>
  );
}

/**
 * Keys name the entries, and several repeat the name of an imported component, which is why the
 * local functions have plural or other names. A key becomes part of the gallery's address and so
 * may hold a comma or a space but no slash.
 */
export default {
  SvlSlider: Sliders,
  Button: Buttons,
  Badge: Badges,
  Chip: Chips,
  Tabs: Tabbed,
  Banner: Banners,
  GradientView: Gradients,
  Pickers,
  "Checkbox, Switch": Choices,
  "Grid, ImagePicker": Grids,
} satisfies Family;

/**
 * Defined last but read while rendering, which happens after the whole module has run. Where a
 * shared style is spread, it comes first so that the properties after it win. The avatar's radius
 * of 22 is half its side of 44, which makes it a circle.
 */
const styles = StyleSheet.create({
  narrow: { width: 150 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  course: { flexDirection: "row", alignItems: "center", gap: 12, padding: 15 },
  cover: { width: 96, height: 60, borderRadius: 4 },
  teacher: { ...globalStyles.supportText, marginTop: 6 },
  message: { width: 44, height: 36, justifyContent: "flex-end" },
  mail: { width: 24, height: 24 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  online: { borderWidth: 1.5, borderColor: "#fff" },
  tabs: { height: 200 },
  name: { ...globalStyles.titleText, padding: 15 },
  more: { position: "absolute", top: 0, right: 0, padding: 17 },
  arrow: { width: 10, height: 6, marginVertical: 2 },
  banner: { aspectRatio: 1.56 },
  dot: { width: 5, height: 5, marginBottom: 12 },
  activeDot: { width: 18 },
  setting: {
    minHeight: 50,
    marginHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: globalColors.splitLine,
  },
  quotes: { height: 120 },
  quoteDot: { marginBottom: 20 },
  quote: { flex: 1, margin: 10, borderRadius: 8 },
  quoteText: { fontSize: 18, fontWeight: "bold", color: "#fff" },
  gradient: { height: 60, borderRadius: 6 },
  figure: { marginBottom: 4, fontSize: 20, fontWeight: "bold", color: globalColors.titleColor },
  gap: { height: 16 },
});
