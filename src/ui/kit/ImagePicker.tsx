/*
 * Shows pictures as tiles with a delete button each, followed by a tile for adding more. The
 * caller owns the list: presses only report through `onAdd` and `onDelete`, and the tiles change
 * when new `pictures` come in.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "./Image";
import { Spinner } from "./Spinner";
import { Text } from "./Text";
import { Touchable } from "./Touchable";

interface Props {
  /** Their addresses. */
  pictures: readonly string[];
  /** The learner wants to add pictures; where they come from is the screen's matter. */
  onAdd: () => void;
  /**
   * Gets the place in `pictures` and not the address, which may occur twice.
   */
  onDelete: (index: number) => void;
  /** 0 sets no limit. */
  maxCount?: number;
  /**
   * Changes only what the adding tile shows, a spinner for the camera and hint; `onAdd` stays
   * wired to it.
   */
  isBusy?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
}

/** The chosen pictures, and a tile that adds more while there is room. */
export function ImagePicker({
  pictures,
  onAdd,
  onDelete,
  maxCount = 9,
  isBusy = false,
  itemStyle,
}: Props) {
  // With a `maxCount` of 9 the adding tile is there at 8 pictures and gone at 9. It limits only
  // that tile: a longer list is still drawn whole.
  return (
    <View style={styles.grid}>
      {pictures.map((url, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be chosen twice
        <View key={index} style={[styles.tile, itemStyle]}>
          <Image url={url} style={styles.picture} resizeMode="cover" />
          <Touchable style={styles.delete} label="删除图片" onPress={() => onDelete(index)}>
            <Image picture="module_common_ic_img_close" style={styles.mark} />
          </Touchable>
        </View>
      ))}
      {maxCount === 0 || pictures.length < maxCount ? (
        <Touchable
          style={[globalStyles.center, styles.tile, styles.add, itemStyle]}
          label={maxCount ? `添加图片，最多${maxCount}张` : "添加图片"}
          onPress={onAdd}
        >
          {isBusy ? (
            <Spinner />
          ) : (
            <>
              <Image picture="module_common_ic_camera" style={styles.camera} />
              {maxCount ? <Text style={styles.hint}>最多{maxCount}张</Text> : null}
            </>
          )}
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The delete button is 16 + 2 * 2 = 20 wide and sticks out by 8, which leaves 4 of the gap of 12
 * before the next tile.
 */
const styles = ScaledStyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  tile: { width: 76, height: 76, borderRadius: 4 },
  picture: { width: "100%", height: "100%", borderRadius: 4, backgroundColor: "#f0f0f0" },
  delete: { position: "absolute", top: -8, right: -8, padding: 2 },
  mark: { width: 16, height: 16 },
  add: { borderWidth: 1, borderColor: globalColors.splitLineDark, borderStyle: "dashed" },
  camera: { width: 24, height: 22 },
  hint: { marginTop: 6, fontSize: 11, color: globalColors.quietColor },
});
