/*
 * Turns a difficulty number into a row of star icons under a labelled heading, read out as one
 * image with a spoken count.
 */
import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../kit/Image";
import { Section } from "./Section";

/** How hard a question is: 1, the hardest, lights all five stars. */
export function AnalysisFacility({ facility_value }: { facility_value: number }) {
  // Zero or a missing value means no rating; without this return, 0 would light 6 of 5 stars.
  if (!facility_value) return null;
  // The scale runs backwards: 2 lights 6 - 2 = 4 stars, 5 lights one.
  const lit = 6 - facility_value;
  return (
    <Section label="难易度">
      <View style={styles.stars} accessible role="img" aria-label={`${lit}颗星，共5颗`}>
        {[1, 2, 3, 4, 5].map((star) => (
          <Image
            key={star}
            picture={
              star <= lit ? "module_practise_icon_facility_hover" : "module_practise_icon_facility"
            }
            style={styles.star}
          />
        ))}
      </View>
    </Section>
  );
}

const styles = ScaledStyleSheet.create({
  stars: { flexDirection: "row", gap: 6 },
  star: { width: 16, height: 16 },
});
