// Writes the lists of the attributions screen from the lock file. With `--check` it only says whether they are current.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { androidLibraries, iosLibraries } from './nativeLibraries.ts';

const target = 'src/settings/attributions/licenses.json';
const read = (path: string) => readFileSync(path, 'utf8');
const { packages } = JSON.parse(read('package-lock.json'));
const app: { name: string; dependencies: Record<string, string> } = packages[''];

const standardText = (license: string) => `https://spdx.org/licenses/${license}.html`;

/** A manifest names its repository as "owner/name", or by any address that git takes. */
function webAddressOf(repository = ''): string {
  const address = repository
    .replace(/^git\+|\.git$/g, '')
    .replace(/^(git:\/\/|ssh:\/\/git@|git@)([^/:]+)[/:]/, 'https://$2/');
  return address && !address.includes('://')
    ? `https://github.com/${address.replace(/^github:/, '')}`
    : address;
}

function scriptPackage(name: string) {
  const folder = `node_modules/${name}`;
  const { version, license } = packages[folder];
  if (!license) throw new Error(`The lock file names no licence for ${name}`);
  const source = JSON.parse(read(`${folder}/package.json`)).repository;
  const repository = webAddressOf(source?.url ?? source);
  const file = readdirSync(folder)
    .sort()
    .find((entry) => /^licen[sc]e/i.test(entry));
  // Where a repository holds many packages, the manifest doesn't tell where their licence stands.
  const isAtRoot = file && !source?.directory && /^https:\/\/github\.com\/[^/]+\/[^/]+$/.test(repository);
  const licenseUrl = isAtRoot ? `${repository}/blob/HEAD/${file}` : standardText(license);
  return [`${name}@${version}`, { licenses: license, repository, licenseUrl, parents: app.name }];
}

const nativeList = (libraries: typeof iosLibraries) =>
  Object.fromEntries(
    libraries.map(({ name, version, licenses, repository }) => [
      `${name}@${version}`,
      { licenses, repository, licenseUrl: standardText(licenses), parents: app.name },
    ]),
  );

const lists = {
  android: nativeList(androidLibraries),
  ios: nativeList(iosLibraries),
  script: Object.fromEntries(Object.keys(app.dependencies).map(scriptPackage)),
};
const text = `${JSON.stringify(lists, null, 2)}\n`;

if (!process.argv.includes('--check')) writeFileSync(target, text);
else if (read(target) !== text) {
  console.error(`${target} is out of date: run \`npm run licenses\`.`);
  process.exitCode = 1;
}
