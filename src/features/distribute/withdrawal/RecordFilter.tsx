/*
 * Shows the period of the listed withdrawals, with a date picker behind it and a popover that
 * switches between years and months. Both ways of changing it write to the store first and call
 * onChange afterwards, so that the parent reloads with the new values. The store keeps a full day
 * in either mode, so switching the mode keeps the day and only changes how much of it is used.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { format, formatInBeijing, readDay } from "../../../core/dates/format";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { schoolToday } from "../../../ui/calendar/calendarDates";
import { SvlDatePicker } from "../../../ui/form/SvlDatePicker";
import { Image } from "../../../ui/kit/Image";
import { Popover, PopoverEntry } from "../../../ui/kit/Popover";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { type DistributeWithdrawStore, FilterType } from "./DistributeWithdrawStore";

interface Props {
  store: DistributeWithdrawStore;
  /**
   * Called without arguments, and also when the mode already in force is picked again, as choose
   * doesn't compare.
   */
  onChange: () => void;
}

/** Chooses the year or the month of the records. */
export const RecordFilter = observer(function RecordFilter({ store, onChange }: Props) {
  // period is cut from currentDay: its first 4 characters when filtering by year, its first 7
  // ("yyyy-MM") by month.
  const { period, filterType, currentDay, info } = store;
  // The latest day that can be picked. Until info has come it is the earliest one too; after that
  // the range starts on the day of info.created_at in Beijing.
  const today = schoolToday();
  const choose = (type: FilterType) => {
    store.setFilterType(type);
    onChange();
  };
  return (
    <View style={styles.row}>
      <SvlDatePicker
        mode={filterType === FilterType.YEAR ? "year" : "month"}
        minDate={readDay(info ? formatInBeijing(info.created_at, "yyyy-MM-dd") : today)}
        maxDate={readDay(today)}
        value={readDay(currentDay)}
        onChange={(date) => {
          // Has to be written in this very shape: readDay takes it back as the picker's value, and
          // period slices it by position.
          store.setCurrentDay(format(date, "yyyy-MM-dd"));
          onChange();
        }}
      >
        <View style={styles.choice}>
          <Text style={styles.period}>{period}</Text>
          <Image picture="module_distribute_ic_withdraw_down" style={styles.down} />
        </View>
      </SvlDatePicker>
      <Popover
        triggerStyle={styles.filter}
        horizontalMargin={10}
        overlay={
          <View>
            <Entry type={FilterType.YEAR} onPress={choose} />
            <SplitLine />
            <Entry type={FilterType.MONTH} onPress={choose} />
          </View>
        }
      >
        <View style={styles.choice}>
          <Text style={styles.filterText}>{names[filterType]}</Text>
          <Image picture="module_distribute_icon_filter_down" style={styles.down} />
        </View>
      </Popover>
    </View>
  );
});

/**
 * Typed by FilterType, so a new filter type without a label doesn't compile. It stands below the
 * component that uses it, which works because it is read only on rendering, when the module has
 * been evaluated.
 */
const names: Record<FilterType, string> = {
  [FilterType.YEAR]: "按年筛选",
  [FilterType.MONTH]: "按月筛选",
};

const Entry = ({ type, onPress }: { type: FilterType; onPress: (type: FilterType) => void }) => (
  <PopoverEntry style={styles.entry} onPress={() => onPress(type)}>
    <Text style={styles.filterText}>{names[type]}</Text>
  </PopoverEntry>
);

const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemBetweenCenter, height: 48, paddingHorizontal: 15 },
  choice: { ...globalStyles.rowItemCenter, height: 48 },
  period: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  down: { width: 10, height: 6, marginLeft: 6 },
  filter: { position: "relative" },
  filterText: { fontSize: 14, color: globalColors.contentColor },
  entry: { ...globalStyles.center, height: 42, paddingHorizontal: 20 },
});
