/*
 * Walks the app's directories and reports their files, sizes and totals as JSON. Each folder is
 * scanned with its subfolders first, and its totals are then built from theirs, so no file is
 * visited twice for the sums. A folder that can't be listed gets an error text in its record, and
 * the scan goes on with the rest.
 */
import { FileSystem } from '@/platform/files';
import { isIOS } from '@/platform/operatingSystem';
import { messageForError } from '@/services/account/authErrors';

interface FileRecord {
  name: string;
  bytes: number;
  created?: Date | null;
}

interface FolderRecord {
  name: string;
  files: FileRecord[];
  folders: FolderRecord[];
  /** Of the whole tree below. */
  stats: { largestFile: FileRecord; numFiles: number; totalBytes: number };
  /** Why it couldn't be listed. */
  error?: string;
}

function statsOf(files: FileRecord[], folders: FolderRecord[]): FolderRecord['stats'] {
  // A file counts as a part with one file in it, so folders and files add up in the same way. A
  // subfolder with 2 files and 6 bytes next to one file of 4 bytes gives 3 files and 10 bytes.
  const parts = [
    ...folders.map(({ stats }) => stats),
    ...files.map((file) => ({ largestFile: file, numFiles: 1, totalBytes: file.bytes })),
  ];
  return parts.reduce(
    (sum, { largestFile, numFiles, totalBytes }) => ({
      largestFile: largestFile.bytes > sum.largestFile.bytes ? largestFile : sum.largestFile,
      numFiles: sum.numFiles + numFiles,
      totalBytes: sum.totalBytes + totalBytes,
    }),
    { largestFile: { bytes: 0, name: '' }, numFiles: 0, totalBytes: 0 },
  );
}

async function scanFolder(path: string): Promise<FolderRecord> {
  const files: FileRecord[] = [];
  const folders: FolderRecord[] = [];
  let error: string | undefined;
  // Each call catches its own failure, so an unreadable subfolder doesn't end the scan of its
  // parent.
  try {
    for (const entry of await FileSystem.readDir(path)) {
      if (entry.isDirectory) folders.push(await scanFolder(entry.path));
      else files.push({ name: entry.name, bytes: entry.size, created: entry.created ?? null });
    }
  } catch (failure) {
    error = messageForError(failure) ?? String(failure);
  }
  // The last part of the path is the name: "/data/cache" gives "cache". A path that ends in a
  // slash has nothing after it and gets the placeholder.
  const name = path.slice(path.lastIndexOf('/') + 1) || '*UNDEFINED*';
  return { name, files, folders, stats: statsOf(files, folders), error };
}

/** All that the app keeps in files, as JSON. */
export async function scanDirectories(): Promise<string> {
  const paths = [
    ...(isIOS ? [FileSystem.mainBundlePath, FileSystem.libraryDirectoryPath] : []),
    FileSystem.cachesDirectoryPath,
    FileSystem.documentDirectoryPath,
    FileSystem.temporaryDirectoryPath,
  ];
  const records: FolderRecord[] = [];
  // One after another, so the records keep the order of `paths`.
  for (const path of paths) records.push(await scanFolder(path));
  return JSON.stringify(records);
}
