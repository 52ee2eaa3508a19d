import {
  type CardKey,
  type FeatureCards,
  globalComponentManager,
} from "./components/ComponentManager";
import { addRoutes, type FeatureRoutes, type FeatureTabs, TabTable } from "./router/routeTable";
import { addTranslations, type Texts } from "./text/dictionary";

/**
 * What the app knows of a feature before it is opened. It is loaded at start-up, so screens and cards stand
 * behind `lazyScreen(() => import(…))`.
 */
export interface Feature {
  routes?: FeatureRoutes;
  /** Screens that the school may put into the tab bar. */
  tabs?: FeatureTabs;
  texts?: Partial<Texts>;
  /** Cards of the home page, by the key under which it draws them. */
  cards?: FeatureCards;
}

export function registerFeature({ routes = {}, tabs = {}, texts = {}, cards = {} }: Feature): void {
  addRoutes(routes);
  Object.assign(TabTable, tabs);
  addTranslations(texts);
  for (const [key, card] of Object.entries(cards)) {
    globalComponentManager.register(key as CardKey, card);
  }
}
