/*
 * Draws a share of a circle as a pie. The stroke is as wide as twice its radius, so it reaches
 * from the centre to 8 and one dash looks like a filled slice.
 */
import Svg, { Circle } from "react-native-svg";
import { globalColors } from "../../../core/style/colors";
import { adapterSize } from "../../../core/style/ScaledStyleSheet";

/**
 * The length of the stroked circle, about 25.13. A rate of 25 makes a dash of about 6.28, a
 * quarter turn, which the rotation starts at the top.
 */
const ROUND = 2 * Math.PI * 4;

/** How far a download is, in whole per cent. */
export const ProgressPie = ({ rate }: { rate: number }) => (
  <Svg
    width={adapterSize(16)}
    height={adapterSize(16)}
    viewBox="0 0 16 16"
    role="progressbar"
    aria-valuenow={rate}
  >
    <Circle cx={8} cy={8} r={7.5} fill="#fff" stroke={globalColors.mainColor} />
    <Circle
      cx={8}
      cy={8}
      r={4}
      fill="none"
      stroke={globalColors.mainColor}
      strokeWidth={8}
      strokeDasharray={[(ROUND * rate) / 100, ROUND]}
      transform="rotate(-90 8 8)"
    />
  </Svg>
);
