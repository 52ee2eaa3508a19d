/*
 * Loads the school's tabs and draws them as a tab navigator, or an error page with a way to try
 * again. With a list known from the start, the tabs are drawn at once and an effect renews the
 * list behind them; otherwise LoadedView runs the same load first. That load writes the list to
 * the main store, and SchoolTabs, an observer, draws from the stores.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { isWeb } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { NewCourseTypeEnum } from "../../school/course/periodVocabulary";
import { globalStore } from "../../school/globalStore";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { mainTabs } from "../../school/navigation/mainTabs";
import { ScreenFrame } from "../../ui/page/ScreenFrame";
import { ErrorStateView } from "../../ui/states/ErrorStateView";
import { FailedPage } from "../../ui/states/FailedPage";
import { LoadedView } from "../../ui/states/LoadedView";
import { followHost } from "./followHost";
import { MyTabBar } from "./MyTabBar";
import { NoTabs } from "./NoTabs";
import { TabNavigator, TabScreen } from "./TabNavigator";

/** The hub of the app: the school's tabs. It stays as long as the app runs, and so do its listeners. */
export function MainScreen() {
  // In a browser the tabs were loaded before the app ran, though perhaps for a visitor.
  const [isKnown] = useState(() => isWeb() && globalStore.mainStore.isHasNavList());
  // A ref and not state, because the login listener keeps the load of an earlier render and must
  // still see the current value.
  const isOpen = useRef(isKnown);
  // Rejects only while no list has been set yet, so that LoadedView can show its failed page.
  // Afterwards a failure is swallowed, and the old list stays, as setNavList runs only once
  // loadTabs has succeeded.
  const load = async () => {
    try {
      globalStore.mainStore.setNavList(await loadTabs());
      isOpen.current = true;
    } catch (failure) {
      // Tabs that are open already stay.
      if (!isOpen.current) throw failure;
    }
  };

  useEffect(() => {
    void globalStore.mainStore.requestRecordSDKData();
    return followHost();
  }, []);
  useEffect(() => {
    // Without a known list LoadedView does the loading, and a second request from here would be
    // wasted.
    if (!isKnown) return undefined;
    // The promise can be left alone: isOpen began as true on this path, so load swallows its
    // failure.
    if (!globalStore.mainStore.isNavListOwn()) void load();
    const logins = addEventListener(LoginEvent.LoginSuccess, load);
    return () => logins.remove();
  }, [isKnown]);

  return (
    <View style={globalStyles.flex} testID="home">
      {isKnown ? (
        <SchoolTabs renew={load} />
      ) : (
        <LoadedView
          staysOnReturn
          load={load}
          failedView={(failure, retry) => (
            <NoTabs>
              <FailedPage failure={failure} onRetry={retry} />
            </NoTabs>
          )}
        >
          {() => <SchoolTabs renew={load} />}
        </LoadedView>
      )}
    </View>
  );
}

async function loadTabs() {
  const tabs = await globalStore.mainStore.loadTabs();
  // Waited for as well, so a failure here also keeps the new list out of the store.
  await globalStore.configStore.loadMissing();
  return tabs;
}

const SchoolTabs = observer(function SchoolTabs({ renew }: { renew: () => Promise<void> }) {
  const tabs = mainTabs();
  const tabStyle = globalStore.mainStore.getNavStyle();
  if (tabs.length === 0)
    return (
      <NoTabs>
        <ErrorStateView onPress={renew} />
      </NoTabs>
    );
  // Keeps the order of the screens below, because MyTabBar pairs an entry with its route by index
  // alone.
  const tabList = tabs.map(({ entry }) => ({
    route: entry.url,
    text: entry.name,
    icon: entry.nav_img,
    iconChecked: entry.nav_img_checked,
  }));
  return (
    <TabNavigator
      screenLayout={ScreenFrame}
      tabBar={(bar) => <MyTabBar {...bar} tabStyle={tabStyle} tabList={tabList} />}
    >
      {tabs.map(({ name, entry, tab }) => (
        <TabScreen
          key={name}
          name={name}
          component={tab.screen}
          options={{
            title: entry.name,
            headerShown: false,
          }}
          initialParams={{
            nav_id: entry.id,
            ...(entry.url === "OpenCourse" && { course_type: NewCourseTypeEnum.PUBLIC_COURSE }),
          }}
        />
      ))}
    </TabNavigator>
  );
});
