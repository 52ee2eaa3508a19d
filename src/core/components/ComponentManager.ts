import { type ComponentType, createElement } from "react";
// biome-ignore lint/style/noRestrictedImports: the app's own Text stands a room above
import { Text, View } from "react-native";
import { globalStyles } from "../style/colors";

/** The home page's cards under their keys, so that a feature's cards are drawn without importing the feature. */

// Each card has properties of its own; whoever draws one by its key knows them.
// biome-ignore lint/suspicious/noExplicitAny: the registry holds components of every kind
type AnyComponent = ComponentType<any> & {
  /** Fetches the code of a card that comes when it is first drawn. */
  prepare?: () => Promise<unknown>;
};

const components = new Map<string, AnyComponent>();

const ErrorRegister = () =>
  createElement(
    View,
    { style: [globalStyles.flex, globalStyles.center] },
    createElement(Text, null, "view not register,see console error"),
  );

export const globalComponentManager = {
  register(key: string, component: AnyComponent): void {
    components.set(key, component);
  },

  get(key: string): AnyComponent {
    const component = components.get(key);
    if (!component) console.warn(`${key} not register View Or Component,Please check your code`);
    return component ?? ErrorRegister;
  },
};
