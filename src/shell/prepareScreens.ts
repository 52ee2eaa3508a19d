import { Image, type ImageURISource } from "react-native";
import { firstPageRests } from "../core/firstPageRests";
import { prepareParts } from "../core/onDemand.web";
import { image } from "../core/pictures/images";
import { tabOfAddress, toSegments } from "../core/router/linkPaths";
import { RouteTable, TabTable } from "../core/router/routeTable";
import { type Lazy, preparations, prepareScreen } from "../ui/page/lazyScreen";

/** Fetches the code of screens before a browser opens them. Phones have all of it. */

/** Fetches the opened page's, while the app still asks about the school. */
export function prepareOpenedScreen(): void {
  const { pathname } = window.location;
  const [name] = toSegments(pathname);
  const entry =
    !name || name === "home"
      ? TabTable[tabOfAddress(pathname) || "index"]
      : Object.values(RouteTable).find(({ path = "" }) => toSegments(path)[0] === name);
  prepareScreen(entry?.screen);
}

/**
 * Fetches that of all others once the first page has loaded. Each then opens after one answer of the school, also when
 * a new version of the app has removed the files meanwhile.
 */
export async function prepareOtherScreens(): Promise<void> {
  await firstPageRests();
  await prepareParts();
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  if (connection?.saveData) return;
  // This picture is shown when the network is gone, and couldn't be fetched then.
  const { uri = "" } = image("module_common_ic_error") as ImageURISource;
  Image.prefetch(uri).catch(() => {});
  const tabs = Object.values(TabTable).map(
    ({ screen }) => (screen as Partial<Lazy<object>>).prepare,
  );
  for (const prepare of new Set([...tabs, ...preparations])) {
    try {
      // One after another, with room for whatever the learner does.
      await prepare?.();
    } catch {
      // Some browsers never ask again for a script that failed, so a bad line isn't tried further.
      return;
    }
    await pause(PAUSE);
  }
}

const PAUSE = 50;

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
