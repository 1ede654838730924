import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { isIOS } from '../operatingSystem';

export type FileEncoding = 'utf8' | 'base64';

export interface DirectoryEntry {
  name: string;
  path: string;
  isDirectory: boolean;
  /** In bytes; 0 for a directory. */
  size: number;
  /** Nothing where the file system keeps no such time. */
  created?: Date;
}

/**
 * The app's own files. Paths are absolute, without a slash at the end; a "file://" or "content://" address, as pickers
 * give them, serves as well. What is missing rejects, also the directory of a file to be written.
 */
export interface Files {
  /** Empty on Android. */
  readonly mainBundlePath: string;
  /** Empty on Android. */
  readonly libraryDirectoryPath: string;
  readonly cachesDirectoryPath: string;
  readonly documentDirectoryPath: string;
  /** On Android the caches. */
  readonly temporaryDirectoryPath: string;
  exists(path: string): Promise<boolean>;
  /** Takes the place of a file at the destination, as `moveFile` does. */
  copyFile(source: string, destination: string): Promise<void>;
  moveFile(source: string, destination: string): Promise<void>;
  /** A file, or a directory with all in it. */
  delete(path: string): Promise<void>;
  /** With the directories above it; it may exist already. */
  mkdir(path: string): Promise<void>;
  readDir(path: string): Promise<DirectoryEntry[]>;
  readFile(path: string, encoding?: FileEncoding): Promise<string>;
  readBytes(path: string): Promise<Uint8Array>;
  /** Makes the file, or replaces all that it holds. */
  writeFile(path: string, contents: string | Uint8Array, encoding?: FileEncoding): Promise<void>;
  /** Writes over the bytes from the position on, and keeps the rest; without a position, or with -1, it appends. */
  write(path: string, contents: string, position?: number): Promise<void>;
}

const addressOf = (path: string) =>
  path.startsWith('/') ? `file://${path.split('/').map(encodeURIComponent).join('/')}` : path;
const pathOf = ({ uri }: { uri: string }) => decodeURIComponent(uri.replace(/^file:\/\/|\/$/g, ''));

const file = (path: string) => new File(addressOf(path));
const directory = (path: string) => new Directory(addressOf(path));
const besideDocuments = (name: string) => pathOf(Paths.document).replace(/[^/]+$/, name);

function entryOf(item: File | Directory): DirectoryEntry {
  const path = pathOf(item);
  const entry = { name: path.slice(path.lastIndexOf('/') + 1), path };
  // A directory's details would add up its whole tree.
  if (item instanceof Directory) return { ...entry, isDirectory: true, size: 0 };
  const { size, creationTime } = item;
  return { ...entry, isDirectory: false, size, created: creationTime ? new Date(creationTime) : undefined };
}

export const FileSystem: Files = {
  get mainBundlePath() {
    return isIOS ? pathOf(Paths.bundle) : '';
  },
  get libraryDirectoryPath() {
    return isIOS ? besideDocuments('Library') : '';
  },
  get cachesDirectoryPath() {
    return pathOf(Paths.cache);
  },
  get documentDirectoryPath() {
    return pathOf(Paths.document);
  },
  get temporaryDirectoryPath() {
    return isIOS ? besideDocuments('tmp') : pathOf(Paths.cache);
  },
  exists: async (path) => Paths.info(addressOf(path)).exists,
  copyFile: async (source, destination) => file(source).copy(file(destination), { overwrite: true }),
  moveFile: async (source, destination) => file(source).move(file(destination), { overwrite: true }),
  delete: async (path) => (Paths.info(addressOf(path)).isDirectory ? directory(path) : file(path)).delete(),
  mkdir: async (path) => directory(path).create({ intermediates: true, idempotent: true }),
  readDir: async (path) => directory(path).list().map(entryOf),
  readFile: async (path, encoding) => (encoding === 'base64' ? file(path).base64() : file(path).text()),
  readBytes: async (path) => file(path).bytes(),
  writeFile: async (path, contents, encoding = 'utf8') => file(path).write(contents, { encoding }),
  async write(path, contents, position = -1) {
    const target = file(path);
    if (!target.exists) target.create();
    const handle = target.open(FileMode.ReadWrite);
    try {
      handle.offset = position < 0 ? handle.size : position;
      await handle.writeBytes(new TextEncoder().encode(contents));
    } finally {
      handle.close();
    }
  },
};
