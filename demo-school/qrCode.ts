import { Resvg } from "@resvg/resvg-js";
import { renderSVG } from "uqr";

/** A PNG of the QR code of a text. */
export const qrCode = (text: string): Buffer =>
  new Resvg(renderSVG(text, { border: 3, pixelSize: 6 })).render().asPng();
