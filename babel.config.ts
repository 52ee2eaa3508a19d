import type { ConfigAPI, NodePath, PluginObj, types } from "@babel/core";
import { settings } from "./script/settings.ts";

/** Writes the build settings into the source, as Vite's `define` does for the web build. */
function inlineSettings(babel: { types: typeof types }, values: typeof settings): PluginObj {
  return {
    visitor: {
      MemberExpression(path: NodePath<types.MemberExpression>) {
        const { property } = path.node;
        if (property.type !== "Identifier" || !path.get("object").matchesPattern("process.env"))
          return;
        const value = values[property.name];
        if (value !== undefined) path.replaceWith(babel.types.stringLiteral(value));
      },
    },
  };
}

export default (api: ConfigAPI) => {
  api.cache.using(() => JSON.stringify(settings));
  return {
    presets: ["babel-preset-expo"],
    plugins: [[inlineSettings, settings]],
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};
