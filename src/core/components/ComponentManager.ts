import { type ComponentType, createElement } from "react";
import { Text, View } from "react-native";
import { globalStyles } from "../style/colors";

/** The home page's cards under their keys, so that a feature's cards are drawn without importing the feature. */

/** Every card. A feature draws each of them, or the app doesn't compile. */
export type CardKey =
  | "classes_item"
  | "classes_two_item"
  | "coupon_bottom"
  | "CouponItem"
  | "course_item_view"
  | "course_package_view"
  | "course_period_package_view"
  | "course_three_item_view"
  | "course_two_item_view"
  | "ebooks_item"
  | "exam_home_item"
  | "goods_item"
  | "HomeCouponItem"
  | "home_lesson_list_view"
  | "NewCouponItem"
  | "news_item"
  | "open_class_list_view"
  | "open_class_two_list_view"
  | "teacher_item";

// Each card has properties of its own, which the code that draws it knows.
// biome-ignore lint/suspicious/noExplicitAny: the registry holds components of every kind
type AnyComponent = ComponentType<any> & {
  /** Fetches the card's code, which otherwise comes when it is first drawn. */
  prepare?: () => Promise<unknown>;
};

export type FeatureCards = { [Key in CardKey]?: AnyComponent };

const components = new Map<CardKey, AnyComponent>();

const ErrorRegister = () =>
  createElement(
    View,
    { style: [globalStyles.flex, globalStyles.center] },
    createElement(Text, null, "view not register,see console error"),
  );

export const globalComponentManager = {
  register(key: CardKey, component: AnyComponent): void {
    components.set(key, component);
  },

  get(key: CardKey): AnyComponent {
    const component = components.get(key);
    if (!component) console.warn(`${key} not register View Or Component,Please check your code`);
    return component ?? ErrorRegister;
  },
};
