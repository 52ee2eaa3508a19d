import type { File } from "expo-file-system";
import { errand } from "../../core/errand";
import { isAndroid } from "../../core/platform/platform";
import type { UploadFile } from "../../school/common/CommonApi";
import { blankPhoneFile } from "./blankPhoneFile";
import { isDocumentAllowed } from "./documentRules";
import type { OnFailed, OnPicked } from "./mediaRules";
import { picks } from "./picks";

/** The phone's own choice of documents, for one at a time. */
export const FilePickerHelper = {
  showOpenFilePicker: errand(async (_, onPicked: OnPicked, onFailed?: OnFailed): Promise<void> => {
    const end = picks.begin();
    try {
      const { File } = await import("expo-file-system");
      const mimeTypes = isAndroid() ? ["application/*", "text/*"] : undefined;
      const { canceled, result } = await File.pickFileAsync({ mimeTypes });
      if (canceled) {
        onFailed?.(new Error("Nothing was picked"));
        return;
      }
      const { uri, name, size } = result;
      // Missing when the phone doesn't know the kind of document. The school may know it.
      const type: string | null = result.type;
      if (!isDocumentAllowed({ size, type: type ?? "" })) return;
      // Only an iPhone offers photos here.
      if (!isAndroid()) await blankPhoneFile(uri, type ?? "");
      await onPicked([
        isAndroid()
          ? await namedCopy(result, type ?? "application/octet-stream")
          : { uri: uri.replace("file://", ""), type: "multipart/form-data", name },
      ]);
    } catch (failure) {
      // A document out of a cloud can't be read without a network.
      onFailed?.(failure);
      throw failure;
    } finally {
      end();
    }
  }),
};

/** Android gives a document a number for its name; only a copy gets the name that the learner knows. */
async function namedCopy(document: File, type: string): Promise<UploadFile> {
  const { Directory, Paths } = await import("expo-file-system");
  const folder = new Directory(Paths.cache, String(Date.now() + Math.random()));
  folder.create();
  await document.copy(folder);
  const [{ uri, name } = document] = folder.list();
  return { uri, type, name: /\.\w+$/.test(name) ? name : name + (ENDINGS[type] ?? "") };
}

/** The ending by a document's type: documents out of a cloud may come without one. */
const ENDINGS: Record<string, string> = {
  "application/pdf": ".pdf",
  "application/msword": ".doc",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document": ".docx",
  "application/vnd.ms-powerpoint": ".ppt",
  "application/vnd.openxmlformats-officedocument.presentationml.presentation": ".pptx",
  "application/vnd.ms-excel": ".xls",
  "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet": ".xlsx",
  "text/plain": ".txt",
};
