// The least that the app's tools can build; `npm run measure` compares the app with it.
import { createRoot } from "react-dom/client";
import { View } from "react-native";

createRoot(document.querySelector("#root") as HTMLElement).render(<View testID="home" />);
