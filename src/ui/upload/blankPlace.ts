/** Photos and films tell where they were taken, and strangers can read a post. Their turn and their date stay. */

type Bytes = Uint8Array<ArrayBuffer>;
type Read = (from: number, length: number) => Promise<Bytes>;

/** The part of a photo or film that may tell the place, with the place blanked, and where it begins. */
export async function blankPlace(type: string, size: number, read: Read) {
  if (type.startsWith("image")) return { from: 0, bytes: blankPicture(await read(0, size)) };
  const { from, length } = await findFilmHead(size, read);
  return { from, bytes: blankFilm(await read(from, length)) };
}

function blankPicture(picture: Bytes): Bytes {
  for (const at of find(picture, "II*\0")) blankExif(picture.subarray(at), true);
  for (const at of find(picture, "MM\0*")) blankExif(picture.subarray(at), false);
  for (const at of find(picture, "GPSL")) blankXmp(picture.subarray(at, at + 100));
  // Some phones put a short film behind a photo.
  for (const at of find(picture, "moov")) blankFilm(picture.subarray(at - 4));
  if (wordAt(picture, 1) === "PNG\r") mendPng(picture);
  return picture;
}

const codesOf = (text: string) => Array.from(text, (letter) => letter.charCodeAt(0));

function* find(bytes: Bytes, word: string) {
  const [first = 0, ...rest] = codesOf(word);
  for (let at = bytes.indexOf(first); at >= 0; at = bytes.indexOf(first, at + 1))
    if (rest.every((code, index) => bytes[at + 1 + index] === code)) yield at;
}

const wordAt = (bytes: Bytes, at: number) => String.fromCharCode(...bytes.subarray(at, at + 4));

const viewOf = ({ buffer, byteOffset, length }: Bytes) => new DataView(buffer, byteOffset, length);

const GPS = 0x8825;
const LAST_GPS_FIELD = 31;
/** Windows leaves room for more at the end of each list. */
const PADDING = 0xea1c;
const FRACTION = 5;
const LAST_TYPE = 12;

/** Empties the list of GPS fields, and its values behind it. A wrong pointer may lead anywhere, into the picture too. */
function blankExif(exif: Bytes, isLittle: boolean): void {
  const view = viewOf(exif);
  const short = (at: number) => (at + 2 <= exif.length ? view.getUint16(at, isLittle) : 0);
  const long = (at: number) => (at + 4 <= exif.length ? view.getUint32(at, isLittle) : 0);
  const fieldsOf = (list: number) =>
    Array.from({ length: short(list) }, (_, index) => list + 2 + 12 * index);
  const lengthOf = (field: number) => long(field + 4) * (short(field + 2) === FRACTION ? 8 : 1);
  const isGps = (field: number) =>
    (short(field) <= LAST_GPS_FIELD || short(field) === PADDING) &&
    short(field + 2) > 0 &&
    short(field + 2) <= LAST_TYPE;
  for (const link of fieldsOf(long(4)).filter((field) => short(field) === GPS)) {
    const list = long(link + 8);
    const fields = fieldsOf(list);
    // A single field tells no place, but is soon found by mistake.
    if (fields.length < 2 || !fields.every(isGps)) continue;
    const values = list + 2 + 12 * fields.length;
    // A shorter value stands in the list itself.
    const apart = fields.filter((field) => lengthOf(field) > 4 && lengthOf(field) < 100);
    const end = apart.reduce(
      (sum, field) => sum + lengthOf(field) + (lengthOf(field) % 2),
      values + 4,
    );
    for (const field of apart) {
      const from = long(field + 8);
      const to = from + lengthOf(field);
      if (from >= values && to <= end) exif.fill(0, from, to);
    }
    exif.fill(0, list, values);
  }
}

const SPACE = 32;

/** Some programs repeat the place in words: `GPSLatitude="31,13.8N"`. */
function blankXmp(words: Bytes): void {
  const [all = "", name = ""] =
    /^(\w+\s*=?\s*["'>])[^"'<]*/.exec(String.fromCharCode(...words)) ?? [];
  words.fill(SPACE, name.length, all.length);
}

/** The part of a film that describes it. It may stand at the end. */
async function findFilmHead(size: number, read: Read) {
  for (let from = 0, length = 0; from < size; from += length) {
    const start = await read(from, 16);
    if (start.length < 16) break;
    const view = viewOf(start);
    length = view.getUint32(0);
    if (wordAt(start, 4) === "moov") return { from, length };
    // A long part has its length behind its name.
    if (length === 1) length = view.getUint32(8) * 2 ** 32 + view.getUint32(12);
    if (length < 8) break;
  }
  return { from: 0, length: 0 };
}

/** Empties what stands beside the tracks: the place, and the make of the phone. */
function blankFilm(head: Bytes): Bytes {
  const view = viewOf(head);
  const end = head.length && Math.min(view.getUint32(0), head.length);
  for (let at = 8, length = 0; at + 8 <= end; at += length) {
    length = view.getUint32(at);
    if (length < 8) break;
    if (["udta", "meta"].includes(wordAt(head, at + 4))) empty(head, at, at + length, "free");
  }
  return head;
}

/** Empties the texts of a PNG, which may be compressed, and mends the checksum of what has changed. */
function mendPng(picture: Bytes): void {
  const view = viewOf(picture);
  for (let at = 8, length = 0; at + 12 <= picture.length; at += 12 + length) {
    length = view.getUint32(at);
    const name = wordAt(picture, at + 4);
    const end = at + 8 + length;
    if (!/^(eXIf|tEXt|[iz]TXt)$/.test(name) || end + 4 > picture.length) continue;
    if (name !== "eXIf") empty(picture, at, end, "frEe");
    view.setUint32(end, checksum(picture.subarray(at + 4, end)));
  }
}

/** The part of a film or of a PNG gets a name that nobody reads. */
function empty(bytes: Bytes, from: number, end: number, name: string): void {
  bytes.set(codesOf(name), from + 4);
  bytes.fill(0, from + 8, end);
}

function checksum(bytes: Bytes): number {
  let sum = -1;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  }
  return ~sum;
}
