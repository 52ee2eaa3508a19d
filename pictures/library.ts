import { files } from "./family/labels.ts";

export default {
  icon_doc: files.word,
  icon_xls: files.excel,
  icon_pdf: files.pdf,
};
