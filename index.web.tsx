/*
 * Starts the web app. The import of olderBrowsers stays first because modules run in import order;
 * the other screens are prepared after render without being awaited.
 */
import "./src/core/platform/olderBrowsers";
import { createRoot } from "react-dom/client";
import { putBackTyped } from "./src/core/platform/restart.web";
import { prepareOpenedScreen, prepareOtherScreens } from "./src/shell/prepareScreens";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

startUp();
prepareOpenedScreen();
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);
void prepareOtherScreens();
putBackTyped();
