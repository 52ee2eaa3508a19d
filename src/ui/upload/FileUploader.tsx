import type { AttachmentBean } from "../../school/practise/questionBeans";

interface Props {
  files: readonly AttachmentBean[];
  onChange: (files: readonly AttachmentBean[]) => void;
}

export const FileUploader = (_: Props) => null;
