import { FileRow } from "./FileRow";
import { Section } from "./Section";

/** A teacher's correction. */
export const ReviewFile = ({ url, name }: { url: string; name: string }) =>
  url ? (
    <Section label="批改附件">
      <FileRow url={url} name={name} />
    </Section>
  ) : null;
