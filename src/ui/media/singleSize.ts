interface Size {
  width: number;
  height: number;
}

const MAX_WIDTH = 216;
const MAX_HEIGHT = 288;
/** The shorter side is never less: a picture may be all but a line. */
const MIN = 40;

/** How large a text's only picture is drawn. Until its own size is known, its place has a usual size. */
export function singleSize({ width, height }: Size = { width: 4 * MIN, height: 3 * MIN }): Size {
  const scale = width >= height ? Math.min(1, MAX_WIDTH / width) : Math.min(1, MAX_HEIGHT / height);
  return { width: Math.max(MIN, width * scale), height: Math.max(MIN, height * scale) };
}
