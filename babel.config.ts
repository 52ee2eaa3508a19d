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

/** Babel drops a field without a first value, as in `chosen?: Date`, and MobX then doesn't see it on phones. */
function keepFields(babel: { types: typeof types }): PluginObj {
  return {
    visitor: {
      Class({ node }) {
        for (const field of node.body.body) {
          if (field.type !== "ClassProperty" || field.declare || field.abstract) continue;
          field.value ??= babel.types.identifier("undefined");
        }
      },
    },
  };
}

export default (api: ConfigAPI) => {
  api.cache.using(() => JSON.stringify(settings));
  return {
    presets: ["babel-preset-expo"],
    plugins: [[inlineSettings, settings], keepFields],
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};
