import { createRoot } from "react-dom/client";
import { prepareOpenedScreen } from "./src/shell/links.web";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

startUp();
prepareOpenedScreen();
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);
