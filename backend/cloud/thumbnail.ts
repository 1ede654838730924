/*
 * Computes a square landscape from an id, pixel by pixel, and packs it as a PNG. Bytes of the id's
 * hash choose the colours, the sun's place and the shape of the hills, so nothing has to be
 * stored. The pixel loop paints the layers from back to front into raw rows, which are then
 * compressed and framed as PNG chunks.
 */
import { createHash } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';

const size = 192;

/** Sky above, sky at the horizon, sun, far hills, near hills. */
const moods = [
  [0x4a9be0, 0xd4ecfa, 0xfff3b0, 0x7dbb8a, 0x3c8a5a],
  [0x5b4b9a, 0xffb27a, 0xfff0cf, 0x9a5a83, 0x4a3263],
  [0x2f86c9, 0xbfe8f2, 0xffffff, 0x2aa3b8, 0xf0d9a4],
  [0x14224a, 0x4a68a8, 0xf4f1de, 0x27406e, 0x14243f],
  [0xf29e6b, 0xffe8b8, 0xffffff, 0xd98248, 0x9c4f32],
  [0x8fb8dc, 0xf1f6fb, 0xfffbe6, 0xa9bfd6, 0xffffff],
] as const;

/**
 * Values between 0 and 1 occur only at a layer's edge or along the sky's gradient, where they
 * blend the colours.
 */
const clamp = (share: number) => Math.min(1, Math.max(0, share));

/**
 * A PNG chunk is the data's length, the type, the data and a checksum. The checksum covers type
 * and data but not the length, hence the cut of four bytes at both ends.
 */
function chunk(type: string, data: Buffer): Buffer {
  const framed = Buffer.concat([Buffer.alloc(4), Buffer.from(type), data, Buffer.alloc(4)]);
  framed.writeUInt32BE(data.length);
  framed.writeUInt32BE(crc32(framed.subarray(4, -4)), framed.length - 4);
  return framed;
}

/** A small landscape as a PNG in Base64; the same file always gets the same one. */
export function thumbnailOf(id: string): string {
  const [mood = 0, sunX = 0, sunY = 0, far = 0, near = 0] = createHash('sha256').update(id).digest();
  // A first byte of 200 gives 200 % 6 = 2, the third mood. Its first colour is the ground coat;
  // the other four match covers by position.
  const [sky, ...layers] = moods[mood % moods.length] ?? moods[0];
  // Each PNG row begins with a filter byte. Buffer.alloc leaves it 0, which means no filter, so a
  // row has 577 bytes.
  const rowLength = size * 3 + 1;
  const rows = Buffer.alloc(size * rowLength);
  for (let y = 0; y < size; y += 1) {
    for (let x = 0; x < size; x += 1) {
      // How far each layer hides what lies beneath, in the order of layers. The sun has a radius
      // of 18 and its centre stays within 36 to 155 across and 36 to 79 down, so it never leaves
      // the picture.
      const covers = [
        y / 130,
        18 - Math.hypot(x - 36 - (sunX % 120), y - 36 - (sunY % 44)),
        y - 112 - 18 * Math.sin(x / 27 + far),
        y - 152 - 14 * Math.sin(x / 44 + near),
      ];
      for (const [channel, shift] of [16, 8, 0].entries()) {
        // Each layer moves the value towards its own colour by its share: 100 beneath, 200 on top
        // and a share of 0.25 give 125.
        rows[y * rowLength + 1 + x * 3 + channel] = layers.reduce<number>(
          (beneath, color, index) =>
            beneath + (((color >> shift) & 255) - beneath) * clamp(covers[index] ?? 0),
          (sky >> shift) & 255,
        );
      }
    }
  }
  // The header holds width and height as four bytes each with size in the last one, so size must
  // stay below 256. The 8 and 2 stand for eight bits per channel and RGB.
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', Buffer.from([0, 0, 0, size, 0, 0, 0, size, 8, 2, 0, 0, 0])),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}
