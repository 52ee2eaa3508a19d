import { createRoot } from "react-dom/client";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

// The front page's code is on its way already.
if (window.location.pathname === "/") {
  import("./src/features/main/home/IndexHomeScreen").catch(() => {});
}
startUp();
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);
