import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { SloganView } from "../page/SloganView";
import { MaterialPane } from "./answer/MaterialPane";

interface Props {
  /** The text that the question is about, HTML. */
  material: string;
  /** The question's number: each one begins at its top. */
  number: number;
  children: ReactNode;
}

/** A question, below its material if it has one. */
export function QuestionPage({ material, number, children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <View
      style={globalStyles.flex}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {material ? <MaterialPane content={material} maxHeight={height} /> : null}
      <ScrollView
        key={number}
        style={[globalStyles.flex, material ? styles.part : null]}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
        <SloganView needShowSchool />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { backgroundColor: "#fff", boxShadow: "0 -4px 12px rgba(0, 0, 0, 0.06)" },
  content: { ...column, padding: 15, paddingBottom: 30 },
});
