/*
 * Blanks the place in encoded photos and in a small film built by hand, then compares the result
 * with what was sent. `blanked` plays the part of a caller: it lets `blankPlace` read pieces and
 * puts the returned bytes back where they began. The photo tests look for the raw bytes of the
 * coordinates or compare decoded pixels; the film test compares every byte.
 */
import sharp from "sharp";
import { blankPlace } from "./blankPlace";

async function blanked(type: string, sent: Buffer): Promise<Buffer> {
  const file = new Uint8Array(sent);
  const read = async (from: number, length: number) => file.slice(from, from + length);
  const { from, bytes } = await blankPlace(type, file.length, read);
  file.set(bytes, from);
  return Buffer.from(file);
}

/**
 * Holds the latitude as an attribute and the longitude as an element, two forms that `blankXmp`
 * must recognise.
 */
const XMP = `<x:xmpmeta xmlns:x="adobe:ns:meta/"><rdf:RDF xmlns:rdf="http://www.w3.org/1999/02/22-rdf-syntax-ns#">
  <rdf:Description xmlns:exif="http://ns.adobe.com/exif/1.0/" exif:GPSLatitude="31,13.8N"><exif:GPSLongitude>121,28.2E</exif:GPSLongitude>
  </rdf:Description></rdf:RDF></x:xmpmeta>`;

test.each(["jpeg", "png", "webp"] as const)(
  "a photo as %s keeps picture and turn alone",
  async (kind) => {
    const sent = await sharp("demo-school/media/snap-desk.jpg")
      .withMetadata({ orientation: 6 })
      .withExif({
        IFD0: { Make: "Phone", Orientation: "6" },
        IFD3: { GPSLatitude: "31/1 13/1 48/1", GPSLongitude: "121/1 28/1 12/1" },
      })
      .withXmp(XMP)
      .toFormat(kind)
      .toBuffer();
    const photo = await blanked("image/*", sent);
    const { exif, xmp, orientation } = await sharp(photo).metadata();
    expect(orientation).toBe(6);
    expect(exif?.toString("latin1")).toContain("Phone");
    // Each number is a fraction of two little-endian 32-bit integers: 31/1 is 31, 0, 0, 0, 1, 0,
    // 0, 0.
    const degrees = [31, 13, 48].flatMap((part) => [part, 0, 0, 0, 1, 0, 0, 0]);
    expect(sent.includes(Buffer.from(degrees))).toBe(true);
    expect(photo.includes(Buffer.from(degrees))).toBe(false);
    expect(String(xmp)).not.toMatch(/31,13|121,28/);
    expect(await sharp(photo).raw().toBuffer()).toEqual(await sharp(sent).raw().toBuffer());
  },
);

test("a photo whose list of GPS fields was padded by Windows loses its place, too", async () => {
  const fields = { GPSLatitude: "31/1 13/1 48/1", GPSDateStamp: "2026:12:29" };
  const photo = sharp("demo-school/media/snap-desk.jpg").resize(60);
  const sent = await photo.withExif({ IFD3: fields }).jpeg().toBuffer();
  // Turns the date field, code 0x1d with type 2, into padding with code 0xea1c. One field that
  // `isGps` refuses would leave the whole list untouched.
  sent.writeUInt16LE(0xea1c, sent.indexOf(Buffer.from([0x1d, 0, 2, 0])));
  const latitude = Buffer.from([31, 0, 0, 0, 1, 0, 0, 0, 13]);
  expect(sent.includes(latitude)).toBe(true);
  expect((await blanked("image/jpeg", sent)).includes(latitude)).toBe(false);
});

test("a photo whose pointers are wrong keeps its picture", async () => {
  const fields = { GPSLatitude: "31/1 13/1 48/1", GPSLongitude: "121/1 28/1 12/1" };
  const small = sharp("demo-school/media/snap-desk.jpg").resize(60);
  const sent = await small.withExif({ IFD3: fields }).jpeg().toBuffer();
  const pixels = (photo: Buffer) => sharp(photo).raw().toBuffer();
  const picture = await pixels(sent);
  // Both searches match the code, type and count of a field, 8 bytes in all; the pointer follows
  // them.
  const list = sent.indexOf(Buffer.from([0x25, 0x88, 4, 0, 1, 0, 0, 0])) + 8;
  const latitude = sent.indexOf(Buffer.from([2, 0, 5, 0, 3, 0, 0, 0])) + 8;
  for (const pointer of [list, latitude])
    for (let to = 0; to < sent.length; to += 50) {
      const photo = Buffer.from(sent);
      photo.writeUInt32LE(to, pointer);
      expect(await pixels(await blanked("image/jpeg", photo))).toEqual(picture);
    }
});

/** A part of a film. */
function part(name: string, ...contents: (string | Buffer)[]): Buffer {
  const content = Buffer.concat(contents.map((one) => Buffer.from(one as string, "latin1")));
  const head = Buffer.from(`0000${name}`, "latin1");
  // The length counts the head of 8 bytes as well.
  head.writeUInt32BE(8 + content.length);
  return Buffer.concat([head, content]);
}

test("a film loses its place and keeps its tracks, also where a long part stands before them", async () => {
  // A length of 1 means that the real one follows the name in 8 bytes: 0x14 = 20, a head of 16 and
  // 4 of content. That content spells `udta` but must survive.
  const pictures = Buffer.from("\0\0\0\x01mdat\0\0\0\0\0\0\0\x14udta", "latin1");
  // `blankFilm` walks only the direct parts of `moov`, so this `udta`, inside a track, stays.
  const track = part("trak", part("udta", "left"));
  const place = part("udta", part("\xa9xyz", "+31.2300+121.4700/"));
  const sent = Buffer.concat([part("ftyp", "qt  "), pictures, part("moov", place, track)]);
  const film = await blanked("video/mp4", sent);
  // As long as the part it replaces, so nothing behind it moves.
  const free = part("free", Buffer.alloc(place.length - 8));
  expect(film).toEqual(Buffer.concat([part("ftyp", "qt  "), pictures, part("moov", free, track)]));
});
