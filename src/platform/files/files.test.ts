/*
 * Runs the file functions on a simulated iPhone that is reset before each test. Both tests depend
 * on contents being counted and kept as bytes, not as characters.
 */
import { phone } from '../phone/phone';
import { FileSystem } from '.';

beforeEach(() => phone.reset('ios'));

test('a file is written in parts, moved aside, listed with its size, and goes with its folder', async () => {
  const folder = `${FileSystem.documentDirectoryPath}/metrics`;
  await expect(FileSystem.write(`${folder}/a`, '[')).rejects.toThrow('no directory');
  await FileSystem.mkdir(folder);
  await FileSystem.write(`${folder}/a`, '[1]');
  // Position 2 is the closing bracket, which gets overwritten. The "é" takes two bytes, so 2 + 5 +
  // 1 make the size of 8 below.
  await FileSystem.write(`${folder}/a`, ',"é"', 2);
  await FileSystem.write(`${folder}/a`, ']');
  await FileSystem.moveFile(`${folder}/a`, `${folder}/b`);

  expect(await FileSystem.readFile(`file://${folder}/b`)).toBe('[1,"é"]');
  expect(await FileSystem.readDir(folder)).toMatchObject([{ name: 'b', size: 8, isDirectory: false }]);

  // Begins with the folder's name but lies beside it, so it must outlive the folder.
  await FileSystem.writeFile(`${folder}.old`, '');
  await FileSystem.delete(folder);
  await expect(FileSystem.readFile(`${folder}/b`)).rejects.toThrow('no file');
  expect(await FileSystem.readDir(FileSystem.documentDirectoryPath)).toMatchObject([{ name: 'metrics.old' }]);
});

test('a picked file keeps its bytes through a copy', async () => {
  const copy = `${FileSystem.cachesDirectoryPath}/temp_file`;
  // These bytes aren't valid UTF-8, so a copy that passed through text would change them.
  phone.files.put('content://documents/7', Uint8Array.of(0, 255, 128));
  await FileSystem.copyFile('content://documents/7', copy);
  expect(await FileSystem.readFile(copy, 'base64')).toBe('AP+A');
});
