/*
 * Keeps the simulated files as flat maps from path to item, in which a directory is an entry of
 * its own. `allItems` lays three layers over each other: what is there from installation, the
 * remembered documents, and the rest, which passes. `put` chooses the layer by the path, and
 * `removeTree` clears both of the changeable ones. Paths must come without a slash at the end.
 */
import { isIOS } from '../operatingSystem';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';

/** A directory has no content. A file's has one character a byte. */
export interface Item {
  content?: string;
  created: number;
}

type Items = Record<string, Item>;

const container = '/var/mobile/Containers/Data/Application/App';
const directories = {
  ios: {
    bundle: '/var/containers/Bundle/Application/App.app',
    library: `${container}/Library`,
    caches: `${container}/Library/Caches`,
    documents: `${container}/Documents`,
    temporary: `${container}/tmp`,
  },
  android: {
    bundle: '',
    library: '',
    caches: '/data/user/0/app/cache',
    documents: '/data/user/0/app/files',
    temporary: '/data/user/0/app/cache',
  },
};

export const roots = () => directories[isIOS ? 'ios' : 'android'];

const installed = Date.UTC(2026, 0, 5);

function asInstalled(): Items {
  const items: Items = {};
  // Android's empty roots are skipped, and its caches and temporary files share one entry.
  for (const root of Object.values(roots())) if (root) items[root] = { created: installed };
  if (isIOS)
    items[`${roots().bundle}/Info.plist`] = { content: '<plist version="1.0"/>', created: installed };
  return items;
}

// Documents outlast a restart. All else may be large, and a phone may clear it at any time.
const lasting = remember('files', () => ({ items: {} as Items }));
const passing = untilRestart(() => ({ items: {} as Items }));

/**
 * Merged anew at each call, so a change to the result itself is not kept; changes go through `put`
 * and `removeTree`.
 */
export const allItems = (): Items => ({ ...asInstalled(), ...lasting.get().items, ...passing.items });

export function put(path: string, item: Item): void {
  if (path.startsWith(`${roots().documents}/`))
    lasting.change({ items: { ...lasting.get().items, [path]: item } });
  else passing.items[path] = item;
}

/**
 * A root directory is there again at the next `allItems`, so removing one only empties it of what
 * was put there.
 */
export function removeTree(root: string): void {
  // The slash behind both paths makes "/a" match itself and "/a/b", but not "/a.old".
  const others = (items: Items) =>
    Object.fromEntries(Object.entries(items).filter(([path]) => !`${path}/`.startsWith(`${root}/`)));
  lasting.change({ items: others(lasting.get().items) });
  passing.items = others(passing.items);
}
