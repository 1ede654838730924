import type { PickedFile } from '@/platform/pickers';
import { beginsAsPdf } from '@/ui/pdf/beginsAsPdf';

/** A chosen file, or a stored receipt, which has only content and extension. */
export interface ReceiptAsset extends Partial<PickedFile> {
  extension?: string;
}

/** In bytes; a file of just this size is too large. */
const sizeLimit = 6_000_000;

export const isTooLarge = ({ fileSize = 0 }: ReceiptAsset): boolean => fileSize >= sizeLimit;

export const isPdf = ({ extension }: ReceiptAsset): boolean => extension?.toLowerCase() === 'pdf';

/** Cameras and some apps name their files without one; the media type tells it then. */
export function extensionOf({ fileName, type }: Partial<PickedFile>): string | undefined {
  const named = fileName?.includes('.') && fileName.split('.').pop();
  return named || type?.match(/^(?:image\/|application\/(?=pdf$))(\w+)/)?.[1] || fileName;
}

/** Unreadable, or not the picture or PDF that its name promises. A receipt can't be replaced, so this is asked first. */
export function isUnusable(asset: ReceiptAsset): boolean {
  const { base64, extension, type } = asset;
  if (!base64 || !extension) return true;
  if (isPdf(asset)) return (type !== undefined && type !== 'application/pdf') || !beginsAsPdf(base64);
  return type !== undefined && !type.startsWith('image/');
}

export function imageAddressOf({ uri, base64, extension }: ReceiptAsset): string | undefined {
  if (uri) return uri;
  return base64 && extension ? `data:image/${extension.toLowerCase()};base64,${base64}` : undefined;
}
