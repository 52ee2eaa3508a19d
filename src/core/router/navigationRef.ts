import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** How services reach the navigator. Only the router and the dialogs use it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
