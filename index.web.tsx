import "./src/core/platform/olderBrowsers";
import { createRoot } from "react-dom/client";
import { prepareOpenedScreen, prepareOtherScreens } from "./src/shell/prepareScreens";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

startUp();
prepareOpenedScreen();
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);
void prepareOtherScreens();
