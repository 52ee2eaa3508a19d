import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { addEventListener, type EventName } from "../../core/events/EventListenerHelper";
import { isAndroid } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { LoadState } from "./LoadState";
import { PullToRefresh } from "./PullToRefresh";
import { RefreshListenerDelegate } from "./RefreshListenerDelegate";
import { retryViews } from "./retryViews";
import { type StateContainerProps, StateContainerView } from "./StateContainerView";

type SetLoadState = (loadState: LoadState, showLoading?: boolean) => void;

/** What a page may ask of its container. */
export interface LoadDataContainerHandle {
  /** Loads again, by default with the loading view in place of the content. */
  loadData: (showLoading?: boolean) => Promise<void>;
  onRefresh: () => void;
  setLoadState: SetLoadState;
}

interface Props<Result> extends Omit<StateContainerProps, "loadState"> {
  ref?: Ref<LoadDataContainerHandle>;
  onFetch: () => Promise<Result>;
  /** Takes the result; the container stores nothing. */
  onLoadSuccess?: (result: Result, setLoadState: SetLoadState) => void;
  onLoadFail?: (error: unknown, setLoadState: SetLoadState) => void;
  /** App events that load again: in place when they carry data, else with the loading view. */
  refreshKeys?: EventName | EventName[];
  /** A failure shows the content. */
  alwaysShowListView?: boolean;
  /** What has come once stays on screen while it loads again. */
  keepsContent?: boolean;
  /** How long (ms) the loading view stays after a successful load on Android. */
  loadingDelayTime?: number;
  /** Pull to refresh. */
  enableRefresh?: boolean;
  onRefreshCallback?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The frame of a page whose content comes from one fetch. */
export function LoadDataContainerView<Result>(props: Props<Result>): ReactNode {
  const latestProps = useRef(props);
  latestProps.current = props;
  const [loadState, showLoadState] = useState<LoadState>(LoadState.Init);
  const [isHeaderRefreshing, setHeaderRefreshing] = useState(false);
  const failure = useRef<unknown>(undefined);

  const [container] = useState(() => {
    let delayedFinish: ReturnType<typeof setTimeout> | undefined;

    const setLoadState: SetLoadState = (state, showLoading = true) => {
      clearTimeout(delayedFinish);
      const staysShown = state === LoadState.Loading && !showLoading;
      showLoadState(staysShown ? LoadState.Finish : state);
      if (state !== LoadState.Loading) setHeaderRefreshing(false);
    };

    let hasContent = false;
    let newest = 0;
    // What comes after a newer answer, or once the page has left, is out of date.
    let answered = 0;
    const loadData = async (showLoading = true) => {
      newest += 1;
      const load = newest;
      const isCovered = showLoading && !(latestProps.current.keepsContent && hasContent);
      setLoadState(LoadState.Loading, isCovered);
      try {
        const result = await latestProps.current.onFetch();
        if (load < answered) return;
        answered = load;
        hasContent = true;
        const finish = () => setLoadState(LoadState.Finish);
        if (isAndroid()) delayedFinish = setTimeout(finish, latestProps.current.loadingDelayTime);
        else finish();
        latestProps.current.onLoadSuccess?.(result, setLoadState);
      } catch (error) {
        // A newer one may still bring the content.
        if (load < newest || load < answered) return;
        const { alwaysShowListView, onLoadFail } = latestProps.current;
        failure.current = error;
        setLoadState(alwaysShowListView ? LoadState.Finish : LoadState.Error);
        onLoadFail?.(error, setLoadState);
      }
    };

    const onRefresh = () => {
      setHeaderRefreshing(true);
      void loadData();
      latestProps.current.onRefreshCallback?.();
    };

    /** What the learner sees or has typed stays while the new answer comes. */
    const onLogin = () => void loadData(!hasContent);

    const leave = () => {
      answered = newest + 1;
    };

    return { loadData, onLogin, onRefresh, setLoadState, leave };
  });
  const [stateViews] = useState(() =>
    retryViews(
      () => void container.loadData(),
      () => failure.current,
    ),
  );
  useImperativeHandle(props.ref, () => container, []);

  useEffect(() => {
    const { loadData, onLogin, leave } = container;
    const login = addEventListener(LoginEvent.LoginSuccess, onLogin);
    void loadData();
    const refresh = new RefreshListenerDelegate();
    refresh.registerListeners(latestProps.current.refreshKeys, (data) => {
      void loadData(data === undefined);
    });
    return () => {
      login.remove();
      refresh.unRegisterListeners();
      leave();
    };
  }, []);

  const { enableRefresh = false, style, children, ...ownViews } = props;
  const content = (
    <StateContainerView {...stateViews} {...ownViews} loadState={loadState}>
      {children}
    </StateContainerView>
  );
  return (
    <View style={[globalStyles.flex, style]}>
      {enableRefresh ? (
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <PullToRefresh refreshing={isHeaderRefreshing} onRefresh={container.onRefresh} />
          }
        >
          {content}
        </ScrollView>
      ) : (
        content
      )}
    </View>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
