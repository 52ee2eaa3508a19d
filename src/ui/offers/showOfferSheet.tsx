/*
 * Puts a typed list of offers into a bottom sheet and supplies a row that leads from there to a
 * page. The least height is two fifths of the window, worked out once when the sheet is opened:
 * 800 gives 320, and a later change of the window doesn't alter it.
 */
import type { ComponentProps, ReactNode } from "react";
import { Dimensions } from "react-native";
import { closeModal, showBottomModal } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { BottomListModalView } from "../page/BottomListModalView";
import { RightArrowContainer } from "../page/RightArrowContainer";

/**
 * The type of `sepSize` is taken from the list view, so the two can't drift apart. Left out, it
 * arrives as undefined and the list's own default of 10 applies.
 */
interface Sheet<Item> extends Pick<ComponentProps<typeof BottomListModalView>, "sepSize"> {
  title: string;
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
}

/** A sheet of offers. It has a least height, also for a single one. */
export const showOfferSheet = <Item,>({ title, data, renderItem, sepSize }: Sheet<Item>) =>
  showBottomModal(
    <BottomListModalView
      title={title}
      data={data}
      renderItem={({ item }) => renderItem(item)}
      sepSize={sepSize}
      rootStyle={{ minHeight: (Dimensions.get("window").height * 2) / 5 }}
    />,
  );

interface LinkProps {
  icon: ReactNode;
  title: string;
  onPress: () => void;
}

/** A row of such a sheet. A press closes the sheet and opens a page. */
export const OfferLink = ({ icon, title, onPress }: LinkProps) => {
  // The sheet is closed before `onPress` runs. In the reverse order the closing would come after
  // whatever `onPress` had just opened.
  const open = () => {
    closeModal();
    onPress();
  };
  return (
    <RightArrowContainer style={styles.row} childStyle={globalStyles.rowItemCenter} onPress={open}>
      {icon}
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
    </RightArrowContainer>
  );
};

const styles = ScaledStyleSheet.create({
  row: { height: 44, paddingHorizontal: 15 },
  title: { flex: 1, marginLeft: 8, fontSize: 14, color: globalColors.titleColor },
});
