/*
 * Lists customers under tabs that share one search field. What is being typed is state, but what
 * is searched for is a ref, so typing asks the school for nothing. Submitting copies the text into
 * that ref and refreshes only the list in view. Each list reads the ref when it fetches its first
 * page and keeps its own copy for the pages after it, so the other tabs take up a new search at
 * their next first page.
 */
import { type Ref, type RefObject, useRef, useState } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { readMobile } from "../../../core/text/typedNumber";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import { DistributeCustomerStatusEnum } from "../../../school/distribute/distributeVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Tabs } from "../../../ui/kit/Tabs";
import { TextInput } from "../../../ui/kit/Text";
import { type RefreshListHandle, RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { DistributeCustomerItem } from "./DistributeCustomerItem";

const tabs: { title: string; status: Id }[] = [
  { title: "全部客户", status: "" },
  { title: "有效客户", status: DistributeCustomerStatusEnum.BIND },
  { title: "失效客户", status: DistributeCustomerStatusEnum.UNBIND },
];

/** The learners who are or were bound to the distributor. */
export default function DistributeCustomScreen() {
  const [typed, setTyped] = useState("");
  const searched = useRef("");
  // The array itself stays the same through all renders. Each list enters its handle at the index
  // of its tab, and null takes its place when the list goes away.
  const lists = useRef<(RefreshListHandle | null)[]>([]).current;
  const shown = useRef(0);
  // The ref has to be set before the refresh, because the list reads it on fetching page 1. If the
  // shown tab has no list yet, the text is still kept for its first fetch.
  const search = () => {
    searched.current = typed;
    lists[shown.current]?.onRefresh();
  };
  return (
    <TitledPage>
      <View style={styles.strip}>
        <View style={[formColumn, styles.box]}>
          <TextInput
            value={typed}
            onChangeText={setTyped}
            read={readMobile}
            onSubmitEditing={search}
            placeholder="请输入昵称或手机号"
            aria-label="请输入昵称或手机号"
            enterKeyHint="search"
            style={styles.input}
          />
          <Image picture="module_common_ic_search" style={styles.icon} />
        </View>
      </View>
      <Tabs
        tabs={tabs}
        style={styles.tabs}
        onChange={(_, index) => {
          // A ref is enough, as nothing drawn here depends on the index; only `search` reads it.
          shown.current = index;
        }}
      >
        {tabs.map(({ title, status }, index) => (
          <CustomerList
            key={title}
            ref={(list) => {
              lists[index] = list;
            }}
            status={status}
            searched={searched}
          />
        ))}
      </Tabs>
    </TitledPage>
  );
}

interface Props {
  ref: Ref<RefreshListHandle>;
  status: Id;
  /** What was last searched for, on whichever tab. */
  searched: RefObject<string>;
}

function CustomerList({ ref, status, searched }: Props) {
  // Further pages go on with the search of the first.
  const nickname = useRef("");
  // Say this list was searched for "138" and another tab then for "139": page 2 here still asks
  // for "138", and only a return to page 1 takes up "139". Otherwise one list would mix the
  // results of two searches.
  const getPage = (page: number) => {
    if (page === 1) nickname.current = searched.current;
    return DistributeApi.getCustomerData({ page, nickname: nickname.current, status });
  };
  return (
    <RefreshListView
      ref={ref}
      // The rows have no controls, so the list itself takes the focus, to be scrolled by keyboard.
      tabIndex={0}
      onFetch={getPage}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <DistributeCustomerItem customer={item} />}
    />
  );
}

const styles = ScaledStyleSheet.create({
  strip: { paddingTop: 8, paddingHorizontal: 15, backgroundColor: "#fff" },
  box: {
    ...globalStyles.rowItemCenter,
    height: 36,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: globalColors.splitLineDark,
  },
  input: { flex: 1, height: "100%", padding: 0, fontSize: 14, color: globalColors.titleColor },
  icon: { width: 16, height: 16, marginLeft: 10 },
  tabs: { backgroundColor: globalColors.backgroundColor },
  list: { paddingTop: 10 },
});
