import { type ComponentType, useEffect, useState } from "react";
import { ErrorStateView } from "../states/ErrorStateView";
import { LoadingStateView } from "../states/LoadingStateView";
import { restart } from "./restart";

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

function lazy<Props extends object>(
  load: Load<Props>,
  Waiting: ComponentType,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function Lazy(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [failures, setFailures] = useState(0);
    const [attempt, setAttempt] = useState(0);

    useEffect(() => {
      if (loaded) return;
      let isGone = false;
      load().then(
        (module) => {
          loaded = module.default;
          if (!isGone) setScreen(() => module.default);
        },
        () => !isGone && setFailures((count) => count + 1),
      );
      return () => {
        isGone = true;
      };
    }, [attempt]);

    if (Screen) return <Screen {...props} />;
    if (failures <= attempt) return <Waiting />;
    // A browser remembers a script that failed to load, so a second try starts the page anew.
    return <ErrorStateView onPress={() => (attempt === 0 ? setAttempt(1) : restart())} />;
  };
}

/** A screen whose code comes when it is opened. */
export const lazyScreen = <Props extends object>(load: Load<Props>): ComponentType<Props> =>
  lazy(load, LoadingStateView);

/** A card whose code comes when it is first drawn. */
export const lazyCard = <Props extends object>(load: Load<Props>): ComponentType<Props> =>
  lazy(load, () => null);
