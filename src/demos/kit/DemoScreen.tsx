/*
 * Lays out a scrolling column of inputs, texts, a slider, a percentage ring, folded text, a
 * gradient and a line of tags, all with fixed values. Nothing here holds state: presses go to a
 * toast or to the two payment functions, and the ring is computed from its value at each drawing.
 * The ring's measures are worked out once, when the module loads, and Percentage reads them.
 */
import { ScrollView, View } from "react-native";
import { Circle, Svg } from "react-native-svg";
import { showToast } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { FoldedText } from "../../ui/kit/FoldedText";
import { GradientView } from "../../ui/kit/GradientView";
import { Image } from "../../ui/kit/Image";
import { SvlSlider } from "../../ui/kit/SvlSlider";
import { SvlTextView } from "../../ui/kit/SvlTextView";
import { TagText } from "../../ui/kit/TagText";
import { Text, TextInput } from "../../ui/kit/Text";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { payWithAlipay, payWithWeChat } from "../host/payments";

/**
 * About six hundred characters, which at a phone's width run past the three lines that FoldedText
 * gets below.
 */
const FILLER =
  "Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui officia deserunt mollit anim id est laborum. Sed ut perspiciatis unde omnis iste natus error sit voluptatem accusantium doloremque laudantium, totam rem aperiam eaque ipsa.";

/**
 * Stands outside the component, so both texts that use it get the same function at each drawing.
 */
const say777 = () => showToast("777");

/** Small pieces of the kit, one below the other. */
export default function DemoScreen() {
  // The tags of TagText are an array of elements, so each needs a key of its own.
  return wrapWithSafe(
    <ScrollView>
      <TextInput secureTextEntry aria-label="密码" selectionColor={globalColors.mainColor} />
      <SvlTextView
        text="哈哈12345678901234567890sssssss你叫什么名字sssssssssssssssss12345678901234567890"
        numberOfLines={1}
        ellipsizeMode="tail"
        style={styles.line}
        onPress={say777}
      />
      <View style={styles.slider}>
        <SvlSlider label="滑块" min={0} max={100} step={1} />
      </View>
      <Text onPress={say777}>777</Text>
      <Text onPress={payWithAlipay}>支付宝支付</Text>
      <Text onPress={payWithWeChat}>微信支付</Text>
      <Percentage value={30} />
      <FoldedText lines={3} style={styles.filler}>
        {FILLER}
      </FoldedText>
      <GradientView colors={["red", "black"]} locations={[0, 1]} style={styles.gradient} />
      <View style={styles.clipped}>
        <Text>weqwe</Text>
      </View>
      <TagText
        lineHeight={20}
        style={styles.title}
        tags={[
          <Text key="group" style={styles.group}>
            1人团
          </Text>,
          <Image key="joint" picture="module_order_ic_lianbao" style={styles.joint} alt="联报" />,
          <Text key="package" style={styles.package}>
            课程包
          </Text>,
        ]}
      >
        <Text style={styles.body}>123213课程包课程包课程包课程包课程包课程包课程包课程包</Text>
      </TagText>
    </ScrollView>,
  );
}

/**
 * The outer radius and the thickness of the band, both in the units of the drawing.
 */
const [RADIUS, RING] = [50, 10];
/**
 * The length of the ring's middle line, along which dashes are measured: 2π × (50 − 5) ≈ 282.7.
 */
const LENGTH = 2 * Math.PI * (RADIUS - RING / 2);

const Percentage = ({ value }: { value: number }) => {
  // A stroke lies half on each side of its radius. With r = 45 and a width of 10 the band runs
  // from 40 to 50 and just touches the edge of the 100 wide drawing; with r = 50 its outer half
  // would be cut off.
  const ring = { cx: RADIUS, cy: RADIUS, r: RADIUS - RING / 2, strokeWidth: RING, fill: "none" };
  // The grey circle is the full track, and the green one above it shows a single dash. For a value
  // of 30 the dash is 282.7 × 30 / 100 ≈ 84.8 long, and the gap of a whole length keeps a second
  // dash from appearing. The value is meant to lie between 0 and 100.
  return (
    <View style={styles.circle}>
      <Svg width={2 * RADIUS} height={2 * RADIUS} style={styles.ring}>
        <Circle {...ring} stroke="#eee" />
        <Circle
          {...ring}
          stroke="#9DE8BF"
          strokeDasharray={`${(LENGTH * value) / 100} ${LENGTH}`}
        />
      </Svg>
      <Text>{value}%</Text>
    </View>
  );
};

/**
 * An SVG circle starts at three o'clock, so ring turns the drawing by −90 degrees to let the dash
 * begin at the top. Its absolute position takes it out of the flow, which leaves the percentage as
 * the only child that circle has to lay out.
 */
const styles = ScaledStyleSheet.create({
  line: { marginHorizontal: 1, fontSize: 16, letterSpacing: -1.5, textAlign: "left" },
  slider: { height: 30, justifyContent: "center" },
  circle: { ...globalStyles.center, width: 100, height: 100 },
  ring: { position: "absolute", transform: [{ rotate: "-90deg" }] },
  filler: { fontSize: 14 },
  gradient: { width: 100, height: 100 },
  clipped: { width: 100, borderRadius: 10, overflow: "hidden", backgroundColor: "red" },
  title: { fontSize: 16, lineHeight: 20 },
  group: { borderRadius: 10, fontSize: 9, color: "red", backgroundColor: "#ffecec" },
  joint: { width: 28, height: 16 },
  package: { borderRadius: 4, fontSize: 9, color: "#fff", backgroundColor: "#f9ad3d" },
  body: { fontSize: 15, fontWeight: "bold" },
});
