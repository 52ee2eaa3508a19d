import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { PriceView, type PriceViewProps } from "./PriceView";

type Props = Omit<PriceViewProps, "isMidLinePrice" | "unitStyle">;

/** Crossed out; nothing for 0. One quiet word: its unit is no larger than its figures. */
export const FormerPrice = ({ fontSize = 12, ...props }: Props) => (
  <PriceView
    {...props}
    isMidLinePrice
    fontSize={fontSize}
    unitStyle={{ fontSize: adapterSize(fontSize), fontWeight: "normal" }}
  />
);
