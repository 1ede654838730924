import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * The bundler makes a file of every group of modules that the same screens share. The dashboard needs sixty, most of half
 * a kilobyte, and asking for them takes longer than running them. So the small files of these lazy modules are also
 * given as one file a line. Every other screen goes on loading those that it lacks one by one.
 */
const packs = {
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

function addPack(scripts: Scripts, name: string, modules: string[], packed: Set<string>): void {
  const isOfPack = (files: string[]) => modules.includes(moduleOf(files[0]));
  const lists = [...scripts.values()]
    .flatMap((text) => text.match(list) ?? [])
    .map(filesIn)
    .filter(isOfPack);
  const lost = modules.filter((module) => !lists.some(([own]) => moduleOf(own) === module));
  if (lost.length > 0) throw new Error(`${name} names what has no file of its own: ${lost.join(', ')}`);

  const textOf = (file: string) => scripts.get(file) ?? '';
  const isWorthPacking = (file: string) =>
    modules.includes(moduleOf(file)) || textOf(file).length < largestPacked;
  const members = [...new Set(lists.flat())].filter((file) => !packed.has(file) && isWorthPacking(file));
  if (!members.every((file) => arrival.test(textOf(file))))
    throw new Error('The bundler’s files end in a new way.');
  for (const file of members) packed.add(file);
  // Browsers keep a script for good, so its name changes with what is in it.
  const pack = `${name}-${createHash('sha256').update(members.join()).digest('hex').slice(0, 16)}.js`;
  const arrivals = arrivalOf([...members, pack]);
  scripts.set(pack, members.map((file) => textOf(file).replace(arrival, '')).join('') + arrivals);

  const withPack = (text: string) => {
    const files = filesIn(text);
    return isOfPack(files) ? listOf([pack, ...files.filter((file) => !members.includes(file))]) : text;
  };
  for (const [file, text] of scripts) scripts.set(file, text.replace(list, withPack));
}

/** Writes the packs of a web build, and has the bundler's loader ask for them. */
export function packScripts(build: string): void {
  const folder = build + bundlersFolder;
  const scripts: Scripts = new Map(
    readdirSync(folder).map((file) => [file, readFileSync(folder + file, 'utf8')]),
  );
  const packed = new Set<string>();
  for (const [name, modules] of Object.entries(packs)) addPack(scripts, name, modules, packed);
  for (const [file, text] of scripts) writeFileSync(folder + file, text);
}
