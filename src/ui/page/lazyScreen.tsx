import { type ComponentType, useEffect, useState } from "react";
import { atMost } from "../../core/atMost";
import { startAnew } from "../../core/onDemand";
import { restart } from "../../core/platform/restart";
import { ErrorStateView } from "../states/ErrorStateView";
import { FirstOutline } from "../states/FirstOutline";
import { LoadingStateView } from "../states/LoadingStateView";

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

export type Lazy<Props> = ComponentType<Props> & {
  /** Fetches the code ahead of the first drawing. */
  prepare: () => Promise<unknown>;
};

/** How long (ms) a script may take until the learner can try again. It is drawn all the same if it comes later. */
const PATIENCE = 15_000;

/** Fetches every screen and card, one by one. */
export const preparations = new Set<() => Promise<unknown>>();

function lazy<Props extends object>(
  load: Load<Props>,
  Waiting: ComponentType,
  recover: (failure: unknown) => Promise<never>,
): Lazy<Props> {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;
  const prepare = () => {
    loading ??= load().then((module) => {
      loaded = module.default;
      return loaded;
    });
    loading.catch(() => {
      loading = undefined;
    });
    return loading;
  };
  preparations.add(prepare);

  function Lazy(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [isLate, setLate] = useState(false);

    useEffect(() => {
      if (Screen) return;
      let isGone = false;
      const drawn = prepare()
        .catch(recover)
        .then((Loaded) => {
          if (!isGone) setScreen(() => Loaded);
        });
      atMost(PATIENCE, drawn).catch(() => !isGone && setLate(true));
      return () => {
        isGone = true;
      };
    }, []);

    if (Screen) return <Screen {...props} />;
    // A browser remembers a script that failed to load, so another try starts the page anew.
    return isLate ? <ErrorStateView onPress={() => restart()} /> : <Waiting />;
  }
  return Object.assign(Lazy, { prepare });
}

export const WaitingPage = () => (
  <FirstOutline>
    <LoadingStateView />
  </FirstOutline>
);

/** A screen whose code comes when it is opened. */
export const lazyScreen = <Props extends object>(
  load: Load<Props>,
  Waiting: ComponentType = WaitingPage,
): Lazy<Props> => lazy(load, Waiting, startAnew);

/** Fetches the code of a screen that will be opened soon. Where that fails, opening it tries again. */
export function prepareScreen(screen: ComponentType | undefined): void {
  (screen as Partial<Lazy<object>> | undefined)?.prepare?.().catch(() => {});
}

/** A card whose code comes when it is first drawn. If it doesn't come, the rest of the page stays. */
export const lazyCard = <Props extends object>(load: Load<Props>): Lazy<Props> =>
  lazy(
    load,
    () => null,
    (failure) => Promise.reject(failure),
  );
