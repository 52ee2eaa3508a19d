import { AppRegistry, LogBox } from "react-native";
import { name } from "./app.json";
import { Root } from "./src/shell/Root";
import { startUp } from "./src/shell/startUp";

// The host starts the app under this name.
AppRegistry.registerComponent(name, () => Root);
LogBox.ignoreAllLogs();
startUp();
