import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { UrlHelper } from "../../core/host/UrlHelper";
import { isWeb } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { NewCourseTypeEnum } from "../../school/course/periodVocabulary";
import { globalStore } from "../../school/globalStore";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { MainApi } from "../../school/main/MainApi";
import { mainStore } from "../../school/main/MainStore";
import { mainTabs } from "../../school/navigation/mainTabs";
import { ScreenFrame } from "../../ui/page/ScreenFrame";
import {
  type LoadDataContainerHandle,
  LoadDataContainerView,
} from "../../ui/states/LoadDataContainerView";
import { LoadState } from "../../ui/states/LoadState";
import { followHost } from "./followHost";
import { MyTabBar } from "./MyTabBar";
import { TabNavigator, TabScreen } from "./TabNavigator";

/** The hub of the app: the school's tabs. It stays as long as the app runs, and so do its listeners. */
export function MainScreen() {
  const container = useRef<LoadDataContainerHandle>(null);
  // In a browser the start has read them already, though perhaps for a visitor.
  const [isKnown] = useState(() => isWeb() && mainStore.isHasNavList());

  useEffect(() => {
    // The open tabs stay until the new ones are there.
    const renewTabs = async () => {
      try {
        mainStore.setNavList(await loadTabs());
        container.current?.setLoadState(LoadState.Finish);
      } catch {
        // The learner goes on with those that are open.
      }
    };
    if (isKnown && !mainStore.isNavListOwn()) void renewTabs();
    void mainStore.requestRecordSDKData();
    const logins = addEventListener(LoginEvent.LoginRefresh, () => void renewTabs());
    const leaveHost = followHost();
    return () => {
      logins.remove();
      leaveHost();
    };
  }, []);

  return (
    <View style={globalStyles.flex} testID="home">
      {isKnown ? (
        <SchoolTabs />
      ) : (
        <LoadDataContainerView
          ref={container}
          onFetch={loadTabs}
          onLoadSuccess={mainStore.setNavList}
        >
          <SchoolTabs />
        </LoadDataContainerView>
      )}
    </View>
  );
}

async function loadTabs() {
  const tabs = await MainApi.getBottomNav();
  await globalStore.configStore.loadMissing();
  return tabs;
}

const SchoolTabs = observer(function SchoolTabs() {
  const tabs = mainTabs();
  const tabStyle = mainStore.getNavStyle();
  if (tabs.length === 0) return null;
  const tabList = tabs.map(({ entry }) => ({
    route: entry.url,
    text: entry.name,
    icon: UrlHelper.getImageSourceUrl(entry.nav_img),
    iconChecked: UrlHelper.getImageSourceUrl(entry.nav_img_checked),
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
            tabBarLabel: entry.name,
            headerShown: false,
            loginBackRefresh: tab.loginBackRefresh,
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
