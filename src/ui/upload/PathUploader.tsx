import type { ComponentProps } from "react";
import { ImageUploader } from "./ImageUploader";

interface Props extends Omit<ComponentProps<typeof ImageUploader>, "pictures" | "onChange"> {
  /** As `pictures`. */
  paths: () => readonly string[];
  onChange: (paths: string[]) => void;
}

/** An `ImageUploader` for callers that keep only the addresses of pictures. */
export const PathUploader = ({ paths, onChange, ...uploader }: Props) => (
  <ImageUploader
    {...uploader}
    pictures={() => paths().map((path, index) => ({ path, name: `img${index}` }))}
    onChange={(pictures) => onChange(pictures.map(({ path }) => path))}
  />
);
