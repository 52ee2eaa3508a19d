import { createRoot } from "react-dom/client";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

startUp();
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);

// The code of the front page comes while the school answers the first questions.
if (window.location.pathname === "/") {
  import("./src/features/main/home/IndexHomeScreen").catch(() => {});
}
