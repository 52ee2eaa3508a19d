/*
 * Shows the learner's packages of one kind, with chips to switch when there are several kinds.
 * PackageTab holds the chosen kind and PackageList fetches its pages, turning each record into a
 * list section. Contracts become section headers with subject rows below, and other records become
 * plain rows.
 */
import { useState } from "react";
import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ClassLiveStatus } from "../../../school/course/courseVocabulary";
import { ScheduleApi } from "../../../school/schedule/ScheduleApi";
import type { PackageContractBean, PackageItemBean } from "../../../school/schedule/scheduleBeans";
import { Chip } from "../../../ui/kit/Chip";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { OTOPeriodSectionHeaderView } from "./OTOPeriodSectionHeaderView";
import { PeriodListView } from "./PeriodListView";

interface Props {
  /** The kinds of packages that the learner has. */
  kinds: readonly { id: number; text: string }[];
}

/** The learner's lesson hours, one kind of package at a time. */
export function PackageTab({ kinds }: Props) {
  // The first kind is chosen on the first render only; later changes of `kinds` do not move the
  // choice. With no kinds the list asks for type 0.
  const [kind, setKind] = useState(kinds[0]?.id ?? 0);
  return (
    <View style={globalStyles.flex}>
      {kinds.length > 1 ? (
        <View style={styles.bar}>
          <View style={[column, styles.chips]} role="radiogroup" aria-label="课时包类型">
            {kinds.map(({ id, text }) => (
              <Chip key={id} text={text} isChosen={id === kind} onPress={() => setKind(id)} />
            ))}
          </View>
        </View>
      ) : null}
      <PackageList key={kind} kind={kind} />
    </View>
  );
}

interface PackageSection {
  /** A contract, which stands above its subjects. */
  contract?: PackageContractBean;
  /**
   * May be empty: the section is then a header alone.
   */
  data: readonly PackageItemBean[];
}

/**
 * The parent gives it the kind as key, so a switch mounts a new list that starts its fetching
 * afresh, and rows of two kinds never mix.
 */
function PackageList({ kind }: { kind: number }) {
  const isOtO = kind === ClassLiveStatus.OTO_CLASS;
  const sectionOf = (record: PackageContractBean): PackageSection => {
    // Outside one-to-one packages a contract number is ignored, so no header appears there.
    const contract = isOtO && record.contracts_number ? record : undefined;
    // A record with neither items nor a contract is its own row, as its hours sit on the record
    // itself. A contract without items is not, or it would show twice.
    const isRow = record.items.length === 0 && !contract;
    return { contract, data: isRow ? [record] : record.items };
  };
  // Rows under a contract lose their top corners, and all but the last their bottom ones: of three
  // rows, 0 and 1 are square below and 2 stays rounded.
  return (
    <RefreshListView
      onFetch={(page) => ScheduleApi.getArrangePeriods({ page, type: kind })}
      resultCovertToList={({ list }) => list.map(sectionOf)}
      isNeedSlogan={false}
      isColumn
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { contract, data: items } }) =>
        contract ? (
          <OTOPeriodSectionHeaderView data={contract} style={items.length > 0 && styles.above} />
        ) : null
      }
      renderItem={({ item, index, section: { contract, data: items } }) => (
        <PeriodListView
          data={item}
          isOtO={isOtO}
          style={contract && [styles.below, index < items.length - 1 && styles.above]}
        />
      )}
    />
  );
}

/**
 * `below` is applied after the row's own style, so its top margin of 1 replaces the usual 12 and
 * leaves a thin gap.
 */
const styles = ScaledStyleSheet.create({
  // A contract and its subjects make one card.
  above: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  below: { marginTop: 1, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  bar: { backgroundColor: "#fff" },
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
