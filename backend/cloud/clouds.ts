import type { LineCase } from '../core/testValues.ts';

export const categories = {
  PHOTO: 'Photos',
  VIDEO: 'Videos',
  CONTACT: 'Contacts',
  MESSAGE: 'Messages',
  CALL_LOG: 'Call History',
  DOCUMENT: 'Documents',
  MUSIC: 'Music',
};

/** The cloud keeps what a file is and how large, not its bytes. */
export interface CloudFile {
  id: string;
  category: keyof typeof categories;
  bytes: number;
}

export interface CloudClaims {
  realm: 'cloud sign-in' | 'cloud';
  /** The cloud's address. */
  aud: string;
  /** The account's id. */
  sub: string;
  /** The plan's room, in bytes. */
  limit: number;
  lineCase?: LineCase;
}

const ofEarlierPhone = (category: CloudFile['category'], count: number, bytes: number): CloudFile[] =>
  Array.from({ length: count }, (_, index) => ({ id: `earlier-${category}-${index}`, category, bytes }));

export const bytesOf = (files: CloudFile[]) => files.reduce((sum, file) => sum + file.bytes, 0);

/** The files of every account, oldest first. */
export function makeClouds() {
  const clouds = new Map<string, CloudFile[]>();
  const earlierBackup = [
    ...ofEarlierPhone('CONTACT', 74, 900),
    ...ofEarlierPhone('MESSAGE', 130, 400),
    ...ofEarlierPhone('CALL_LOG', 25, 120),
    ...ofEarlierPhone('DOCUMENT', 5, 840_000),
    ...ofEarlierPhone('VIDEO', 3, 96_000_000),
    ...ofEarlierPhone('PHOTO', 42, 3_400_000),
  ];
  clouds.set('user-cora', earlierBackup);
  const filesOf = (accountId: string) => clouds.get(accountId) ?? [];
  return {
    filesOf,
    /** Only while the account has backed up nothing of its own. */
    fillFromEarlierPhone(accountId: string): void {
      if (!clouds.has(accountId)) clouds.set(accountId, earlierBackup);
    },
    /** False when they don't all fit; then none is kept. */
    add(accountId: string, files: CloudFile[], limit: number): boolean {
      const all = [...new Map([...filesOf(accountId), ...files].map((file) => [file.id, file])).values()];
      if (bytesOf(all) > limit) return false;
      clouds.set(accountId, all);
      return true;
    },
    /** Photos and videos, newest first. */
    mediaOf: (accountId: string) =>
      filesOf(accountId)
        .filter(({ category }) => category === 'PHOTO' || category === 'VIDEO')
        .reverse(),
  };
}
