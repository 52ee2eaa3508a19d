import { getFileImage } from "../../../school/study/getFileImage";
import { jumpToFileWebPage } from "../../../school/study/jumpToFileWebPage";
import { FileLink } from "../../kit/FileLink";

/** A file that belongs to a question or an answer. */
export const FileRow = ({ name, url }: { name: string; url: string }) => (
  <FileLink
    icon={getFileImage(url, name)}
    name={name || url}
    onPress={() => jumpToFileWebPage(url, name)}
  />
);
