import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const src = join(__dirname, '../../src');

const fileOf = (module: string) =>
  ['.ts', '.tsx'].map((ending) => module + ending).find((file) => existsSync(file));

/** The names of the values that a file exports. */
function valuesOf(file: string): string[] {
  const text = readFileSync(file, 'utf8');
  const all = (pattern: RegExp) => [...text.matchAll(pattern)].map(([, found = '']) => found);
  return [
    ...all(/^export (?:async )?(?:const|let|function\*?|class|enum) (\w+)/gm),
    ...all(/^export (?:const )?\{([^}]*)\}/gm)
      .flatMap((list) => list.split(',').map((entry) => entry.trim()))
      .filter((entry) => entry && !entry.startsWith('type '))
      .map((entry) => entry.replace(/.* /, '')),
    ...all(/^export \* from '(.+)'/gm).flatMap((path) => valuesOf(fileOf(join(dirname(file), path)) ?? path)),
  ];
}

// The type check and knip follow an import to the plain file only. So a value that its browser twin lacks would be
// undefined at run time, and one that only the twin has would be dead unseen.
test('a `.web` file exports the same values as the file that it stands in for', () => {
  const twins = readdirSync(src, { recursive: true, encoding: 'utf8' }).flatMap((web) => {
    const plain = /\.web\.tsx?$/.test(web) && fileOf(join(src, web.replace(/\.web\.tsx?$/, '')));
    return plain ? [{ web, inBrowser: valuesOf(join(src, web)), onPhone: valuesOf(plain) }] : [];
  });
  const differences = twins.flatMap(({ web, inBrowser, onPhone }) => [
    // A plain stand-in is the tests' own, and may give them more.
    ...onPhone
      .filter((name) => !inBrowser.includes(name) && !web.includes('simulated'))
      .map((name) => `${web} lacks ${name}`),
    ...inBrowser.filter((name) => !onPhone.includes(name)).map((name) => `only ${web} has ${name}`),
  ]);
  expect(twins.length).toBeGreaterThan(0);
  expect(differences).toEqual([]);
});
