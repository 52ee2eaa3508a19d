import type { Route } from "../router.ts";
import { accountRoutes } from "./account.ts";
import { campusRoutes } from "./campuses.ts";
import { catalogueRoutes } from "./catalogue.ts";
import { commentRoutes } from "./comments.ts";
import { configRoutes } from "./config.ts";
import { couponRoutes } from "./coupons.ts";
import { distributionRoutes } from "./distribution.ts";
import { homeRoutes } from "./home.ts";
import { loginRoutes } from "./login.ts";
import { messageRoutes } from "./messages.ts";
import { pageRoutes } from "./pages.ts";
import { reportRoutes } from "./reports.ts";
import { shareRoutes } from "./shares.ts";
import { studyRoutes } from "./study.ts";
import { uploadRoutes } from "./uploads.ts";
import { vipRoutes } from "./vip.ts";

export const routes: Route[] = [
  ...accountRoutes,
  ...campusRoutes,
  ...catalogueRoutes,
  ...commentRoutes,
  ...configRoutes,
  ...couponRoutes,
  ...distributionRoutes,
  ...homeRoutes,
  ...loginRoutes,
  ...messageRoutes,
  ...pageRoutes,
  ...reportRoutes,
  ...shareRoutes,
  ...studyRoutes,
  ...uploadRoutes,
  ...vipRoutes,
];
