import { createRoot } from "react-dom/client";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

startUp();
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);
