/*
 * Shows the bean whose id the route gives and raises its age on a press, then saves bean 1 under
 * test1 with an age one higher still. Both come from the shared store, which other screens read as
 * well.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStore } from "../../school/globalStore";
import { Text } from "../../ui/kit/Text";

/** Changes a bean that other screens show, too. */
export default observer(function DemoStoreDetailScreen(props: ScreenProps<"demoDetail">) {
  // A missing or non-numeric id becomes NaN and then 0.
  const id = Number(globalRouter.getParams(props).id) || 0;
  const { demoMapStore } = globalStore;
  const bean = demoMapStore.get(id);
  const change = () => {
    runInAction(() => {
      bean.age = (bean.age ?? 0) + 1;
    });
    // The age is read after the change: a bean of 2 is now 3, and 4 is saved. A missing age counts
    // as 0, which gives 1 and 2.
    demoMapStore.saveSerialize({ id: 1, age: (bean.age ?? 0) + 1 }, "test1");
    showToast("success");
  };
  return (
    <View>
      <Text />
      <Text onPress={change}>changeAGe</Text>
      <Text onPress={() => globalRouter.goBack()}>back</Text>
      <Text>age is{bean.age}</Text>
      <Text>{demoMapStore.get(1).age}</Text>
      <Text> id is{bean.name}</Text>
    </View>
  );
});
