import type { ReactNode } from "react";
import { SvlTextView, type SvlTextViewProps } from "./SvlTextView";
import { Tag } from "./Tag";

export interface TagTextProps extends SvlTextViewProps {
  /** Small views before the first line. `false` is left out, so that a condition can stand before a tag. */
  tags?: readonly ReactNode[];
  /** The height of the text's lines, on which the tags are centred. */
  lineHeight: number;
  /** Moves the tags down by this much in place of the usual way. */
  topOffset?: number;
}

/** A title with small tags in front of it. */
export function TagText({
  tags = [],
  lineHeight,
  topOffset,
  text,
  children,
  ...props
}: TagTextProps) {
  return (
    <SvlTextView {...props} text={text}>
      {tags
        .filter((tag) => tag !== false)
        .map((tag, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: tags are known by their place
          <Tag key={index} lineHeight={lineHeight} topOffset={topOffset}>
            {tag}
          </Tag>
        ))}
      {text === undefined ? children : null}
    </SvlTextView>
  );
}
