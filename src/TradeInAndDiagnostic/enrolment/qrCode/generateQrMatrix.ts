import qrcode from 'qrcode-generator';

export interface QrMatrix {
  /** Row by row from the upper left, without a quiet zone; not 0 is dark. */
  qrCodeMatrix: Uint8Array;
  columnSize: number;
}

/** Rejects a text that is empty, or too long for any QR code. */
export async function generateQrMatrix(text: string): Promise<QrMatrix> {
  if (!text) throw new Error('There is nothing to encode');
  const symbol = qrcode(0, 'H');
  // The encoder takes each character for one byte.
  symbol.addData(String.fromCharCode(...new TextEncoder().encode(text)), 'Byte');
  symbol.make();
  const columnSize = symbol.getModuleCount();
  const qrCodeMatrix = Uint8Array.from({ length: columnSize ** 2 }, (_, index) =>
    Number(symbol.isDark(Math.floor(index / columnSize), index % columnSize)),
  );
  return { qrCodeMatrix, columnSize };
}
