/*
 * Checks that a folder that can't be read keeps its place in the report without spoiling the
 * others.
 */
import { FileSystem } from '@/platform/files';
import { phone } from '@/platform/phone/phone';
import { scanDirectories } from './scanDirectories';

test('an unreadable directory is noted, and the rest is added up', async () => {
  const documents = FileSystem.documentDirectoryPath;
  await FileSystem.writeFile(`${documents}/own`, 'abc');
  await FileSystem.mkdir(`${documents}/below`);
  await FileSystem.writeFile(`${documents}/below/deeper`, 'xyz');
  phone.fail('FileSystem.readDir', new Error('Denied'));

  const folders = JSON.parse(await scanDirectories());
  expect(folders).toHaveLength(5);
  expect(folders[0]).toMatchObject({
    error: 'Denied',
    stats: { numFiles: 0, largestFile: { bytes: 0, name: '' } },
  });
  // Both files have 3 bytes. Subfolders are compared before a folder's own files and a tie keeps
  // the earlier one, so "deeper" wins.
  expect(folders[3].stats).toMatchObject({ largestFile: { name: 'deeper' }, numFiles: 2, totalBytes: 6 });
});
