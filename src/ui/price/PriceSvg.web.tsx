/*
 * Turns the markup of `priceSign` into a data address for an image, after adding the root
 * attributes it lacks.
 */
import type { ImageStyle, StyleProp } from "react-native";
import { Image } from "../kit/Image";
import type { PriceSvgProps } from "./PriceSvg";
import { priceSign } from "./priceSign";

/** A browser draws it as a picture, in which no script runs. */
export function PriceSvg({ color, style }: PriceSvgProps) {
  const filled = withDefault(priceSign(color), "fill", "red");
  // An SVG that stands alone as a picture isn't drawn without its namespace.
  const svg = withDefault(filled, "xmlns", "http://www.w3.org/2000/svg");
  const uri = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  return <Image url={uri} style={style as StyleProp<ImageStyle>} resizeMode="contain" />;
}

/**
 * Leaves an attribute that the opening tag already has.
 */
const withDefault = (svg: string, name: string, value: string) =>
  new RegExp(`<svg[^>]*\\s${name}=`).test(svg)
    ? svg
    : svg.replace("<svg", `<svg ${name}="${value}"`);
