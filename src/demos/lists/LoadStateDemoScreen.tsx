/*
 * Tries two things at once: a load that fails after two seconds, and a square in a Portal that is
 * removed after the same time. LoadedView gets the load, a text for the wait and a view for the
 * failure, whose press shows a toast.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { NoAnswer } from "../../core/http/NoAnswer";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Portal } from "../../ui/kit/Portal";
import { Text } from "../../ui/kit/Text";
import { Toast } from "../../ui/kit/Toast";
import { ErrorStateView } from "../../ui/states/ErrorStateView";
import { LoadedView } from "../../ui/states/LoadedView";

/**
 * The promise only ever rejects; its declared result is there to give the children below the type
 * of tv.
 */
const fail = (): Promise<{ tv: number }> =>
  new Promise((_, reject) => setTimeout(() => reject(new NoAnswer("Nothing comes")), 2000));

/** A page whose content never comes, and a square that stands above the whole app for a while. */
export default function LoadStateDemoScreen() {
  const [isAbove, setAbove] = useState(true);
  // The empty dependency list starts the timer once per mount, and clearing it keeps a screen that
  // is left early from setting state.
  useEffect(() => {
    const timer = setTimeout(() => setAbove(false), 2000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {isAbove ? (
        <Portal>
          <View style={styles.square} />
        </Portal>
      ) : null}
      <LoadedView
        load={fail}
        outline={() => <Text>is loading</Text>}
        failedView={() => (
          <ErrorStateView onPress={() => Toast.info("Toast without mask !!!", 1)} />
        )}
      >
        {({ tv }) => (
          <View style={styles.square}>
            <Text>{tv}</Text>
          </View>
        )}
      </LoadedView>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  square: { width: 100, height: 100, backgroundColor: "red" },
});
