/*
 * Shows the learner's booked one-to-one lessons in three tabs, one for each status. An entry of
 * TABS serves twice: Tabs takes it for the headings, and its fields are spread as props onto a
 * list that asks the school for that status alone. The lists fetch page by page and name the
 * events that refresh them, so an action elsewhere only has to send an event. An empty list shows
 * its tab's own text, with a way to book a lesson unless the tab holds the cancelled ones.
 */
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { AppointmentRecordApi } from "../../school/appointment/AppointmentRecordApi";
import { BOOKINGS_CHANGED } from "../../school/appointment/bookingEvents";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import { Image } from "../../ui/kit/Image";
import { Tabs } from "../../ui/kit/Tabs";
import { Text } from "../../ui/kit/Text";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";
import { useReadOut } from "../../ui/states/useReadOut";
import { WayOn } from "../../ui/states/WayOn";
import { AppointmentRecordListItem } from "./AppointmentRecordListItem";
import { AppointmentRecordStatusEnum } from "./status";

const TABS = [
  {
    title: "待上课",
    type: AppointmentRecordStatusEnum.WAIT_FOR_CLASS,
    emptyText: "还没有待上课记录哦",
  },
  { title: "已上课", type: AppointmentRecordStatusEnum.CLASSED, emptyText: "还没有上课记录哦" },
  {
    title: "已取消",
    type: AppointmentRecordStatusEnum.CANCELLED,
    emptyText: "还没有取消上课记录哦",
  },
];

const PAGE = 10;

/** The one-to-one lessons that the learner has booked. */
export default function AppointmentRecordListScreen() {
  // Headings and lists both come from TABS, so a status added there gets both, in the same order.
  return (
    <TitledPage>
      <Tabs tabs={TABS}>
        {TABS.map((tab) => (
          <AppointmentRecordList key={tab.title} {...tab} />
        ))}
      </Tabs>
    </TitledPage>
  );
}

interface Props {
  type: AppointmentRecordStatusEnum;
  emptyText: string;
}

/**
 * `type` does two jobs: it filters the request, and each row gets it as its status. The tab 已上课
 * asks with `limit` 10 and `type` 2, and its rows are then drawn with status 2, whatever their
 * records say.
 */
function AppointmentRecordList({ type, emptyText }: Props) {
  // 1 and 2 give true, 3 gives false: only the cancelled tab has no button for booking.
  const isBookable = type !== AppointmentRecordStatusEnum.CANCELLED;
  return (
    <View style={styles.list}>
      <RefreshListView
        refreshKeys={[BOOKINGS_CHANGED, PAY_END_EVENT]}
        onFetch={(page) => AppointmentRecordApi.getList({ page, limit: PAGE, type })}
        placeHolderProps={{
          emptyView: <AppointmentRecordEmpty text={emptyText} isBookable={isBookable} />,
        }}
        renderItem={({ item }) => <AppointmentRecordListItem record={item} status={type} />}
      />
    </View>
  );
}

interface EmptyProps {
  text: string;
  isBookable: boolean;
}

function AppointmentRecordEmpty({ text, isBookable }: EmptyProps) {
  useReadOut(text);
  return (
    <View style={styles.empty}>
      <Image picture="module_appointment_record_empty" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      {isBookable ? <WayOn onPress={() => routeTo("appointment")}>立即约课</WayOn> : null}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  list: { flex: 1, paddingTop: 10 },
  empty: { ...globalStyles.center, flex: 1, paddingBottom: 60 },
  picture: { width: 200, height: 150 },
  text: { marginTop: 12, fontSize: 14, color: globalColors.contentColor },
});
