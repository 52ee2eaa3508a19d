import { splash } from "./family/scenes.ts";

export default {
  SvlLaunch: splash([375, 812]),
};
