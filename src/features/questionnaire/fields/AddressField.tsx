/*
 * Answers an address question in two parts that are kept in the same `field.answer`: the area from
 * a picker and the rest from a text line. The picker reports through `setArea` and the line
 * through `setAddress`. When locked, the box is drawn without the picker around it, so a tap opens
 * nothing, and the line can't be edited.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { readId } from "../../../core/beans";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { AreaSelect } from "../../../ui/form/AreaSelect";
import { TextInput } from "../../../ui/kit/Text";
import { boxStyles } from "./box";
import type { FieldProps } from "./FieldProps";
import { Trigger } from "./Trigger";

/** A picker for the district, and a line for street and number. */
export const AddressField = observer(function AddressField({ field, isLocked }: FieldProps) {
  // `setAddress` goes to the input as a bare function, so it must work without `field` as its
  // `this`.
  const { title, setArea, setAddress } = field;
  // The district's key in `area` is spelled `distinct_id`; reading and writing have to use the
  // same spelling.
  const { text, area, address } = field.answer;
  return (
    <>
      {isLocked ? (
        <Trigger text={text} />
      ) : (
        <AreaSelect
          provinceId={readId(area.province_id)}
          cityId={readId(area.city_id)}
          districtId={readId(area.distinct_id)}
          initFullName={(name) => {
            // The ids came from the answer itself, so just the name is passed on here. An empty
            // name is dropped and doesn't reach `setArea`.
            if (name) setArea(name);
          }}
          onChange={({ provinceId, cityId, districtId, fullName }) =>
            setArea(fullName, {
              province_id: provinceId,
              city_id: cityId,
              distinct_id: districtId,
            })
          }
        >
          <Trigger text={text} />
        </AreaSelect>
      )}
      <View style={[boxStyles.box, boxStyles.row, styles.detail]}>
        <TextInput
          style={[boxStyles.text, styles.input]}
          placeholder="请输入详情地址"
          aria-label={`${title}：详情地址`}
          editable={!isLocked}
          value={address}
          onChangeText={setAddress}
        />
      </View>
    </>
  );
});

const styles = ScaledStyleSheet.create({
  detail: { marginTop: 10 },
  input: { height: "100%" },
});
