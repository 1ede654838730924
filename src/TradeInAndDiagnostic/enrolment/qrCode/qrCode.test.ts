/*
 * Paints each generated matrix as an image and has an independent decoder read the text back. The
 * samples cover plain ASCII, characters of two to four bytes, and a long text.
 */
import jsQR from 'jsqr';
import { generateQrMatrix } from './generateQrMatrix';

test.each([
  'https://quenby.example/d/1',
  'https://quenby.example/prüfung/€/📱',
  `https://quenby.example/${'a'.repeat(700)}`,
])('code %# decodes to its text', async (text) => {
  const { qrCodeMatrix, columnSize } = await generateQrMatrix(text);
  // Four pixels a module, with a quiet zone of four modules on each side: 21 columns give 116
  // pixels.
  const side = (columnSize + 8) * 4;
  const pixels = new Uint8ClampedArray(side * side * 4).map((_, byte) => {
    const pixel = byte >> 2;
    const [row, column] = [(Math.floor(pixel / side) >> 2) - 4, ((pixel % side) >> 2) - 4];
    // Only the column needs a check, as it would run into a neighbouring row; a row outside the
    // matrix reads undefined, which is light.
    return column >= 0 && column < columnSize && qrCodeMatrix[row * columnSize + column] ? 0 : 255;
  });
  expect(jsQR(pixels, side, side)?.data).toBe(text);
});
