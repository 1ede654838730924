import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

/** Their lazy modules by their names. */
type Packs = Readonly<Record<string, string[]>>;

/**
 * The bundler makes a file of every group of modules that the same screens share. The dashboard needs sixty, most of half
 * a kilobyte, and asking for them takes longer than running them. So the small files of these lazy modules are also
 * given as one file a line. Every other screen goes on loading those that it lacks one by one.
 */
export const appPacks: Packs = {
  phonePack: ['phone', 'dialog'],
  tabsPack: ['DefaultTabNavigator', 'preloadFirstTab', 'DashboardStackNavigator', 'DashboardScreen'],
  supportPack: ['FabWidget', 'OptionsWatcher'],
  homeDashboardPack: ['Dashboard'],
  listenersPack: ['AntivirusListeners', 'WifiSecurityListeners', 'BackupListeners'],
  devicePack: ['DeviceStackNavigator', 'MyDevicesStackNavigator'],
  toolsPack: ['ToolsStackNavigator', 'ExtraScreen'],
};
/** In bytes. A larger shared file is worth a request, and may be there already. */
const largestPacked = 20_000;
const entryParts = 4;

const bundlersFolder = '/_expo/static/js/web/';
const mention = /\/_expo\/static\/js\/web\/([^"/ ]+\.js)/g;
/** What a lazy module needs, its own file first. */
const list = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g;
/** A file's last line tells the loader that it has arrived. */
const arrival = /^\(function\(\)\{.*"__expo_chunk_completion__".*$/m;

/** Their texts by their names. */
type Scripts = Map<string, string>;

const filesIn = (text: string) => [...text.matchAll(mention)].map(([, file = '']) => file);
const listOf = (files: string[]) => JSON.stringify(files.map((file) => bundlersFolder + file));
const moduleOf = (file = '') => file.replace(/(-[0-9a-f]{16,})*\.js$/, '');

/** The pack's last line: for the loader, all its files have arrived. It has no `list`, which would be rewritten. */
const arrivalOf = (files: string[]) =>
  `for(const path of "${files.map((file) => bundlersFolder + file).join(' ')}".split(" "))` +
  '(globalThis.__expo_chunk_completion__??=new Set).add(new URL(path,document.currentScript.src).href);';

function addPack(scripts: Scripts, pack: string, modules: string[], packed: Set<string>): void {
  const isOfPack = (files: string[]) => modules.includes(moduleOf(files[0]));
  const lists = [...scripts.values()]
    .flatMap((text) => text.match(list) ?? [])
    .map(filesIn)
    .filter(isOfPack);
  const lost = modules.filter((name) => !lists.some(([own]) => moduleOf(own) === name));
  if (lost.length > 0) throw new Error(`${pack} names what has no file of its own: ${lost.join(', ')}`);

  const textOf = (file: string) => scripts.get(file) ?? '';
  const isWorthPacking = (file: string) =>
    modules.includes(moduleOf(file)) || textOf(file).length < largestPacked;
  const members = [...new Set(lists.flat())].filter((file) => !packed.has(file) && isWorthPacking(file));
  if (!members.every((file) => arrival.test(textOf(file))))
    throw new Error('The bundler’s files end in a new way.');
  for (const file of members) packed.add(file);
  const arrivals = arrivalOf([...members, `${pack}.js`]);
  scripts.set(`${pack}.js`, members.map((file) => textOf(file).replace(arrival, '')).join('') + arrivals);

  const withPack = (text: string) => {
    const files = filesIn(text);
    return isOfPack(files)
      ? listOf([`${pack}.js`, ...files.filter((file) => !members.includes(file))])
      : text;
  };
  for (const [file, text] of scripts) scripts.set(file, text.replace(list, withPack));
}

/** A browser parses each script on a thread of its own while it arrives, so several parts are ready sooner than one. */
function splitEntry(scripts: Scripts, page: string): string {
  const tagOf = (name: string) => `<script src="${bundlersFolder}${name}" defer></script>`;
  // The bundler's own small runtime comes first, if anything is loaded later.
  const [file, text] = [...scripts]
    .filter(([name]) => page.includes(tagOf(name)))
    .reduce((largest, script) => (script[1].length > largest[1].length ? script : largest), ['', '']);
  if (!text) throw new Error('The page loads its script in a new way.');
  const parts = Array.from({ length: entryParts }, () => '');
  let position = 0;
  for (const module of text.split(/^(?=__d\(function\()/m)) {
    parts[Math.floor((position / text.length) * entryParts)] += module;
    position += module.length;
  }
  scripts.delete(file);
  const tags = parts.map((part, index) => {
    scripts.set(`entry${index}.js`, part);
    return tagOf(`entry${index}.js`);
  });
  return page.replace(tagOf(file), tags.join(''));
}

/**
 * Makes the scripts of a web build quicker to load. Every script names all files that it may load, and their hashes don't
 * compress: they weigh more than most screens. So the files are numbered, in a folder that has the one hash of them all.
 */
export function packScripts(build: string, packs: Packs): void {
  const source = build + bundlersFolder;
  const scripts: Scripts = new Map(
    readdirSync(source).map((file) => [file, readFileSync(source + file, 'utf8')]),
  );
  const packed = new Set<string>();
  for (const [pack, modules] of Object.entries(packs)) addPack(scripts, pack, modules, packed);
  const page = splitEntry(scripts, readFileSync(`${build}/index.html`, 'utf8'));

  const hash = createHash('sha256')
    .update([...scripts.values()].join(''))
    .digest('hex');
  const folder = `/_expo/${hash.slice(0, 10)}/`;
  const paths = new Map(
    [...scripts.keys()].map((file, index) => [
      file,
      folder + `${moduleOf(file)}-${index}.js`.replace('__shared-', ''),
    ]),
  );
  const renamed = (text: string) => text.replace(mention, (path, file) => paths.get(file) ?? path);
  mkdirSync(build + folder);
  for (const [file, text] of scripts) writeFileSync(build + paths.get(file), renamed(text));
  writeFileSync(`${build}/index.html`, renamed(page));
  rmSync(`${build}/_expo/static/js`, { recursive: true });
}
