import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { isIOS } from '../operatingSystem';

export interface PickedFile {
  /** `FileSystem` reads it, and an `Image` shows it. */
  uri: string;
  type?: string;
  fileName?: string;
  /** In bytes. */
  fileSize?: number;
  /** Only photos come with their content. */
  base64?: string;
}

/** Each resolves with null when the user backs out. */
export interface Pickers {
  /** The camera permission must have been granted. */
  takePhoto(): Promise<PickedFile | null>;
  pickPhoto(): Promise<PickedFile | null>;
  pickDocument(mediaTypes: string[]): Promise<PickedFile | null>;
}

// At full quality, the photos of many cameras are too large to send.
const photo: ImagePickerOptions = { mediaTypes: 'images', base64: true, quality: 0.7 };

/** The content is always a JPEG made for us, while name, type and size may be those of the original. */
function firstPhoto({ assets }: ImagePickerResult): PickedFile | null {
  if (!assets?.[0]) return null;
  const { uri, fileName, base64 } = assets[0];
  return {
    uri,
    type: 'image/jpeg',
    fileName: fileName?.replace(/(\.\w+)?$/, '.jpg'),
    fileSize: base64 ? Math.floor((base64.replace(/=+$/, '').length * 3) / 4) : undefined,
    base64: base64 ?? undefined,
  };
}

export const pickers: Pickers = {
  takePhoto: async () => firstPhoto(await launchCameraAsync(photo)),
  pickPhoto: async () => firstPhoto(await launchImageLibraryAsync(photo)),
  async pickDocument(type) {
    // An iPhone lets the app read only a copy.
    const { assets } = await getDocumentAsync({ type, copyToCacheDirectory: isIOS });
    if (!assets?.[0]) return null;
    const { uri, mimeType, name, size } = assets[0];
    return { uri, type: mimeType, fileName: name, fileSize: size };
  },
};
