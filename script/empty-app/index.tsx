// An app with one blank screen. `npm run measure` compares the real one with it.
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { createRoot } from "react-dom/client";
import { View } from "react-native";

const Stack = createStackNavigator();
const Home = () => <View testID="home" />;

createRoot(document.querySelector("#root") as HTMLElement).render(
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="home" component={Home} />
    </Stack.Navigator>
  </NavigationContainer>,
);
