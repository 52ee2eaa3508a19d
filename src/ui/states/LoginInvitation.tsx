import type { StyleProp, ViewStyle } from "react-native";
import { globalStore } from "../../school/globalStore";
import { EmptyStateView } from "./EmptyStateView";
import { WayOn } from "./WayOn";

interface Props {
  /** What a learner would see here. */
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in place of what belongs to a learner. */
export const LoginInvitation = ({ text, style }: Props) => (
  <EmptyStateView emptyText={text} emptyStyle={style}>
    <WayOn onPress={() => globalStore.accountStore.checkLogin("push", true)}>去登录</WayOn>
  </EmptyStateView>
);
