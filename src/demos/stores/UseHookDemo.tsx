/*
 * Shows side by side how a plain variable, a ref, a state and a memoised text fare when a
 * component is drawn again. Of the three counters only the state asks for a new drawing, and that
 * drawing also brings the ref's current value to the screen.
 */
import { useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { Button } from "../../ui/kit/Button";
import { Text } from "../../ui/kit/Text";

/** What becomes of a value when a component is drawn again. */
export default function UseHookDemo() {
  let plain = 1;
  const kept = useRef(1);
  const [state, setState] = useState(11);
  const first = useMemo(() => "更改时机： useMemo", []);
  return (
    <View>
      <Text>直接创建的变量页面展示:{plain}</Text>
      <Button
        onPress={() => {
          // Changes the variable of this drawing only; the next drawing starts from 1 again.
          plain += 1;
        }}
      >
        更改变量值，点击+1
      </Button>
      <Text>useRef:{kept.current}</Text>
      <Button
        onPress={() => {
          kept.current += 1;
        }}
      >
        更改current值，点击+1
      </Button>
      <Text>useState:{state}</Text>
      <Button onPress={() => setState(state + 1)}>更改state值，点击+1</Button>
      <Button onPress={() => routeTo("StoreTest")}>下个页面</Button>
      <Text>useEffect:{first}</Text>
    </View>
  );
}
