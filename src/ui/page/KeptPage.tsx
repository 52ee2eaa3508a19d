import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { createStyle } from "../../core/style/ScaledStyleSheet";

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** One of several pages in the same place. It stays as it is while another one shows. */
export const KeptPage = ({ isOpen, children }: Props) => (
  <View
    style={[StyleSheet.absoluteFill, !isOpen && hidden]}
    pointerEvents={isOpen ? "auto" : "none"}
    aria-hidden={!isOpen}
  >
    {children}
  </View>
);

/** Not `display: none`: its lists would lose their sizes and places. */
const hidden = createStyle({
  zIndex: -1,
  opacity: 0,
  web: { visibility: "hidden", contentVisibility: "hidden" },
});
