/*
 * Lets the learner add and remove pictures for one of the school's details, and shows how many of
 * the allowed number there are.
 */
import { observer } from "mobx-react-lite";
import { Block } from "../../../ui/form/Block";
import { ImageUploader } from "../../../ui/upload/ImageUploader";
import type { UploadedPicture } from "../../../ui/upload/UploaderStore";
import { picturePaths } from "./answers";
import type { AttrsItemBean } from "./collectBeans";

interface Props {
  attribute: AttrsItemBean;
  maxCount: number;
  /** Of the pending sign-in. */
  token: string;
}

export const PictureField = observer(function PictureField({
  attribute: { attr, user_value },
  maxCount,
  token,
}: Props) {
  const paths = picturePaths(user_value);
  // Uploading and deleting both replace the whole list, kept as JSON such as ["/a.png","/b"].
  // After the last deletion "[]" remains, which entryOf takes for no answer.
  const keep = (pictures: readonly UploadedPicture[]) =>
    user_value.edit({ attr_val_id: JSON.stringify(pictures.map(({ path }) => path)) });
  return (
    <Block title={attr} count={`${paths.length}张/${maxCount}`}>
      <ImageUploader
        showTip={false}
        maxCount={maxCount}
        token={token}
        uploaderImages={paths.map((path, index) => ({ path, name: `img${index}` }))}
        onUploadComplete={keep}
        onDelete={keep}
      />
    </Block>
  );
});
