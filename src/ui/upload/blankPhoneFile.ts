import { onDemand } from "../../core/onDemand";
import { blankPlace } from "./blankPlace";
import { isMedia } from "./mediaRules";

const fileSystem = onDemand(() => import("expo-file-system"));

/** Blanks where a photo or film was taken. The file is a copy that the phone's picker has made. */
export async function blankPhoneFile(uri: string, type = ""): Promise<void> {
  if (!isMedia(type)) return;
  const { File, FileMode } = await fileSystem();
  const file = new File(uri).open(FileMode.ReadWrite);
  try {
    const { from, bytes } = await blankPlace(type, file.size ?? 0, (start, length) => {
      file.offset = start;
      return file.readBytes(length);
    });
    file.offset = from;
    await file.writeBytes(bytes);
  } finally {
    file.close();
  }
}
