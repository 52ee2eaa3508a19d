/** A file that a learner has sent, kept as Base64 so that the whole state stays plain data. */
export interface Upload {
  id: number;
  name: string;
  type: string;
  base64: string;
}

export function uploadData() {
  const uploads: Record<string, Upload> = {};
  return { uploads };
}
