import { crc32, deflateSync } from "node:zlib";

// A small QR encoder: bytes, the lowest error correction, mask 0, versions 1 to 10 (up to 271 bytes of text).

/** For each version: error-correction bytes of a block, then the data bytes of every block. */
const BLOCKS = [
  [7, 19],
  [10, 34],
  [15, 55],
  [20, 80],
  [26, 108],
  [18, 68, 68],
  [20, 78, 78],
  [24, 97, 97],
  [30, 116, 116],
  [18, 68, 68, 69, 69],
];
const ALIGNMENT = [
  [],
  [6, 18],
  [6, 22],
  [6, 26],
  [6, 30],
  [6, 34],
  [6, 22, 38],
  [6, 24, 42],
  [6, 26, 46],
  [6, 28, 50],
];
/** The version's number with its check bits, from version 7 on. */
const VERSION_BITS = [0x07c94, 0x085bc, 0x09a99, 0x0a4d3];
/** Lowest correction and mask 0, with their check bits. */
const FORMAT_BITS = 0b111011111000100;

/** A PNG of the QR code of a text. */
export function qrCode(text: string): Buffer {
  const bytes = new TextEncoder().encode(text);
  const version = BLOCKS.findIndex(
    ([, ...blocks], index) =>
      bytes.length + (index < 9 ? 2 : 3) <= blocks.reduce((sum, size) => sum + size, 0),
  );
  if (version < 0) throw new Error("The text is too long for a QR code");
  return png(drawModules(version, codewords(bytes, version)));
}

function codewords(bytes: Uint8Array, version: number): number[] {
  const [correction = 0, ...sizes] = BLOCKS[version] ?? [];
  const capacity = sizes.reduce((sum, size) => sum + size, 0);
  const lengthBits = version < 9 ? 8 : 16;
  const bits = `0100${bytes.length.toString(2).padStart(lengthBits, "0")}${Array.from(
    bytes,
    (byte) => byte.toString(2).padStart(8, "0"),
  ).join("")}0000`;
  const data = (bits.match(/.{1,8}/g) ?? [])
    .map((byte) => Number.parseInt(byte.padEnd(8, "0"), 2))
    .slice(0, capacity);
  for (let pad = 0xec; data.length < capacity; pad ^= 0xec ^ 0x11) data.push(pad);

  const rest = [...data];
  const blocks = sizes.map((size) => rest.splice(0, size));
  const checks = blocks.map((block) => remainder(block, correction));
  const interleave = (parts: number[][]) =>
    Array.from({ length: Math.max(...parts.map((part) => part.length)) }, (_, index) =>
      parts.flatMap((part) => part[index] ?? []),
    ).flat();
  return [...interleave(blocks), ...interleave(checks)];
}

/** Multiplication in the field of 256 elements that QR codes count in. */
function multiply(left: number, right: number): number {
  let product = 0;
  for (let bit = 7; bit >= 0; bit--) {
    product = (product << 1) ^ ((product >> 7) * 0x11d);
    if ((right >> bit) & 1) product ^= left;
  }
  return product;
}

function remainder(data: number[], degree: number): number[] {
  const divisor: number[] = Array(degree).fill(0);
  divisor[degree - 1] = 1;
  for (let step = 0, root = 1; step < degree; step++, root = multiply(root, 2)) {
    for (let index = 0; index < degree; index++) {
      divisor[index] = multiply(divisor[index] ?? 0, root) ^ (divisor[index + 1] ?? 0);
    }
  }
  let result: number[] = Array(degree).fill(0);
  for (const byte of data) {
    const factor = byte ^ (result[0] ?? 0);
    result = result.map(
      (_, index) => (result[index + 1] ?? 0) ^ multiply(divisor[index] ?? 0, factor),
    );
  }
  return result;
}

function drawModules(version: number, data: number[]): boolean[][] {
  const size = version * 4 + 21;
  const dark: boolean[][] = Array.from({ length: size }, () => Array(size).fill(false));
  const fixed: boolean[][] = Array.from({ length: size }, () => Array(size).fill(false));
  const set = (x: number, y: number, value: boolean) => {
    const [row, taken] = [dark[y], fixed[y]];
    if (!row || !taken || x < 0 || x >= size) return;
    row[x] = value;
    taken[x] = true;
  };
  const square = (
    centreX: number,
    centreY: number,
    radius: number,
    isDark: (distance: number) => boolean,
  ) => {
    for (let dy = -radius; dy <= radius; dy++) {
      for (let dx = -radius; dx <= radius; dx++) {
        set(centreX + dx, centreY + dy, isDark(Math.max(Math.abs(dx), Math.abs(dy))));
      }
    }
  };

  for (let index = 0; index < size; index++) {
    set(6, index, index % 2 === 0);
    set(index, 6, index % 2 === 0);
  }
  const corners = [
    [3, 3],
    [size - 4, 3],
    [3, size - 4],
  ] as const;
  for (const [x, y] of corners) square(x, y, 4, (distance) => distance !== 2 && distance !== 4);
  const lines = ALIGNMENT[version] ?? [];
  for (const x of lines) {
    for (const y of lines) {
      const inCorner =
        (x === 6 && y === 6) || (x === 6 && y === size - 7) || (x === size - 7 && y === 6);
      if (!inCorner) square(x, y, 2, (distance) => distance !== 1);
    }
  }
  for (let bit = 0; bit < 15; bit++) {
    const value = ((FORMAT_BITS >> bit) & 1) === 1;
    set(8, bit < 6 ? bit : bit < 8 ? bit + 1 : size - 15 + bit, value);
    set(bit < 8 ? size - 1 - bit : bit === 8 ? 7 : 14 - bit, 8, value);
  }
  set(8, size - 8, true);
  for (let bit = 0; version >= 6 && bit < 18; bit++) {
    const value = (((VERSION_BITS[version - 6] ?? 0) >> bit) & 1) === 1;
    const [near, far] = [Math.floor(bit / 3), size - 11 + (bit % 3)];
    set(near, far, value);
    set(far, near, value);
  }

  // The data runs up and down in columns two modules wide, from the right, leaving out the upright line at 6.
  let position = 0;
  for (let right = size - 1; right > 0; right -= 2) {
    if (right === 6) right = 5;
    for (let step = 0; step < size; step++) {
      const y = ((right + 1) & 2) === 0 ? size - 1 - step : step;
      for (const x of [right, right - 1]) {
        if (fixed[y]?.[x]) continue;
        const bit = ((data[position >> 3] ?? 0) >> (7 - (position & 7))) & 1;
        position += 1;
        (dark[y] as boolean[])[x] = (bit === 1) !== ((x + y) % 2 === 0);
      }
    }
  }
  return dark;
}

function png(modules: boolean[][]): Buffer {
  const scale = 6;
  const margin = 3;
  const size = (modules.length + margin * 2) * scale;
  const rows = Buffer.alloc(size * (size + 1), 255);
  for (let y = 0; y < size; y++) {
    rows[y * (size + 1)] = 0;
    for (let x = 0; x < size; x++) {
      const module = modules[Math.floor(y / scale) - margin]?.[Math.floor(x / scale) - margin];
      if (module) rows[y * (size + 1) + 1 + x] = 0;
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  // Eight bits of grey.
  header[8] = 8;
  const chunk = (type: string, data: Buffer) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    const frame = Buffer.alloc(8);
    frame.writeUInt32BE(data.length, 0);
    frame.writeUInt32BE(crc32(body), 4);
    return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
  };
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(rows)),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}
