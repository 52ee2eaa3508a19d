/*
 * Draws the component catalogue: a list of families with their entries, and the chosen entry
 * beside it or in its place. The URL hash holds the choice. Pressing a link writes the hash, the
 * browser fires hashchange, and Contents copies the decoded address into state and looks the entry
 * up. The shelves travel by context, because the navigator creates Contents from a component
 * reference. An entry that throws while rendering is replaced by its error text.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Component, createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { navigationRef } from "../../src/core/router/navigationRef";
import { RouteTable } from "../../src/core/router/routeTable";
import { globalColors, globalStyles } from "../../src/core/style/colors";
import { Provider } from "../../src/ui/kit/Provider";
import { Text } from "../../src/ui/kit/Text";
import { Touchable } from "../../src/ui/kit/Touchable";
import { HeaderView } from "../../src/ui/page/HeaderView";
import type { Shelf } from "./shelves";

/**
 * The loose parameter type accepts any route name, since the names are read from RouteTable at run
 * time.
 */
const Stack = createStackNavigator<Record<string, object | undefined>>();
const Shelves = createContext<Shelf[]>([]);

/** The gallery stands in a navigator with the app's routes, so that what a component opens can be seen too. */
export function Gallery({ shelves }: { shelves: Shelf[] }) {
  // Giving navigationRef to this container makes navigation through that shared ref act on the
  // gallery's stack. "gallery" is declared first and so is the starting screen; a route of the
  // same name in RouteTable would clash with it. documentTitle is off so that the navigator leaves
  // the browser tab's title alone.
  return (
    <Shelves value={shelves}>
      <Provider>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: globalStyles.flex }}>
            <Stack.Screen name="gallery" component={Contents} />
            {Object.entries(RouteTable).map(([name, { screen }]) => (
              <Stack.Screen key={name} name={name} component={screen} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </Shelves>
  );
}

/** The list of all entries beside the open one; on a narrow window one of the two. */
function Contents() {
  const shelves = useContext(Shelves);
  const isWide = useWindowDimensions().width >= 768;
  // Passed uncalled, so the hash is read on mount and a link straight to an entry opens it in the
  // first render.
  const [address, setAddress] = useState(currentAddress);
  // Links, the browser's back button and a hand-edited address all arrive through this one event,
  // so no other code has to set the address. The cleanup must remove the same function object that
  // was added.
  useEffect(() => {
    const follow = () => setAddress(currentAddress());
    window.addEventListener("hashchange", follow);
    return () => window.removeEventListener("hashchange", follow);
  }, []);

  // "filter/Folded" becomes family "filter" and name "Folded"; parts after a second slash are
  // dropped. An empty or unknown address leaves Entry undefined, which makes the list appear even
  // on a narrow window.
  const [family = "", name = ""] = address.split("/");
  const Entry = shelves.find((shelf) => shelf.name === family)?.entries[name];
  return (
    <View style={styles.page}>
      {isWide || !Entry ? (
        <ScrollView style={[styles.list, isWide ? styles.side : styles.main]} role="navigation">
          <Text style={styles.heading} role="heading">
            组件库
          </Text>
          {shelves.map((shelf) => (
            <View key={shelf.name} style={styles.family}>
              <Text style={styles.familyName}>{shelf.name}</Text>
              {shelf.error ? <Text style={styles.error}>{shelf.error}</Text> : null}
              {Object.keys(shelf.entries).map((entry) => (
                <Link key={entry} {...{ address, entry }} to={`${shelf.name}/${entry}`} />
              ))}
            </View>
          ))}
        </ScrollView>
      ) : null}
      {Entry ? (
        <View style={styles.main}>
          {isWide ? null : <HeaderView title={name} isShowHeadForce onBack={() => open("")} />}
          <Fence key={address}>
            <Entry />
          </Fence>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Removes the "#" and an optional slash, then decodes: "#/filter/All%20kinds" gives "filter/All
 * kinds", the form that links are compared with.
 */
const currentAddress = () => decodeURIComponent(window.location.hash.replace(/^#\/?/, ""));

/**
 * Changes the hash and nothing else; the state follows by hashchange. Opening the address already
 * shown fires no event, and an empty address closes the entry. Within this module the name hides
 * the browser's window.open.
 */
function open(address: string): void {
  window.location.hash = address;
}

function Link({ address, entry, to }: { address: string; entry: string; to: string }) {
  // Compares the whole address, not just the entry name, because names may repeat between
  // families: forms and kit both have Pickers and Choices.
  const isOpen = address === to;
  return (
    <Touchable style={[styles.link, isOpen && styles.open]} onPress={() => open(to)}>
      <Text style={[styles.linkText, isOpen && styles.openText]}>{entry}</Text>
    </Touchable>
  );
}

/** Shows the fault of an entry in its place. */
class Fence extends Component<{ children: ReactNode }, { error?: unknown }> {
  /**
   * Stays empty until a child throws, and nothing here clears it afterwards. Contents gives Fence
   * the address as its key, so opening another entry mounts a new instance without the old error.
   */
  override state: { error?: unknown } = {};

  /**
   * React calls this when a descendant throws while rendering, and merges the result into state
   * before drawing again. Errors from event handlers or promises do not arrive here.
   */
  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override render(): ReactNode {
    const { error } = this.state;
    return error ? <Text style={styles.error}>{String(error)}</Text> : this.props.children;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: "row", backgroundColor: globalColors.backgroundColor },
  list: { backgroundColor: "#fff" },
  side: {
    flexGrow: 0,
    width: 220,
    borderRightWidth: 1,
    borderColor: globalColors.splitLine,
  },
  main: { flex: 1 },
  heading: { margin: 20, marginBottom: 4, fontSize: 20, fontWeight: "bold", color: "#333" },
  family: { paddingVertical: 8, paddingHorizontal: 8 },
  familyName: { marginVertical: 6, marginHorizontal: 12, fontSize: 12, color: "#999" },
  link: { paddingVertical: 9, paddingHorizontal: 12, borderRadius: 6 },
  linkText: { fontSize: 15, color: globalColors.titleColor },
  open: { backgroundColor: globalColors.mainColorLight1 },
  openText: { color: globalColors.mainColor, fontWeight: "bold" },
  error: { margin: 15, color: globalColors.newPriceColor },
});
