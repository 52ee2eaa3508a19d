import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const communicate = {
  routes: {
    communicate: { path: "communicate", title: "沟通记录", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
