/*
 * Shows a dropdown menu with three tabs, each opening a different kind of list. The choices live
 * in this component's state: a panel reports a click, the state changes, and the panel is closed
 * through the menu's ref. The next render hands the new choice back to the list.
 */
import { useRef, useState } from "react";
import { CheckedInfo } from "../../ui/filter/CheckedInfo";
import { DoubleSelectList } from "../../ui/filter/DoubleSelectList";
import { DropdownMenu, type DropdownMenuHandle } from "../../ui/filter/DropdownMenu";
import { MenuTabView } from "../../ui/filter/MenuTabView";
import { MultiAttrSelectList } from "../../ui/filter/MultiAttrSelectList";
import { SingleSelectList } from "../../ui/filter/SingleSelectList";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { GROUPS } from "./sampleGroups";

const TABS = ["test", "test2", "test3"].map((title) => ({ title }));
const NAMES = ["test", "t2", "t4"];
/**
 * Subjects are numbered by position. The ids of their children start at 0 again in each subject,
 * so a child is identified only together with its subject.
 */
const SUBJECTS = Object.entries({
  语文: ["语文1", "语文2", "语文3"],
  数学: ["语文6", "语文8", "语文9"],
  英语: ["语文1", "语文2", "语文3"],
}).map(([text, names], id) => ({
  id,
  text,
  children: names.map((name, index) => ({ id: index, text: name })),
}));

/** The bare menu, with panels of one's own. */
export default function DropdownMenuDemo() {
  const menu = useRef<DropdownMenuHandle>(null);
  const [name, setName] = useState(-1);
  const [subject, setSubject] = useState(() => new CheckedInfo(0));
  // Undefined means that no chips are chosen; a reset goes back to it.
  const [chips, setChips] = useState<number[]>();
  // The menu keeps track of which panel is open, so closing goes through its handle. The index is
  // that of the tab.
  const close = (index: number) => menu.current?.openOrClosePanel(index);

  // In the order of `TABS`. They are functions, so only the panel that `renderContent` asks for is
  // built, and it sees the state of the current render.
  const panels = [
    () => (
      <SingleSelectList
        data={NAMES}
        selectIndex={name}
        onItemClick={(index) => {
          setName(index);
          close(0);
        }}
      />
    ),
    () => (
      <DoubleSelectList
        listData={SUBJECTS}
        checkLeftIndex={subject.leftIndex}
        checkRightIndex={subject.rightIndex}
        onClickRightItem={(chosen) => {
          close(1);
          setSubject(chosen);
        }}
      />
    ),
    () => (
      <MultiAttrSelectList
        data={GROUPS}
        contentWidth={300}
        selectIndex={chips}
        onResetCallBack={() => {
          setChips(undefined);
          close(2);
        }}
        onConfirmCallBack={(selection) => {
          setChips(selection);
          close(2);
        }}
      />
    ),
  ];
  return wrapWithSafe(
    <DropdownMenu
      ref={menu}
      tabs={TABS}
      contentPositions={["top", "top", "right"]}
      renderTab={(index, isOpen, title) => (
        <MenuTabView
          title={title}
          isChecked={isOpen}
          selectedValue={index === 0 && name > 0 ? "test" : ""}
        />
      )}
      renderContent={(index) => panels[index]?.()}
    />,
  );
}
