import { Dimensions, ScrollView } from "react-native";
import { closeModal, showModal } from "../../core/dialogs/dialogs";
import { getStatusBarHeight, isIOS } from "../../core/platform/platform";
import { column } from "../../core/style/column";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CampusBean } from "../../school/campus/CampusStore";
import { Chip } from "../kit/Chip";
import { HEAD_VIEW_HEIGHT } from "../page/HeaderView";

interface Options {
  classificationList: readonly CampusBean[];
  selectSchool?: CampusBean;
  /** The height of what stands above the panel, if that isn't a page's usual header. */
  top?: number;
  /** The learner has chosen another campus. */
  onTap: (campus: CampusBean) => void;
}

/** Stays free for a tap that closes the panel. */
const BELOW = 120;

/** Lets the learner choose a campus, in a panel that comes down from below the header. */
export function ShowFilterModelView({
  classificationList,
  selectSchool,
  top = adapterSize(HEAD_VIEW_HEIGHT) + getStatusBarHeight() + (isIOS() ? 25 : 15),
  onTap,
}: Options): void {
  const choose = (campus: CampusBean) => {
    closeModal();
    onTap(campus);
  };
  showModal(
    <ScrollView
      style={[styles.panel, { maxHeight: Dimensions.get("window").height - top - BELOW }]}
      contentContainerStyle={[styles.chips, column]}
      role="radiogroup"
      accessibilityLabel="选择校区"
    >
      {classificationList.map((campus) => {
        const isCurrent = campus.id === selectSchool?.id;
        return (
          <Chip
            key={campus.id}
            text={campus.school}
            isChosen={isCurrent}
            clickEnable={!isCurrent}
            onPress={() => choose(campus)}
          />
        );
      })}
    </ScrollView>,
    {
      label: "选择校区",
      transparent: true,
      animationType: "slide-down",
      maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
      style: { width: "100%" },
      styles: {
        wrap: { top, justifyContent: "flex-start", overflow: "hidden" },
      },
    },
  );
}

const styles = ScaledStyleSheet.create({
  panel: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12, backgroundColor: "#fff" },
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 12,
    paddingVertical: 18,
    paddingHorizontal: 15,
  },
});
