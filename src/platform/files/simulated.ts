/*
 * Carries out `Files` on the flat map of items in the simulated volume. Addresses become plain
 * paths in `pathOf`, and contents are strings with one character a byte, so text is encoded on its
 * way in and decoded on its way out. Writing, copying and moving go through `store`, which checks
 * the directories before it calls `put`. The functions are synchronous and throw; `standIn` stands
 * between them and the promises of the interface.
 */
import { standIn } from '../phone/standIn';
import type { DirectoryEntry, FileEncoding, Files } from '.';
import { allItems, put, removeTree, roots } from './simulatedVolume';

const pathOf = (address: string) =>
  (address.startsWith('file://') ? decodeURIComponent(address.slice('file://'.length)) : address).replace(
    /\/$/,
    '',
  );
/**
 * "/a/b" gives "/a", and "/a" gives an empty path. Without any slash the index is -1, which
 * `slice` would count from the end, hence the `Math.max`.
 */
const parentOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')));
const itemAt = (address: string) => allItems()[pathOf(address)];

const bytesOf = (content: string) => Uint8Array.from(content, (character) => character.charCodeAt(0));

function contentOf(contents: string | Uint8Array, encoding: FileEncoding = 'utf8'): string {
  if (typeof contents !== 'string') return Array.from(contents, (byte) => String.fromCharCode(byte)).join('');
  // `atob` already gives one character a byte. Other text is encoded first and handed back in as
  // bytes, so "é" becomes two characters.
  return encoding === 'base64' ? atob(contents) : contentOf(new TextEncoder().encode(contents));
}

/**
 * Content is undefined for a directory as well as for a missing item, so both throw; an empty file
 * has '' and can be read.
 */
function read(path: string): string {
  const content = itemAt(path)?.content;
  if (content === undefined) throw new Error(`There is no file ${path}`);
  return content;
}

function needDirectory(path: string): void {
  const item = itemAt(path);
  if (!item || item.content !== undefined) throw new Error(`There is no directory ${path}`);
}

function store(address: string, content: string): void {
  const path = pathOf(address);
  needDirectory(parentOf(path));
  const before = itemAt(path);
  if (before && before.content === undefined) throw new Error(`${path} is a directory`);
  // A file that is replaced keeps its time of creation, also when a copy or a move lands on it.
  put(path, { content, created: before?.created ?? Date.now() });
}

/**
 * Climbs to the nearest item that exists and makes directories on the way back down. A path
 * outside the roots climbs up to the empty path and throws before anything is put.
 */
function mkdir(address: string): void {
  const path = pathOf(address);
  if (!path) throw new Error('The app may write only in its own directories');
  if (!itemAt(path)) {
    mkdir(parentOf(path));
    put(path, { created: Date.now() });
  }
  // Catches a file that already has this path.
  needDirectory(path);
}

function readDir(directory: string): DirectoryEntry[] {
  needDirectory(directory);
  return Object.entries(allItems())
    .filter(([path]) => parentOf(path) === pathOf(directory))
    .map(([path, { content, created }]) => ({
      name: path.slice(path.lastIndexOf('/') + 1),
      path,
      isDirectory: content === undefined,
      size: content?.length ?? 0,
      created: content === undefined ? undefined : new Date(created),
    }));
}

export const FileSystem: Files = {
  get mainBundlePath() {
    return roots().bundle;
  },
  get libraryDirectoryPath() {
    return roots().library;
  },
  get cachesDirectoryPath() {
    return roots().caches;
  },
  get documentDirectoryPath() {
    return roots().documents;
  },
  get temporaryDirectoryPath() {
    return roots().temporary;
  },
  ...standIn(
    'FileSystem',
    {
      exists: (path: string) => itemAt(path) !== undefined,
      copyFile: (source: string, destination: string) => store(destination, read(source)),
      moveFile(source: string, destination: string) {
        // The source goes only after the destination is stored, so a failed move loses nothing.
        // Moved onto itself, the file must stay.
        store(destination, read(source));
        if (pathOf(source) !== pathOf(destination)) removeTree(pathOf(source));
      },
      delete(path: string) {
        // `removeTree` wouldn't notice a missing path, so it is refused here.
        if (!itemAt(path)) throw new Error(`There is nothing at ${path}`);
        removeTree(pathOf(path));
      },
      mkdir,
      readDir,
      readFile: (path: string, encoding?: FileEncoding) =>
        encoding === 'base64' ? btoa(read(path)) : new TextDecoder().decode(bytesOf(read(path))),
      readBytes: (path: string) => bytesOf(read(path)),
      writeFile: (path: string, contents: string | Uint8Array, encoding?: FileEncoding) =>
        store(path, contentOf(contents, encoding)),
      write(path: string, contents: string, position = -1) {
        const before = itemAt(path)?.content ?? '';
        const start = position < 0 ? before.length : position;
        const added = contentOf(contents);
        // Lengths count bytes, as `added` is encoded already. A start behind the end is filled
        // with zero bytes: "x" at 5 in "abc" gives "abc", two zeros and "x".
        store(path, before.slice(0, start).padEnd(start, '\0') + added + before.slice(start + added.length));
      },
    },
    5,
  ),
};

/**
 * `put` skips the directory check of `store`, so an address without a parent directory works too.
 */
export const controls = {
  /** A file from outside, at any path or "content://" address, such as one that a picker hands over. */
  put: (address: string, contents: string | Uint8Array, encoding?: FileEncoding) =>
    put(pathOf(address), { content: contentOf(contents, encoding), created: Date.now() }),
  paths: () => Object.keys(allItems()),
};
