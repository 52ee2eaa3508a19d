import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Component, createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { navigationRef } from "../../src/core/router/navigationRef";
import { RouteTable } from "../../src/core/router/routeTable";
import { Provider } from "../../src/ui/kit/Provider";
import { Text } from "../../src/ui/kit/Text";
import { Touchable } from "../../src/ui/kit/Touchable";
import type { Shelf } from "./shelves";

const Stack = createStackNavigator<Record<string, object | undefined>>();
const Shelves = createContext<Shelf[]>([]);

/** The gallery stands in a navigator with the app's routes, so that what a component opens can be seen too. */
export function Gallery({ shelves }: { shelves: Shelf[] }) {
  return (
    <Shelves value={shelves}>
      <Provider>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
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
  const [address, setAddress] = useState(currentAddress);
  useEffect(() => {
    const follow = () => setAddress(currentAddress());
    window.addEventListener("hashchange", follow);
    return () => window.removeEventListener("hashchange", follow);
  }, []);

  const [family = "", name = ""] = address.split("/");
  const Entry = shelves.find((shelf) => shelf.name === family)?.entries[name];
  return (
    <View style={styles.page}>
      {isWide || !Entry ? (
        <ScrollView style={isWide ? styles.side : styles.main} role="navigation">
          {shelves.map((shelf) => (
            <View key={shelf.name}>
              <Text style={styles.family}>{shelf.name}</Text>
              {shelf.error ? <Text style={styles.error}>{shelf.error}</Text> : null}
              {Object.keys(shelf.entries).map((entry) => (
                <Link key={entry} to={`${shelf.name}/${entry}`} isOpen={entry === name} />
              ))}
            </View>
          ))}
        </ScrollView>
      ) : null}
      {Entry ? (
        <View style={styles.main}>
          {isWide ? null : (
            <Touchable style={styles.back} onPress={() => open("")}>
              <Text>‹ {address}</Text>
            </Touchable>
          )}
          <Fence key={address}>
            <Entry />
          </Fence>
        </View>
      ) : null}
    </View>
  );
}

const currentAddress = () => decodeURIComponent(window.location.hash.replace(/^#\/?/, ""));

function open(address: string): void {
  window.location.hash = address;
}

function Link({ to, isOpen }: { to: string; isOpen: boolean }) {
  return (
    <Touchable style={[styles.link, isOpen && styles.open]} onPress={() => open(to)}>
      <Text>{to.split("/")[1]}</Text>
    </Touchable>
  );
}

/** Shows the fault of an entry in its place. */
class Fence extends Component<{ children: ReactNode }, { error?: unknown }> {
  override state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  override render(): ReactNode {
    const { error } = this.state;
    return error ? <Text style={styles.error}>{String(error)}</Text> : this.props.children;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: "row", backgroundColor: "#f7f7f7" },
  side: {
    flexGrow: 0,
    width: 200,
    borderRightWidth: 1,
    borderColor: "#ededed",
    backgroundColor: "#fff",
  },
  main: { flex: 1 },
  family: { marginTop: 18, marginBottom: 6, marginLeft: 15, fontSize: 12, color: "#999" },
  link: { paddingVertical: 8, paddingHorizontal: 15 },
  open: { backgroundColor: "rgba(241, 141, 0, 0.1)" },
  back: { paddingVertical: 12, paddingHorizontal: 15, backgroundColor: "#fff" },
  error: { margin: 15, color: "#ff2424" },
});
