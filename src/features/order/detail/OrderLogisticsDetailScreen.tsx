/*
 * Requests the traces of one tracking number and draws them as a vertical timeline. The number
 * comes from the route parameters, `LoadedView` gets the request and hands its result to the
 * render function, and an empty result shows a notice instead. No single line spans the list: each
 * entry draws its own pieces of it, above and below its marker. The position in `data` alone
 * decides which pieces are drawn and which entry is highlighted, so the code relies on the order
 * in which the entries arrive and doesn't compare times.
 */
import { ScrollView, View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { OrderApi } from "../../../school/order/OrderApi";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";

/** The way of one parcel, its latest station first. */
export default function OrderLogisticsDetailScreen(props: ScreenProps<"orderLogisticsDetail">) {
  // The default applies only where the parameter is undefined; the request is then made with 0.
  const { logistics_number = 0 } = globalRouter.getParams(props);
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={() => OrderApi.getLogisticsDetail(logistics_number)}>
        {({ data }) => (
          <ScrollView style={styles.page} contentContainerStyle={styles.column}>
            {data.length === 0 ? (
              <View style={styles.empty}>
                <Image picture="module_order_bg_empty" style={styles.picture} />
                <Text style={styles.notice}>未查询到结果，请稍后再试</Text>
              </View>
            ) : null}
            {data.map(({ status, time, context }, index) => {
              const isLatest = index === 0;
              // Of three entries, the first gets only the piece below its marker, the second both
              // pieces and the third only the piece above. A single entry is latest and last at
              // once, so it has no line.
              const isLast = index === data.length - 1;
              // This is `false` for older entries, which a style array ignores. It stands last in
              // the arrays below, so that its colour wins over the quiet one.
              const look = isLatest && styles.latest;
              return (
                // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and the list never changes
                <View key={index} style={styles.entry}>
                  {isLatest ? null : <View style={[styles.rule, styles.before]} />}
                  {isLast ? null : <View style={[styles.rule, styles.after]} />}
                  <View style={styles.marker}>
                    {isLatest ? (
                      <Image picture="module_order_logistic" style={styles.mark} />
                    ) : (
                      <View style={styles.dot} />
                    )}
                  </View>
                  <View style={styles.about}>
                    <View style={styles.head}>
                      <Text style={[styles.status, look]}>{status}</Text>
                      <Text style={[styles.text, look]}>{time}</Text>
                    </View>
                    <Text style={[styles.text, look]}>{context}</Text>
                  </View>
                </View>
              );
            })}
          </ScrollView>
        )}
      </LoadedView>
    </TitledPage>
  );
}

const MARKER = 16;
/** From the top of an entry to the middle of its marker. */
const MIDDLE = 10;

/**
 * Both pieces of the line meet at `MIDDLE`: one covers 0 to 10, the other 10 to the bottom of the
 * entry. The space between entries is therefore padding inside `about`; as a margin of the entry
 * it would tear a gap into the line. With a marker 16 wide, the line starts at 7.5 and is 1 wide,
 * so its centre lies at 8, the middle of the marker.
 */
const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: "#fff" },
  column: { ...formColumn, paddingVertical: 20, paddingHorizontal: 15 },
  empty: { alignItems: "center", marginTop: 130 },
  picture: { width: 289, height: 180 },
  notice: { marginTop: -20, fontSize: 14, color: globalColors.quietColor },
  entry: { flexDirection: "row" },
  rule: { position: "absolute", left: MARKER / 2 - 0.5, width: 1, backgroundColor: "#e5e5e5" },
  before: { top: 0, height: MIDDLE },
  after: { top: MIDDLE, bottom: 0 },
  marker: { ...globalStyles.center, width: MARKER, height: 2 * MIDDLE },
  mark: { width: MARKER, height: MARKER },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: "#ccc" },
  about: { flex: 1, marginLeft: 12, paddingBottom: 24 },
  head: { flexDirection: "row", alignItems: "center", gap: 12, marginBottom: 4 },
  status: { fontSize: 15, lineHeight: 20, fontWeight: "bold", color: globalColors.quietColor },
  text: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  latest: { color: globalColors.titleColor },
});
