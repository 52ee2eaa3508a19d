import { createRoot } from "react-dom/client";
import { TaskTypeEnum, taskStartManager } from "./src/core/tasks";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

startUp();
if (window.location.pathname === "/") {
  // The code of the front page comes while the school answers its first question.
  taskStartManager.addTask(() => {
    import("./src/features/main/home/IndexHomeScreen").catch(() => {});
  }, TaskTypeEnum.SCHOOL);
}
createRoot(document.querySelector("#root") as HTMLElement).render(<Root />);
