import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { type ReactElement, useEffect } from "react";
import type { Id } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { Page } from "./OfLearner";

/** With these a page shows what the page before has handed over. It asks no school that could refuse it to others. */
const GIVEN = ["content", "data", "images", "url"];

export const isViewer = (params: object = {}): boolean => GIVEN.some((key) => key in params);

/** Whose each page is, by its key. A browser's Forward opens closed ones again. */
const owners = new Map<string, Id>();

interface Props {
  /** The page's key. */
  id: string;
  children: ReactElement;
}

/** Rests while its learner is away, and closes as a dialog does before anybody else sees it. */
export const OfViewer = observer(function OfViewer({ id, children }: Props) {
  const isOnTop = useIsFocused();
  const { isLogin, user_id } = globalStore.accountStore;
  const learner = isLogin ? user_id : undefined;
  const owner = owners.get(id) ?? learner;
  if (owner !== undefined) owners.set(id, owner);
  const isOthers = owner !== learner;
  useEffect(() => {
    // The sign-in may cover it by now.
    if (!isOthers || !isOnTop || globalRouter.getPageKey() !== id) return;
    if (globalRouter.canGoBack()) globalRouter.goBack();
    else globalRouter.replace("home");
  }, [isOthers, isOnTop, id]);
  return <Page isResting={isOthers}>{children}</Page>;
});
