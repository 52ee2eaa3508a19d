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

/**
 * React Native makes each picture with an `alt` a stop for screen readers: also one that says nothing, and on Android one
 * in a button, which has no name then. There a label names a picture without that.
 */
function namePictures(
  babel: { types: typeof types },
  { platform }: { platform: string },
): PluginObj {
  const { types: t } = babel;
  const isPhone = platform === "android" || platform === "ios";
  return {
    visitor: {
      JSXOpeningElement({ node }) {
        // Also `Animated.Image`.
        const element = node.name.type === "JSXMemberExpression" ? node.name.property : node.name;
        if (!isPhone || !/^Image(Ext)?$/.test(String(element.name))) return;
        for (const attribute of node.attributes) {
          if (attribute.type !== "JSXAttribute" || attribute.name.name !== "alt") continue;
          const { value } = attribute;
          const name = value?.type === "JSXExpressionContainer" ? value.expression : value;
          if (!t.isExpression(name)) continue;
          if (platform === "android") attribute.name = t.jsxIdentifier("aria-label");
          const orNone = t.logicalExpression("||", name, t.identifier("undefined"));
          attribute.value = t.jsxExpressionContainer(orNone);
        }
      },
    },
  };
}

const platformOf = (caller?: { platform?: string }) => caller?.platform ?? "";

export default (api: ConfigAPI) => {
  const platform = api.caller(platformOf as (caller?: object) => string);
  api.cache.using(() => JSON.stringify(settings));
  return {
    presets: ["babel-preset-expo"],
    plugins: [[inlineSettings, settings], keepFields, [namePictures, { platform }]],
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};
