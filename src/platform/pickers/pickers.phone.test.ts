/*
 * Checks that a picked photo is described by its JPEG content, not by the original's type and
 * size.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickers } from '.';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

test.each([
  ['IMG_0001.heic', 'IMG_0001.jpg'],
  ['scan', 'scan.jpg'],
  [null, undefined],
])('the photo %s is described as the JPEG that comes of it', async (fileName, expected) => {
  // Without its padding the content has 7 characters, so the size is floor(7 * 3 / 4) = 5.
  const asset = { uri: 'file:///photo', fileName, mimeType: 'image/heic', fileSize: 9e6, base64: '/9j/4AA=' };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [asset] } as never);
  expect(await pickers.pickPhoto()).toMatchObject({ fileName: expected, type: 'image/jpeg', fileSize: 5 });
});
