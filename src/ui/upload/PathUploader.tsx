import type { ComponentProps } from "react";
import { ImageUploader } from "./ImageUploader";
import type { UploadedPicture } from "./UploaderStore";

interface Props
  extends Omit<
    ComponentProps<typeof ImageUploader>,
    "uploaderImages" | "onUploadComplete" | "onDelete"
  > {
  /** As `uploaderImages`. */
  paths: readonly string[] | (() => readonly string[]);
  onChange: (paths: string[]) => void;
}

/** An `ImageUploader` for callers that keep only the addresses of pictures. */
export function PathUploader({ paths, onChange, ...uploader }: Props) {
  const take = (pictures: readonly UploadedPicture[]) => onChange(pictures.map(({ path }) => path));
  const pictures = () =>
    (typeof paths === "function" ? paths() : paths).map((path, index) => ({
      path,
      name: `img${index}`,
    }));
  return (
    <ImageUploader
      {...uploader}
      uploaderImages={pictures}
      onUploadComplete={take}
      onDelete={take}
    />
  );
}
