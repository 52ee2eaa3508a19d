import { DevSettings } from "react-native";

/** On a phone the code is there already, so only a developer's build ever comes here. */
export const restart = async (): Promise<void> => DevSettings.reload();
