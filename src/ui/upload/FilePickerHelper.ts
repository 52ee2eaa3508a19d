import { isAndroid } from "../../core/platform/platform";
import { isDocumentAllowed } from "./documentRules";
import type { OnFailed, OnPicked } from "./mediaRules";
import { picks } from "./picks";

/** The phone's own choice of documents, for one at a time. */
export const FilePickerHelper = {
  async showOpenFilePicker(onPicked: OnPicked, onFailed?: OnFailed): Promise<void> {
    const end = picks.begin();
    try {
      const { File } = await import("expo-file-system");
      const mimeTypes = isAndroid() ? ["application/*", "text/*"] : undefined;
      const { canceled, result } = await File.pickFileAsync({ mimeTypes });
      if (canceled) throw new Error("Nothing was picked");
      const { uri, name, size, type } = result;
      if (!isDocumentAllowed({ size, type })) return;
      await onPicked([
        isAndroid()
          ? { uri, type, name }
          : { uri: uri.replace("file://", ""), type: "multipart/form-data", name },
      ]);
    } catch (error) {
      onFailed?.(error);
    } finally {
      end();
    }
  },
};
