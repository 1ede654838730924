/*
 * Turns the platform's camera, gallery and document pickers into one result: an asset with its
 * extension, or null where nothing was chosen. Photos are used as their picker returns them, while
 * a document's content is read here as base64. A blocked camera is thrown as `CameraRefused`, so
 * the caller can tell it from a plain refusal, which gives null.
 */
import { localize } from '@/localization/localize';
import { FileSystem } from '@/platform/files';
import { isAndroid } from '@/platform/operatingSystem';
import { PERMISSIONS, permissions } from '@/platform/permissions';
import { type PickedFile, pickers } from '@/platform/pickers';
import { ignore } from '@/services/helpers/ignore';
import { extensionOf, isTooLarge, type ReceiptAsset } from './receiptAsset';
import { CameraRefused } from './showPickFailure';

type Picked = Promise<ReceiptAsset | null>;

/**
 * A file without an address counts as no choice.
 */
const assetOf = (file: PickedFile | null) => (file?.uri ? { ...file, extension: extensionOf(file) } : null);

const askForCamera = () =>
  permissions.request(isAndroid ? PERMISSIONS.ANDROID.CAMERA : PERMISSIONS.IOS.CAMERA, {
    title: localize('TITLE')('QB Home” Would You Like to Access the Camera?'),
    message: localize('LABEL')(
      'By pressing “Allow” you will have the ability to take a photo and upload it to the app.',
    ),
    buttonNegative: localize('BUTTON')('Don’t Allow'),
    buttonPositive: localize('BUTTON')('Allow'),
  });

export async function takePicture(): Picked {
  const answer = await askForCamera();
  if (answer === 'blocked') throw new CameraRefused();
  if (answer !== 'granted') return null;
  return assetOf(await pickers.takePhoto());
}

export const pickFromGallery = async (): Picked => assetOf(await pickers.pickPhoto());

/**
 * On Android the document is first copied into the cache and read from there; elsewhere it is read
 * in place.
 */
async function readDocument(uri: string): Promise<string> {
  if (!isAndroid) return FileSystem.readFile(uri, 'base64');
  const copy = `${FileSystem.cachesDirectoryPath}/temp_file`;
  try {
    await FileSystem.copyFile(uri, copy);
    // The `await` matters: without it, `finally` would delete the copy before the read had
    // finished.
    return await FileSystem.readFile(copy, 'base64');
  } finally {
    // An error from deleting is swallowed, or it would replace the content or the first error.
    await FileSystem.delete(copy).catch(ignore);
  }
}

/** A document that can't be read comes without content; so does one that is too large to be sent. */
export async function pickFile(): Picked {
  const asset = assetOf(await pickers.pickDocument(['application/pdf', 'image/*']));
  if (!asset || isTooLarge(asset)) return asset;
  return { ...asset, base64: await readDocument(asset.uri).catch(ignore) };
}
