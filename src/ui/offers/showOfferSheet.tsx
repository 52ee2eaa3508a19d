import type { ComponentProps, ReactNode } from "react";
import { Dimensions } from "react-native";
import { showBottomModal } from "../../core/dialogs/dialogs";
import { BottomListModalView } from "../page/BottomListModalView";

interface Sheet<Item> extends Pick<ComponentProps<typeof BottomListModalView>, "sepSize"> {
  title: string;
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
}

/** A sheet of offers; it keeps its size with a few of them. */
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
